import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretLeft } from '@/icons/CaretLeft';
import { CaretRight } from '@/icons/CaretRight';
import styles from './Pagination.module.css';
import { countPages, PAGE_ELLIPSIS, type PageList } from './pageLists';

interface PaginationProps {
  page: number;
  pageSize: number;
  totalCount: number;
  onPageChange: (page: number) => void;
  listPages: (totalPages: number, page: number) => PageList;
  /** Adds arrows to the first and the last page. Without them, the two arrows tell in a tooltip when an end is reached. */
  hasEndArrows?: boolean;
  /** Stands after the arrows. */
  children?: ReactNode;
}

/** Tells which rows of a list are shown, and leads to the others. */
export function Pagination({
  page,
  pageSize,
  totalCount: total,
  onPageChange,
  listPages,
  hasEndArrows = false,
  children,
}: PaginationProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement.pagination' });
  const last = countPages(total, pageSize);
  const start = total === 0 ? 0 : (page - 1) * pageSize + 1;

  const drawArrow = (name: 'first' | 'prev' | 'next' | 'last', target: number) => {
    const isBackward = name === 'first' || name === 'prev';
    const isAtEnd = page === (isBackward ? 1 : last);
    const Caret = isBackward ? CaretLeft : CaretRight;
    const caret = <Caret width={16} height={16} color="currentColor" aria-hidden />;
    const end = isBackward ? 'first' : 'last';
    return (
      <button
        type="button"
        className={styles.button}
        aria-label={t(name)}
        // A disabled button would drop the focus when its last press reaches the end.
        aria-disabled={isAtEnd}
        data-tooltip={hasEndArrows ? undefined : t(isAtEnd ? end : name)}
        onClick={() => !isAtEnd && onPageChange(target)}
      >
        {caret}
        {name === end && caret}
      </button>
    );
  };

  return (
    <nav className={styles.pagination} aria-label={t('label')}>
      <p className={styles.summary} aria-live="polite">
        {t('summary', { start, end: Math.min(page * pageSize, total), total })}
      </p>
      <div className={styles.controls}>
        {hasEndArrows && drawArrow('first', 1)}
        {drawArrow('prev', page - 1)}
        {listPages(last, page).map((entry, index, list) =>
          entry === PAGE_ELLIPSIS ? (
            <span key={`after ${list[index - 1]}`} className={styles.ellipsis} aria-hidden>
              {hasEndArrows ? '…' : PAGE_ELLIPSIS}
            </span>
          ) : (
            <button
              key={entry}
              type="button"
              className={joinClasses(styles.button, entry === page && styles.active)}
              aria-label={t('page', { page: entry })}
              aria-current={entry === page ? 'page' : undefined}
              onClick={() => onPageChange(entry)}
            >
              {entry}
            </button>
          ),
        )}
        {drawArrow('next', page + 1)}
        {hasEndArrows && drawArrow('last', last)}
      </div>
      {children}
    </nav>
  );
}
