/*
 * Shows the system failure message in place of content and hands the optional `onRetry` on to the
 * notice.
 */
import { useTranslation } from 'react-i18next';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import styles from './LoadFailure.module.css';

export function LoadFailure({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  return (
    <FailureNotice className={styles.failure} message={t('pages.equities.errorMsg')} onRetry={onRetry} />
  );
}
