import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import styles from './ListFailure.module.css';
import { useListTexts } from './useListTexts';

export function ListFailure({ onRetry }: { onRetry?: () => void }) {
  return (
    <FailureNotice className={styles.failure} message={useListTexts()('loadFailed')} onRetry={onRetry} />
  );
}
