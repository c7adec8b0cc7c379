import { useTranslation } from 'react-i18next';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import styles from './LandingErrorInfo.module.css';

interface LandingErrorInfoProps {
  errorMsg?: string;
  /** It stands in the place of the category tiles, as a card of their size. */
  cardWrapper?: boolean;
  /** Offers to try again. */
  onRetry?: () => void;
}

export function LandingErrorInfo({ errorMsg, cardWrapper = false, onRetry }: LandingErrorInfoProps) {
  const { t } = useTranslation();
  return (
    <FailureNotice
      className={cardWrapper ? styles.errorInfoCardWrapper : styles.errorInfoWrapper}
      message={errorMsg || t('pages.common.commonErrorMsg')}
      onRetry={onRetry}
    />
  );
}
