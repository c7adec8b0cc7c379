import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { leaveFocusToScreen } from '../transitions/screenFocus';
import styles from './FailureNotice.module.css';
import { SHARED_MODULE_SCOPE } from './withPrefixProvider';

interface FailureNoticeProps {
  /** In place of the general message. */
  message?: ReactNode;
  /** Offers to try again. */
  onRetry?: () => void;
  /** For the room around it. */
  className?: string;
}

/** Stands where a list or a section would be that could not be had. */
export function FailureNotice({ message, onRetry, className }: FailureNoticeProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.failure' });
  return (
    <div className={joinClasses(SHARED_MODULE_SCOPE, className)}>
      <div ref={leaveFocusToScreen} className={styles.errorInfoWrapper} role="alert">
        <p className={styles.errorInfo}>{message || t('message')}</p>
        {onRetry && (
          <Button type="button" onClick={() => onRetry()}>
            {t('retry')}
          </Button>
        )}
      </div>
    </div>
  );
}
