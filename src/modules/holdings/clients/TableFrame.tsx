import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import styles from './ClientTable.module.css';
import { SearchEmptyState } from './SearchEmptyState';
import { ThreeDotLoader } from './ThreeDotLoader';

export interface TableState {
  isLoading: boolean;
  hasSearchQuery: boolean;
}

interface TableFrameProps extends TableState {
  /** Each heading's key under "pages.clientManagement", and its share of the width. */
  columns: Readonly<Record<string, string>>;
  /** The rows. */
  children: readonly ReactElement[];
}

/** A table of clients, or what stands in its place. */
export function TableFrame({ columns, isLoading, hasSearchQuery, children }: TableFrameProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement' });
  if (isLoading) return <ThreeDotLoader />;
  if (children.length === 0) {
    return hasSearchQuery ? <SearchEmptyState /> : <p className={styles.emptyState}>{t('emptyState')}</p>;
  }
  return (
    <table className={styles.table}>
      <thead>
        <tr>
          {Object.entries(columns).map(([heading, width]) => (
            <th key={heading} scope="col" className={styles.headerCell} style={{ width }}>
              {t(heading)}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>{children}</tbody>
    </table>
  );
}
