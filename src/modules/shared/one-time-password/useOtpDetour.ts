import { useLocation, useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useDxaLoginStore } from '../log-in/useDxaLoginStore';

/** Which of the code pages opens: the current module's, inside the landing, or the application's, outside it. */
export type CodePageOwner = 'module' | 'application';

/** The way from a page to "/post-otp-entry", and back to the page after the right code. */
export function useOtpDetour(codePageOf: CodePageOwner = 'module') {
  const navigate = useNavigate();
  const { goto } = useRouterDirection(navigate);
  const { pathname, search, state } = useLocation();
  const isValidated = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.otpValidated);
  return {
    isValidated,
    /** He has stepped back from the code page: to ask again would send him another code. */
    isBackWithoutCode: !isValidated && state?.hasAskedForOtp === true,
    askForOtp: (reentryPath = pathname + search): void => {
      useDxaLoginStore.getState().setCommonJourneyContext({ showOtpScreen: true });
      goto(reentryPath, { replace: true, state: { ...state, hasAskedForOtp: true } });
      if (codePageOf === 'module') goto('/post-otp-entry');
      else navigate('/post-otp-entry');
    },
    /** Replaces the present page, since a way back to the code page would send him another code, too. */
    leaveWithoutCode: (): void => {
      const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
      setCommonJourneyContext({ showOtpScreen: false });
      navigate(commonJourneyContext.otpRedirectedFrom || '/landing/holdings', { replace: true });
    },
  };
}
