import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { ZVLogo } from '@/icons/ZVLogo';
import styles from './DesktopBars.module.css';

export const DesktopHeader = memo(function DesktopHeader() {
  return (
    <header className={styles.header}>
      <div className={styles.content}>
        <ZVLogo width={102} height={43} enableVwConversion={false} aria-hidden />
      </div>
    </header>
  );
});

export const DesktopFooter = memo(function DesktopFooter() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login.desktop.footer' });
  return (
    <footer className={styles.footer}>
      <div className={styles.content}>
        <p>{t('copyright')}</p>
        <div>
          <button type="button" className={styles.link}>
            {t('securityTips')}
          </button>
          <span className={styles.divider} aria-hidden>
            |
          </span>
          <button type="button" className={styles.link}>
            {t('termsOfUse')}
          </button>
        </div>
      </div>
    </footer>
  );
});
