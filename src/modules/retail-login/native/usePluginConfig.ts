/*
 * Offers the calls that configure profiling, the two tokens and the phone app, and one that reads
 * the biometric status. Profiling and biometrics leave their results in the log-in store, so
 * components that mount later find them there.
 */
import { BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useBiometricStatus } from '@/modules/shared/biometrics/useBiometricStatus';
import { LOGIN_STORAGE_KEY } from '@/modules/shared/log-in/storageKeys';
import { setUpService, useNativeSetUp } from '@/modules/shared/log-in/useNativeSetUp';
import { safeLocalStorage } from '@/services/browserStorage';
import { describeFailure } from '@/services/logging/describeFailure';
import { useTmxSdk } from '@/services/profiling/useTmxSdk';
import { useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';

/** Sets the phone's own components up for the retail log-in. No operation rejects. */
export function usePluginConfig() {
  const { getSetting } = useLoginSettings();
  const { setUpCertificateToken, setUpSoftToken, setUpPhoneApp } = useNativeSetUp();
  const profiler = useTmxSdk();
  const biometricStatus = useBiometricStatus();

  return {
    /** Once, unless it failed or is forced. */
    executeThreatMetrixConfig: (force = false) =>
      setUpService('TMX', async () => {
        // Read at the moment of the call, not at render, so a flag set since the last render
        // counts.
        const { tmxConfigured, setTmxConfigured } = useLoginStore.getState();
        if (tmxConfigured && !force) return;
        // Anything but 'Y', a missing entry included, counts as not accepted. The location notice
        // must therefore be answered before this runs.
        const isLocationAccepted = safeLocalStorage.getItem(LOGIN_STORAGE_KEY.LOCATION_NOTICE) === 'Y';
        await profiler.config(getSetting('tmxOrgId'), getSetting('tmxServer'), isLocationAccepted);
        // Reached only after the configuration has resolved. A failure leaves the flag as it was,
        // and the next call tries again.
        setTmxConfigured(true);
      }),
    executeCFCAConfig: () => setUpCertificateToken(),
    executeSoftTokenConfig: setUpSoftToken,
    executeCommonSdkConfig: () => setUpPhoneApp(),
    setupBiometricStatus: async (): Promise<void> => {
      try {
        const status = await biometricStatus.get();
        // Only ENABLE gives true. If the status cannot be read, the store keeps its earlier value.
        useLoginStore.getState().setBiometricRegisterStatus(status === BiometricRegisterStatus.ENABLE);
      } catch (error) {
        console.error('[SDK Error] Biometric Status Error', describeFailure(error));
      }
    },
  };
}
