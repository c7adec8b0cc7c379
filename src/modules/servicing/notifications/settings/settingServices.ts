import { useRef } from 'react';
import { BASE_PATH } from '@/modules/shared/api';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { SERVICING_API_PATHS } from '../../api';

export interface SwitchChange {
  id: string;
  status: boolean;
}

export interface SwitchRecord extends SwitchChange {
  /** A name of the module's icon map. */
  icon?: string;
  label: string;
  description?: string;
  isExpandedByDefault?: boolean;
  childrenTitle?: string;
  childrenList?: SwitchRecord[];
}

/** A page of switches, as the back end describes it. */
export interface SettingPage {
  pageTitle?: string;
  pageDescription?: string;
  configList?: SwitchRecord[];
  noteList?: string[];
}

function useSettingCall(basePath: string, operation: string) {
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<SettingPage | null | undefined, object>(
    { endpoint: getPath(basePath, operation) },
    // The page tells of a failure.
    { onError: () => {} },
  );
  return async (body: object): Promise<SettingPage> => (await mutateAsync(body)).data.data ?? {};
}

/** What this phone is sent. */
export function useNotificationSettingService() {
  const { getPushToken } = useNotificationServiceSdk();
  const read = useSettingCall(BASE_PATH.REGISTRATION, SERVICING_API_PATHS.GET_NOTIFICATION_SETTING);
  const write = useSettingCall(BASE_PATH.REGISTRATION, SERVICING_API_PATHS.SET_NOTIFICATION_SETTING);
  const pushToken = useRef('');
  return {
    getNotificationSetting: async () => {
      pushToken.current ||= await untilSessionEnds(getPushToken());
      return read({ pushToken: pushToken.current });
    },
    setNotificationSetting: (change: SwitchChange) => write({ pushToken: pushToken.current, ...change }),
  };
}

/** What the client's inbox takes. */
export function useNotificationTypeService() {
  const read = useSettingCall(BASE_PATH.COMMON_PREFERENCE, SERVICING_API_PATHS.GET_NOTIFICATION_TYPE);
  const write = useSettingCall(BASE_PATH.COMMON_PREFERENCE, SERVICING_API_PATHS.SET_NOTIFICATION_TYPE);
  return {
    getNotificationType: () => read({}),
    setNotificationType: (change: SwitchChange) => write(change),
  };
}
