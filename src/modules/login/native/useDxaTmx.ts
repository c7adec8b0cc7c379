import { LOGIN_STORAGE_KEY } from '@/modules/shared/log-in/storageKeys';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { safeLocalStorage } from '@/services/browserStorage';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import { useTmxSdk } from '@/services/profiling/useTmxSdk';
import { useDxaTmxWebProfiler } from './useDxaTmxWebProfiler';

/** What the back end takes for a device without a profile. */
const NO_PROFILE = '-';

/** Gives the id of a device profile, by which the back end judges the risk of a call. It never fails. */
export function useDxaTmx() {
  const { getConfig } = useConfig();
  const isNativeApp = useIsNativeApp();
  const phoneProfiler = useTmxSdk();
  const webProfiler = useDxaTmxWebProfiler();

  const config = async (): Promise<void> => {
    const { tmxOrgId = '', tmxServer = '' } = getConfig(ModuleName.LOGIN);
    if (!isNativeApp) return webProfiler.config(tmxOrgId, tmxServer);
    try {
      const isLocationAccepted = safeLocalStorage.getItem(LOGIN_STORAGE_KEY.LOCATION_NOTICE) === 'Y';
      await phoneProfiler.config(tmxOrgId, tmxServer, isLocationAccepted);
    } catch (error) {
      // An earlier set-up may still hold.
      console.error('[SDK Error] TMX SDK Error', describeFailure(error));
    }
  };

  const profile = async (): Promise<string> => {
    const { sessionId } = await (isNativeApp ? phoneProfiler : webProfiler).profile();
    return sessionId || NO_PROFILE;
  };

  return {
    /** Profiles the device with what was set up earlier. */
    profileSessionId: async (): Promise<string> => {
      try {
        return await profile();
      } catch (error) {
        console.error('Profile tmx session ID Error', describeFailure(error));
        return NO_PROFILE;
      }
    },
    /** Sets the profiler up for the present market and environment first. */
    configAndProfileSessionId: async (): Promise<string> => {
      try {
        await config();
        return await profile();
      } catch (error) {
        console.error('Config and Profile tmx session ID Error', describeFailure(error));
        return NO_PROFILE;
      }
    },
  };
}
