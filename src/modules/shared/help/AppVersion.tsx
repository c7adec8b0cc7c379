import { useAppInfo } from '@/services/bridge/useAppInfo';
import styles from './AppVersion.module.css';
import { useDrawerTexts } from './useDrawerTexts';

/** The phone app's version; a browser has none. */
export function AppVersion() {
  const { t } = useDrawerTexts();
  const { appVersion } = useAppInfo();
  if (!appVersion) return null;
  return (
    <span className={styles.version}>
      {t('about-drawer.about.app-version')} {appVersion}
    </span>
  );
}
