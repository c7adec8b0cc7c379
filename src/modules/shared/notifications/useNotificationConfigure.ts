/*
 * Changes the push settings that the bank holds for this phone. Both operations first get the push
 * token from the bridge, waiting no longer than the session lasts, and then post one of the two
 * shapes of change. Enabling also needs a settings id, so it reads the settings in between.
 */
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { BASE_PATH, SHARED_API_PATHS } from '../api';

interface PushSettings {
  configList?: { id?: string }[];
}

type PushChange =
  { pushToken: string; id: string; status: true } | { pushToken: string; needSyncPushToken: true };

/** Push notifications of this phone. A failure of a step ends the operation and reaches the caller. */
export function useNotificationConfigure() {
  const { getPath } = useApiPath();
  const { getPushToken } = useNotificationServiceSdk();
  const { mutateAsync: fetchSettings } = useRestPost<PushSettings | undefined, { pushToken: string }>({
    endpoint: getPath(BASE_PATH.REGISTRATION, SHARED_API_PATHS.GET_NOTIFICATION_SETTING),
  });
  const { mutateAsync: changeSettings } = useRestPost<unknown, PushChange>({
    endpoint: getPath(BASE_PATH.REGISTRATION, SHARED_API_PATHS.SET_NOTIFICATION_SETTING),
  });

  return {
    enableNotification: async (): Promise<void> => {
      const pushToken = await untilSessionEnds(getPushToken());
      const settings = (await fetchSettings({ pushToken })).data.data;
      const id = settings?.configList?.[0]?.id;
      // Both are needed: with an empty token or an empty configList no change is posted, and the
      // promise still resolves. Of several entries only the first counts.
      if (pushToken && id) await changeSettings({ pushToken, id, status: true });
    },
    /** Tells the bank the phone's push token, which may have changed. */
    syncPushToken: async (): Promise<void> => {
      const pushToken = await untilSessionEnds(getPushToken());
      if (pushToken) await changeSettings({ pushToken, needSyncPushToken: true });
    },
  };
}
