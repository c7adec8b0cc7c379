import { useEffectEvent, useLayoutEffect } from 'react';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useDxaPluginConfig } from '../native/useDxaPluginConfig';

/** Tells the components of the phone app where they are, and again when market or environment change. */
export function DxaSdkConfigInitializer() {
  const market = useConfigStore(({ currentMarket }) => currentMarket);
  const env = useConfigStore(({ currentEnv }) => currentEnv);
  const { executeSoftTokenConfig, executeCFCAConfig, executeCommonSdkConfig } = useDxaPluginConfig();

  const configure = useEffectEvent(() => {
    void executeSoftTokenConfig();
    void executeCFCAConfig();
    void executeCommonSdkConfig();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the settings follow market and environment
  useLayoutEffect(() => configure(), [market, env]);
  return null;
}
