import { useTranslation } from 'react-i18next';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { usePageLoad } from '../../common/usePageLoad';
import { alertIcon } from './alertIcon';

/** Notices go only to the phone that holds the client's soft token. */
export function useInboxNotificationAvailability() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.notification.manageNotification' });
  const { showGenericDialog } = useGenericDialog();
  const { checkOfflinePinStatus, checkRegistrationStatus } = useSoftTokenSdk();

  const { data: inboxNotificationAvailable = false } = usePageLoad(async () => {
    try {
      const hasOfflinePin = await checkOfflinePinStatus();
      return (await checkRegistrationStatus()) && hasOfflinePin;
    } catch (error) {
      console.error('[SDK Error] SoftToken SDK Error', describeFailure(error));
      return false;
    }
  });

  const showInboxNotificationDisableDialog = (): void => {
    showGenericDialog({
      ...alertIcon,
      title: t('confirm-dialog.title'),
      content: t('disableAlert'),
      actions: [{ label: t('ok'), onClick: () => {} }],
    });
  };

  return { inboxNotificationAvailable, showInboxNotificationDisableDialog };
}
