import { useScreenshotSettingSdk } from '@/services/bridge/useScreenshotSettingSdk';
import { useSecurityStorageSdk } from '@/services/bridge/useSecurityStorageSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useUserContext } from '@/services/session/useUserContext';
import { useScreenshotControlStore } from './useScreenshotControlStore';

/** What the phone keeps of a client's choice; anything else means that he has not allowed screenshots. */
export const ScreenshotStatus = { ENABLE: 'enable', DISABLE: 'disable' } as const;
export type ScreenshotStatus = (typeof ScreenshotStatus)[keyof typeof ScreenshotStatus];

type Steps = () => Promise<void>;

const { setIsEnable } = useScreenshotControlStore.getState();

/**
 * Screenshots while a client is logged in: Android takes them only with his leave, iOS warns of them. Nothing here
 * rejects; after a failing step the later ones are left out.
 */
export function useScreenshotControl() {
  const { isConfigEnabled } = useConfig();
  const { isAndroidNative, isIOSNative } = useDeviceInfo();
  const { setAndroidStatus, setIOSAlert } = useScreenshotSettingSdk();
  const storage = useSecurityStorageSdk();
  const { getUserCommonContext } = useUserContext();

  const operation = (failureText: string, steps: { android: Steps; ios?: Steps }) => async () => {
    const run = (isAndroidNative && steps.android) || (isIOSNative && steps.ios);
    if (!run || !isConfigEnabled(ModuleName.SERVICING, 'enableScreenshotSetting')) return;
    try {
      await run();
    } catch (error) {
      console.error(failureText, describeFailure(error));
    }
  };

  /** Clients share the phone, never the choice: without a user there is no place for it. */
  const getStorageKey = (): string | undefined => {
    const { userId } = getUserCommonContext();
    return userId ? `SCREENSHOT-${userId}` : undefined;
  };

  const readChoice = async (): Promise<boolean> => {
    const key = getStorageKey();
    try {
      return key !== undefined && (await storage.get(key)) === ScreenshotStatus.ENABLE;
    } catch (error) {
      console.error('Initialize screenshot control failed:', describeFailure(error));
      return false;
    }
  };

  const choose = (status: ScreenshotStatus) => async () => {
    const key = getStorageKey();
    const enable = status === ScreenshotStatus.ENABLE;
    await setAndroidStatus({ enable });
    if (key) await storage.set(key, status);
    setIsEnable(enable);
  };

  return {
    /** Applies the client's choice when he has logged in. */
    init: operation('Initialize screenshot control failed:', {
      android: async () => {
        const session = getSessionNumber();
        const enable = await readChoice();
        if (!isCurrentSession(session)) return;
        await setAndroidStatus({ enable });
        setIsEnable(enable);
      },
      ios: () => setIOSAlert({ isShow: true }),
    }),
    enable: operation('Enable screenshot control failed:', { android: choose(ScreenshotStatus.ENABLE) }),
    disable: operation('Disable screenshot control failed:', { android: choose(ScreenshotStatus.DISABLE) }),
    /** Lifts the control when nobody is logged in; the client's choice stays for his next log-in. */
    reset: operation('Reset screenshot control flag failed:', {
      android: () => setAndroidStatus({ enable: true }),
      ios: () => setIOSAlert({ isShow: false }),
    }),
  };
}
