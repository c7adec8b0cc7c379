import { CUSTOMER_ANALYTICS_ID } from '@/analytics/AnalyticsConstants';
import { useAccessSeedStore } from '@/modules/shared/biometrics/useAccessSeedStore';
import { safeSessionStorage } from '@/services/browserStorage';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useRestContext } from '@/services/session/useRestContext';
import { useUserContext } from '@/services/session/useUserContext';

/** Ends the client's session on this device. No shell stands around the module that would clear up after it. */
export function useForgetSession(): () => void {
  const { resetRestDynamicContext } = useRestContext();
  const { resetUserContext } = useUserContext();
  const { resetLegacyContext } = useLegacyContext();
  const { resetAuthStatus } = useAuthStatus();

  return () => {
    resetRestDynamicContext();
    resetUserContext();
    resetLegacyContext();
    useAccessSeedStore.getState().clearAccessSeed();
    safeSessionStorage.removeItem(CUSTOMER_ANALYTICS_ID);
    resetAuthStatus();
  };
}
