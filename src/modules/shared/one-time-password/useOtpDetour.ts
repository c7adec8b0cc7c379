import { useLocation, useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useDxaLoginStore } from '../log-in/useDxaLoginStore';

/** Where a client lands who closes the code page. */
export function getPathAfterClosing(): string {
  return useDxaLoginStore.getState().commonJourneyContext.otpRedirectedFrom || '/landing/holdings';
}

/** The way from a page to the current module's "/post-otp-entry", and back to the page after the right code. */
export function useOtpDetour() {
  const { goto } = useRouterDirection(useNavigate());
  const { pathname, search, state } = useLocation();
  const isValidated = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.otpValidated);
  return {
    isValidated,
    /** He has stepped back from the code page: to ask again would send him another code. */
    isBackWithoutCode: !isValidated && state?.hasAskedForOtp === true,
    askForOtp: (reentryPath = pathname + search): void => {
      goto(reentryPath, { replace: true, state: { ...state, hasAskedForOtp: true } });
      goto('/post-otp-entry');
    },
  };
}
