import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useDxaLogoutCall } from '@/modules/login/log-out/useDxaLogoutCall';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import type { IdleTimerOptions } from '@/services/bridge/records';
import { LogoutType } from '../log-out/useLogoutAction';
import { IdleWarningCountdown } from './IdleWarningCountdown';
import { SvgHelp } from './SvgHelp';
import styles from './useWebIdleSessionHandler.module.css';
import { isLatestTab, noteLatestTab, useWebIdleTimer } from './useWebIdleTimer';

const WARNING_TAG = 'idle-warning';

/** Warns an idle client in a browser, and ends his session when he does not come back. */
export function useWebIdleSessionHandler(logout: (type: LogoutType) => void) {
  const { t } = useTranslation();
  const { showGenericDialog, hide } = useGenericDialog();
  const { executeLogout } = useDxaLogoutCall();

  const showWarning = (options: IdleTimerOptions, secondsLeft: number): void => {
    const shownAt = Date.now();
    showGenericDialog({
      tag: WARNING_TAG,
      icon: <SvgHelp aria-hidden />,
      title: t('modules.idle-warning-dialog.title'),
      content: (
        <IdleWarningCountdown
          initialSeconds={secondsLeft}
          renderMessage={(seconds) => t('modules.idle-warning-dialog.message', { seconds })}
        />
      ),
      overlayClassName: styles.idleWarningOverlay,
      appendToRoot: true,
      actions: [
        {
          label: t('modules.idle-warning-dialog.logout'),
          type: 'overlaySecondary',
          onClick: () => {
            handler.stop();
            logout(LogoutType.COMMON);
          },
        },
        {
          label: t('modules.idle-warning-dialog.stay'),
          type: 'overlayPrimary',
          onClick: () => timer.start(options),
        },
      ],
      // A page that clears all dialogs away must not take the way to stay along.
      onRemoved: () => showWarning(options, secondsLeft - (Date.now() - shownAt) / 1000),
    });
  };

  const timer = useWebIdleTimer({
    onWarning: showWarning,
    onLogout: () => {
      hide(WARNING_TAG);
      // Only here does the back end still hold the session: after its own end the call would meet that of another tab.
      if (isLatestTab()) executeLogout({}).catch(() => {});
      logout(LogoutType.SESSION_INVALID);
    },
  });

  const handler = useMemo(
    () => ({
      start: (options: IdleTimerOptions) => {
        noteLatestTab();
        timer.start(options);
      },
      stop: () => {
        timer.stop();
        hide(WARNING_TAG);
      },
    }),
    [timer, hide],
  );
  return handler;
}
