import type { ReactNode } from 'react';
import { ListEmpty } from '@/icons/ListEmpty';
import { TransactionListEmpty } from '@/icons/TransactionListEmpty';
import styles from './EmptyView.module.css';
import { SHARED_MODULE_SCOPE } from './withPrefixProvider';

const ILLUSTRATIONS = { transaction: TransactionListEmpty, listEmpty: ListEmpty };

interface EmptyViewProps {
  title?: string;
  description: string;
  iconVariant?: keyof typeof ILLUSTRATIONS;
  /** The way on, if there is one. */
  children?: ReactNode;
}

/** Stands where a list would be that has no rows. */
export function EmptyView({ title, description, iconVariant = 'transaction', children }: EmptyViewProps) {
  const Illustration = ILLUSTRATIONS[iconVariant];
  return (
    <div className={SHARED_MODULE_SCOPE}>
      <div className={styles.emptyViewContainer}>
        <Illustration width={242} height={89} aria-hidden />
        <div className={styles.descriptionContainer} role="status">
          {title && <p className={styles.title}>{title}</p>}
          <p>{description}</p>
        </div>
        {children}
      </div>
    </div>
  );
}
