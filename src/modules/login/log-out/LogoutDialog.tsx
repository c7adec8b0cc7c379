/*
 * Ends the session as soon as it is mounted, and shows the thanks, the rating and the way to a new
 * log-in in a dialog. The rating waits for the log-out call through `untilEnded`. Both ways out, a
 * sent rating and the log-in button, close the dialog first and then lead to different pages.
 */
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import { LogoutActions } from './LogoutActions';
import { LogoutCard } from './LogoutCard';
import styles from './LogoutDialog.module.css';
import { RatingForm } from './RatingForm';
import { useRating } from './useRating';
import { useSessionEnd } from './useSessionEnd';

/** The ordinary log-out over the page that the client leaves. */
export function LogoutDialog({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  const { handleUnauthenticatedRedirect, handlePreLoginRedirect } = useDxaRedirect();
  // Returns a handler and runs nothing yet. `isOpen` is fixed below, so the dialog goes away only
  // when its owner, told by `onClose`, stops rendering it.
  const closeBefore = (leave: () => void) => () => {
    onClose();
    leave();
  };
  // `true` makes the log-out call, whose answer names the session for the rating; with `false`
  // both ids would be empty.
  const untilEnded = useSessionEnd(true);
  const rating = useRating({ untilEnded, onSent: closeBefore(handleUnauthenticatedRedirect) });

  return (
    <Dialog
      isOpen
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      dialogClassName={styles.dialog}
      dialogAriaLabel={t('title')}
      content={
        <LogoutCard title={t('title')}>
          <RatingForm {...rating} />
          <LogoutActions
            rating={rating}
            loginLabel={t('login')}
            onLogin={closeBefore(handlePreLoginRedirect)}
          />
        </LogoutCard>
      }
    />
  );
}
