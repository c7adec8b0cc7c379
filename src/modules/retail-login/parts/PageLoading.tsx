import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import styles from './PageLoading.module.css';

/** Covers the page while an attempt runs, below everything that the attempt asks of the client. */
export function PageLoading({ loading }: { loading: boolean }) {
  return <FullScreenLoading loading={loading} className={styles.loading} />;
}
