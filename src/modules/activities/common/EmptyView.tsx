/*
 * Shows one of two illustrations above a description. The picture is hidden from assistive
 * technology, so the description has to carry the whole message.
 */
import { ListEmpty } from '@/icons/ListEmpty';
import { TransactionListEmpty } from '@/icons/TransactionListEmpty';
import styles from './EmptyView.module.css';

/**
 * The keys are also the values that iconVariant accepts, so a new picture needs only an entry
 * here.
 */
const ILLUSTRATIONS = { transaction: TransactionListEmpty, listEmpty: ListEmpty };

interface EmptyViewProps {
  description: string;
  iconVariant?: keyof typeof ILLUSTRATIONS;
}

/** Stands where a list would be that has no rows. */
export function EmptyView({ description, iconVariant = 'transaction' }: EmptyViewProps) {
  const Illustration = ILLUSTRATIONS[iconVariant];
  return (
    <div className={styles.emptyViewContainer}>
      <Illustration width={242} height={89} aria-hidden />
      <p className={styles.descriptionContainer}>{description}</p>
    </div>
  );
}
