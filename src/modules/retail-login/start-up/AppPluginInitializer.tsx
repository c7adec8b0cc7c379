/*
 * Draws nothing; it configures the phone's SDKs on mounting and again on each change of
 * environment context.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { usePluginConfig } from '../native/usePluginConfig';

/** Sets the phone's own components up, and again whenever business unit, market or environment change. */
export function AppPluginInitializer() {
  const plugins = usePluginConfig();
  const { useSubscribeEnvContext } = useEnvContext();

  const setUp = async () => {
    // The other three start only once this has resolved, and then run side by side.
    await plugins.executeCommonSdkConfig();
    void plugins.executeSoftTokenConfig();
    void plugins.executeCFCAConfig();
    void plugins.setupBiometricStatus();
  };

  const start = useEffectEvent(setUp);
  useLayoutEffect(() => void start(), []);

  useSubscribeEnvContext(() => {
    void setUp();
    // Runs on a change only, and does not wait for setUp.
    void plugins.executeThreatMetrixConfig(true);
  });

  return null;
}
