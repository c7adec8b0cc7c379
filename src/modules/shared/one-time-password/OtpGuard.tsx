import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Outlet, useLocation } from 'react-router';
import { type CodePageOwner, useOtpDetour } from './useOtpDetour';

interface OtpGuardProps {
  codePageOf?: CodePageOwner;
  /** In place of the routes below it. */
  children?: ReactNode;
}

/** Shows a page only to a client who has typed a one-time password since he logged in; asks every other one for it. */
export function OtpGuard({ codePageOf, children = <Outlet /> }: OtpGuardProps) {
  const { key } = useLocation();
  const { isValidated, isBackWithoutCode, askForOtp, leaveWithoutCode } = useOtpDetour(codePageOf);
  const turnedAway = useRef<string>(undefined);

  const turnAway = useEffectEvent((visit: string) => {
    if (turnedAway.current === visit) return;
    turnedAway.current = visit;
    if (isBackWithoutCode) leaveWithoutCode();
    else askForOtp();
  });
  useEffect(() => {
    if (!isValidated) turnAway(key);
  }, [isValidated, key]);

  return isValidated ? children : null;
}
