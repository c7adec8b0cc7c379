import { useTmxNativeSdk } from '@/services/bridge/useTmxNativeSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useTmxWebProfiler } from './useTmxWebProfiler';

interface TmxSdk {
  config(organisationId: string, server: string, locationAccepted?: boolean): Promise<void>;
  profile(pageId?: number): Promise<{ sessionId: string }>;
  getSessionId(): Promise<string>;
}

/** Profiles the device with the phone app's own means, or, on Harmony where the market says so, with the web tag. */
export function useTmxSdk(): TmxSdk {
  const { isConfigEnabled } = useConfig();
  const { isHarmonyNative } = useDeviceInfo();
  const web = useTmxWebProfiler();
  const native = useTmxNativeSdk();
  return isHarmonyNative && isConfigEnabled(ModuleName.COMMON, 'tmxWebSdkEnabled') ? web : native;
}
