/*
 * Holds a widget's place during loading, hidden from screen readers.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './WidgetSkeleton.module.css';

export function WidgetSkeleton() {
  return (
    <div className={styles.loading} aria-hidden>
      <Skeleton width="100%" height="100px" borderRadius="9px" />
    </div>
  );
}
