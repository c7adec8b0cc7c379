import { useEffect, useEffectEvent, useRef } from 'react';
import { NavigationType, useNavigate, useNavigationType } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';

/**
 * Whether the documents may be shown. A client who arrives without his one-time password is sent to type it; one who
 * comes back from that page without the right code has closed it, and goes home.
 */
export function useOtpGate(): boolean {
  const navigate = useNavigate();
  const isBack = useNavigationType() === NavigationType.Pop;
  const isAdmitted = useDxaLoginStore((state) => state.isRMUser || state.commonJourneyContext.otpValidated);
  const hasArrived = useRef(false);

  const arrive = useEffectEvent(() => {
    if (isAdmitted) return;
    const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
    const hasClosed = isBack && commonJourneyContext.showOtpScreen;
    setCommonJourneyContext({ showOtpScreen: !hasClosed });
    if (hasClosed) navigate('/landing/holdings', { replace: true });
    else navigate('/post-otp-entry');
  });

  useEffect(() => {
    if (!hasArrived.current) arrive();
    hasArrived.current = true;
  }, []);

  return isAdmitted;
}
