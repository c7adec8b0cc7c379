import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './HideAmount.module.css';

/** Stands in place of an amount or percentage that the client has hidden. */
export function HideAmount({ className }: { className?: string | undefined }) {
  const { t } = useTranslation();
  return (
    <span
      className={joinClasses(styles.hideAmount, className)}
      role="img"
      aria-label={t('pages.common.hidden')}
    />
  );
}
