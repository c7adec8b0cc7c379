/*
 * Renders a close button that shows only an icon, so its accessible name comes from a translated
 * label. The caller's onClick is called without the click event.
 */
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CloseIcon } from './artwork/inboxIcons';
import styles from './CloseButton.module.css';

export function CloseButton({ onClick, className }: { onClick: () => void; className?: string }) {
  const { t } = useTranslation();
  return (
    <button
      type="button"
      className={joinClasses(styles.close, className)}
      aria-label={t('pages.notification.close')}
      onClick={() => onClick()}
    >
      <CloseIcon aria-hidden />
    </button>
  );
}
