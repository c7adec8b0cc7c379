import styles from './Copyright.module.css';
import { useDrawerTexts } from './useDrawerTexts';

export function Copyright() {
  const { t } = useDrawerTexts();
  return (
    <span className={styles.copyright}>
      <span>
        {t('copyright.icon')} {t('copyright.owner')}
      </span>{' '}
      <span>{t('copyright.right-reserved')}</span>
    </span>
  );
}
