import { useNavigate } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useAuthenticatedRouting } from '@/services/navigation/useAuthenticatedRouting';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus, hasRequiredAuthLevel } from '@/services/session/useAuthStatusStore';
import { getLoginPath, RM_LOGIN_PATH } from '../platform/useIsRmLoginPath';
import { useCredentialMode } from '../stores/useCredentialMode';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { useDxaClearLoginCache } from '../stores/useDxaClearLoginCache';
import { isLoggingOut } from './isLoggingOut';

/** The first page leads a manager to his form only where the application was started for managers. */
const getFirstPath = (): string =>
  getLoginPath() === RM_LOGIN_PATH && !useDxaLoginStore.getState().isManagerApp
    ? RM_LOGIN_PATH
    : '/pre-login';

/**
 * Leads from one screen of the log-in to the next: the status, the journey and what the screens keep change together
 * with the page.
 */
export function useDxaRedirect() {
  const navigate = useNavigate();
  const { getAuthStatus, setAuthStatus } = useAuthStatus();
  const { setMode } = useCredentialMode();
  const { clearLoginCache } = useDxaClearLoginCache();
  const { processAuthenticatedRouting } = useAuthenticatedRouting();

  const goTo = (path: string) => (): void => void navigate(path);

  const startJourney = (mode: DxaJourneyType, path: string) => (): void => {
    setMode(mode);
    // Its button can be pressed again while the page's code is on its way.
    if (window.location.hash !== `#${path}`) navigate(path);
  };

  /** The status falls first: whoever stops timers and forgets the client does so before the next page is there. */
  const endLogin = (getPath: () => string) => (): void => {
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    clearLoginCache();
    // Back must not return to the page that he leaves: its notice would lead him here again.
    navigate(getPath(), { replace: true });
  };

  return {
    handleRegisterRedirect: startJourney(DxaJourneyType.REGISTER, '/signup'),
    handleForgetPasswordRedirect: startJourney(DxaJourneyType.FORGET_PASSKEY, '/forget-password'),
    handleForgotUsernameRedirect: startJourney(DxaJourneyType.FORGET_USERNAME, '/forget-username'),
    handleBiometricRedirect: startJourney(DxaJourneyType.BIOMETRIC_REGISTER, '/bio-register'),
    handleBiometricOtpDirect: startJourney(DxaJourneyType.BIOMETRIC_REGISTER, '/otp-entry'),
    handleOtpDirect: goTo('/otp-entry'),
    handleAccountCreatedRedirect: goTo('/create-credentials'),
    handleProcessResultRedirect: goTo('/process-result'),

    handleUnauthenticatedRedirect: endLogin(getLoginPath),
    handleMfaReLoginRedirect: endLogin(getLoginPath),
    handlePreLoginRedirect: endLogin(getFirstPath),

    /** Completes the log-in. Only a session that has passed the password step can be raised; one that has ended stays so. */
    handleMfaVerifiedRedirect: (): void => {
      if (isLoggingOut() || !hasRequiredAuthLevel(getAuthStatus(), AuthStatus.PASSWORD_VERIFIED)) return;
      setAuthStatus(AuthStatus.MFA_VERIFIED);
      processAuthenticatedRouting();
    },
  };
}
