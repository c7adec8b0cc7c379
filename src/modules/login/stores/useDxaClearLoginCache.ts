import { CUSTOMER_ANALYTICS_ID } from '@/analytics/AnalyticsConstants';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { safeSessionStorage } from '@/services/browserStorage';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { useCredentialModeStore } from './useCredentialModeStore';
import { useDxaAccessSeedStore } from './useDxaAccessSeedStore';
import { useDxaBiometricLoginStore } from './useDxaBiometricLoginStore';
import { useDxaWcEncryptionStore } from './useDxaWcEncryptionStore';

/**
 * Puts the log-in pages back to their start, and forgets in whose name calls are sent and answered: for a log-in page
 * that opens, and for the log-out page once its call, if there is one, has settled.
 */
function clearLoginCache(): void {
  useDxaLoginStore.getState().resetLoginStore();
  useDxaWcEncryptionStore.getState().resetWcEncryptionStore();
  useTesterModeStore.getState().resetTesterMode();
  useDxaRequestHeaderStore.getState().setSessionNonce('');
}

/**
 * Forgets the client whose session has ended. It may run at any time and more than once; calls that are still to be
 * made, such as the log-out, find what they need.
 */
export function forgetClient(): void {
  useDxaLoginStore.setState({
    commonJourneyContext: useDxaLoginStore.getInitialState().commonJourneyContext,
    moxtraAccessToken: '',
    cifPortfolioAccountMap: undefined,
    selectedPortfolioId: undefined,
    unreadNotificationCount: null,
    passwordExpiryInfo: undefined,
    relvoOtpContext: null,
    relvoOtpToken: null,
    relvoOtpErrorCode: null,
  });
  useCredentialModeStore.setState({ otpDetails: {}, maskedMobile: undefined, maskedEmailId: undefined });
  useDxaBiometricLoginStore.getState().resetBiometricLoginInfo();
  useDxaAccessSeedStore.getState().clearAccessSeed();
  safeSessionStorage.removeItem(CUSTOMER_ANALYTICS_ID);
}

const operations = { clearLoginCache, forgetClient };

export function useDxaClearLoginCache() {
  return operations;
}
