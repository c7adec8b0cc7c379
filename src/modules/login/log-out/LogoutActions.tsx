/*
 * Renders the buttons that end the log-out view: one sends the rating, the other logs in again.
 * Sending goes through the caller's `rating` object, whose flags also disable the button or show
 * it as loading; where log-in leads is left to `onLogin`.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { Velmark } from '@/icons/Velmark';
import styles from './LogoutActions.module.css';
import type { Rating } from './useRating';

interface LogoutActionsProps {
  /** Shown with the way to send it. */
  rating?: Rating;
  loginLabel: ReactNode;
  onLogin: () => void;
}

/**
 * Without `rating` only the log-in button is drawn, as after a session that ended otherwise than
 * by an ordinary log-out.
 */
export function LogoutActions({ rating, loginLabel, onLogin }: LogoutActionsProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  return (
    <div className={styles.actions}>
      {rating && (
        <CurvedButton
          variant="lightSecondary"
          size="large"
          leftIcon={<Velmark aria-hidden />}
          isDisabled={!rating.canSubmit}
          isLoading={rating.isSubmitting}
          onClick={() => void rating.submit()}
        >
          {t('submit')}
        </CurvedButton>
      )}
      <CurvedButton variant="lightPrimary" size="large" leftIcon={<Velmark aria-hidden />} onClick={onLogin}>
        {loginLabel}
      </CurvedButton>
    </div>
  );
}
