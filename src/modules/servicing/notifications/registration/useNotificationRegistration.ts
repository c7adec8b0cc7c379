import { useTranslation } from 'react-i18next';
import { BASE_PATH } from '@/modules/shared/api';
import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { useMultiFactorFormStore } from '@/modules/shared/multi-factor/useMultiFactorFormStore';
import { NotificationReadStatus, NotificationTopic } from '@/services/bridge/records';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { SERVICING_API_PATHS } from '../../api';

interface DeviceFeatures {
  deviceId: string;
  option: { PUSH_NOTIFICATION: boolean; MARKETING_ALERT: boolean };
}

function useDeviceFeatureCall(operation: string, isOn: boolean) {
  const { getPath } = useApiPath();
  const { getMarket } = useEnvContext();
  const { getDeviceUUID } = useDeviceInfo();
  const { mutateAsync } = useRestPost<unknown, DeviceFeatures>(
    { endpoint: getPath(BASE_PATH.SECURITY, operation) },
    // The result page tells of a failure.
    { onError: () => {} },
  );
  return async (): Promise<void> => {
    const prefix = `${getMarket().toUpperCase()}-`;
    const id = await untilSessionEnds(getDeviceUUID());
    const deviceId = id.startsWith(prefix) ? id : prefix + id;
    await mutateAsync({ deviceId, option: { PUSH_NOTIFICATION: isOn, MARKETING_ALERT: isOn } });
  };
}

const NO_IDS = { deviceRegistrationId: '', registrationId: '', userId: '' };

const getUserICMID = () => useRestRequestHeaderStore.getState().getRestRequestHeader().icmId ?? '';

/** Turns notices on and off for this phone, first at the bank and then in the phone app. A failure reaches the caller. */
export function useNotificationRegistration() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.notification.confirmation.success-message' });
  const loading = useLoading();
  const { getDeviceRegistrationId } = useSoftTokenSdk();
  const { setRegistrationInfo, addNotifications } = useNotificationServiceSdk();
  const enable = useDeviceFeatureCall(SERVICING_API_PATHS.NOTIFICATION_ENABLE, true);
  const disable = useDeviceFeatureCall(SERVICING_API_PATHS.NOTIFICATION_DISABLE, false);

  /** The registration stands without them. */
  const addWelcomeNotices = async (): Promise<void> => {
    try {
      await addNotifications(
        ['default1', 'default2'].map((id) => ({
          id,
          topic: NotificationTopic.NOTIF_HUB,
          subject: t('title'),
          description: t(id),
          timestamp: String(Date.now()),
          status: NotificationReadStatus.UNREAD,
        })),
      );
    } catch (error) {
      console.error('[SDK Error] NotificationService SDK Error', describeFailure(error));
    }
  };

  const doNotificationRegistration = async (): Promise<void> => {
    loading.show();
    try {
      await enable();
      const deviceRegistrationId = await untilSessionEnds(getDeviceRegistrationId());
      const record = { ...NO_IDS, isRegistered: true, deviceRegistrationId, userICMID: getUserICMID() };
      await untilSessionEnds(setRegistrationInfo(record));
      await untilSessionEnds(addWelcomeNotices());
    } catch (error) {
      useMultiFactorFormStore.getState().close();
      throw error;
    } finally {
      loading.hide();
    }
  };

  const doNotificationDeregistration = async (): Promise<void> => {
    await disable();
    await setRegistrationInfo({ ...NO_IDS, isRegistered: false, userICMID: getUserICMID() });
  };

  return { doNotificationRegistration, doNotificationDeregistration };
}
