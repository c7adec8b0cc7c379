import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Outlet, useLocation, useNavigate } from 'react-router';
import { getPathAfterClosing, useOtpDetour } from './useOtpDetour';

interface OtpGuardProps {
  /** Where the right code leads, if not to the present address. */
  reentryPath?: string;
  /** In place of the routes below it. */
  children?: ReactNode;
}

/** Shows a page only to a client who has typed a one-time password since he logged in; asks every other one for it. */
export function OtpGuard({ reentryPath, children = <Outlet /> }: OtpGuardProps) {
  const navigate = useNavigate();
  const { key } = useLocation();
  const { isValidated, isBackWithoutCode, askForOtp } = useOtpDetour();
  const turnedAway = useRef<string>(undefined);

  const turnAway = useEffectEvent((visit: string) => {
    if (turnedAway.current === visit) return;
    turnedAway.current = visit;
    if (isBackWithoutCode) navigate(getPathAfterClosing(), { replace: true });
    else askForOtp(reentryPath);
  });
  useEffect(() => {
    if (!isValidated) turnAway(key);
  }, [isValidated, key]);

  return isValidated ? children : null;
}
