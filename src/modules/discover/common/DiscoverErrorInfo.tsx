import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './DiscoverErrorInfo.module.css';
import notLoaded from './notLoaded.svg';
import { SafeImage } from './SafeImage';

interface DiscoverErrorInfoProps {
  errorTitle?: string;
  errorMessage?: string;
  /** Nothing stands above it, so it moves towards the middle of the page. */
  isAlone?: boolean;
  refresh: () => void;
}

/** Tells a visitor that the catalogue could not be had. */
export function DiscoverErrorInfo({
  errorTitle,
  errorMessage,
  isAlone = false,
  refresh,
}: DiscoverErrorInfoProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'error-info' });
  return (
    <div className={joinClasses(styles.errorInfoRoot, isAlone && styles.alone)} role="alert">
      <SafeImage className={styles.errorInfoIcon} src={notLoaded} />
      <p className={styles.errorInfoTitle}>{errorTitle || t('title')}</p>
      <p className={styles.errorInfoMessage}>{errorMessage || t('message')}</p>
      <div className={styles.errorInfoAction}>
        <Button variant="lightSecondary" size="small" onClick={() => refresh()}>
          {t('button')}
        </Button>
      </div>
    </div>
  );
}
