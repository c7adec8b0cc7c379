import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useUserContext } from '@/services/session/useUserContext';
import { useDxaUserNameCheck } from '../credentials/useDxaUserNameCheck';
import { useDxaOtp } from '../one-time-password/useDxaOtp';
import { useIsNativeApp } from '../platform/useIsNativeApp';
import { useCredentialMode } from '../stores/useCredentialMode';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { useDxaLoginStore } from '../stores/useDxaLoginStore';
import { useDxaRedirect } from './useDxaRedirect';

/** The two ways to a new password. A deployment may have a page outside the application for both. */
export function usePasswordReset() {
  const isNative = useIsNativeApp();
  const { isConfigEnabled, getConfigByKey } = useConfig();
  const browser = useBrowser();
  const webView = useCommonSsoWebViewSdk();
  const loading = useLoading();
  const { getLegacyContext } = useLegacyContext();
  const { getUserCommonContext } = useUserContext();
  const { executeUserNameCheck } = useDxaUserNameCheck();
  const { executeSendOtp } = useDxaOtp();
  const { setMode } = useCredentialMode();
  const { handleForgetPasswordRedirect, handleOtpDirect, handleUnauthenticatedRedirect } = useDxaRedirect();

  const hasOwnJourney = () => isConfigEnabled(ModuleName.LOGIN, 'enableResetPassCategory');

  const openOutsidePage = async (): Promise<void> => {
    const address = getConfigByKey(ModuleName.LOGIN, 'ralForgotPasswordUrl') ?? '';
    try {
      await (isNative ? webView.open(address) : browser.open(address));
    } catch (error) {
      console.error('[SDK Error] CommonView SDK Error', describeFailure(error));
    }
  };

  /** Who has just passed the password step. */
  const getIdentity = () => {
    const expiry = useDxaLoginStore.getState().getPasswordExpiryInfo();
    const answer = getLegacyContext();
    const asText = (value: unknown) => (typeof value === 'string' ? value : '');
    return {
      userId: expiry?.userId || getUserCommonContext().userId || asText(answer.userId),
      cifNumber: expiry?.cifNumber || asText(answer.cifNumber),
      invCntrNm: expiry?.invCntrNm || asText(answer.invCntrNm) || useConfigStore.getState().getMarket(),
    };
  };

  const startChangePassword = async (): Promise<void> => {
    loading.show();
    try {
      await executeUserNameCheck({ ...getIdentity(), userType: 'CUSTOMER', tmxSessionId: '' });
      useDxaLoginStore.getState().clearPasswordExpiryInfo();
      await executeSendOtp({ otpType: 'RG', serviceId: 'FORGOT_PASSWORD' });
      setMode(DxaJourneyType.FORGET_PASSKEY);
      handleOtpDirect();
    } catch (error) {
      // The failed call has shown its dialog. What lies behind it, a used code perhaps, leads nowhere.
      console.error('Error during change password flow:', describeFailure(error));
      handleUnauthenticatedRedirect();
    } finally {
      loading.hide();
    }
  };

  return {
    /** For a client who can't log in. */
    openForgottenPassword: (): void =>
      hasOwnJourney() ? handleForgetPasswordRedirect() : void openOutsidePage(),
    /** For a client who has logged in with a password that ends. */
    changePassword: (): void => void (hasOwnJourney() ? startChangePassword() : openOutsidePage()),
  };
}
