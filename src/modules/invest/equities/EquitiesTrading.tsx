import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useOtpDetour } from '@/modules/shared/one-time-password/useOtpDetour';
import { PortfolioSheet } from './PortfolioSheet';
import { judgeArrival } from './tradingAccess';
import { useEquitiesTradingNavigation } from './useEquitiesTradingNavigation';

/** The gateway to the trading site, for a client who may trade and has typed a one-time password. */
export function EquitiesTrading() {
  const { isBackWithoutCode, askForOtp } = useOtpDetour();
  const { handleHomeRedirect } = useEquitiesTradingNavigation();
  // Judged once: a log-out empties the journey context, and must not be overtaken on its way to the log-out page.
  const [admission] = useState(() => judgeArrival(useDxaLoginStore.getState(), isBackWithoutCode));
  const isLedOn = useRef(false);

  const leadOn = useEffectEvent(() => {
    if (admission === 'admitted' || isLedOn.current) return;
    isLedOn.current = true;
    if (admission === 'needsCode') return askForOtp();
    useDxaLoginStore.getState().setCommonJourneyContext({ showOtpScreen: false });
    handleHomeRedirect();
  });
  useEffect(() => leadOn(), []);

  return admission === 'admitted' && <PortfolioSheet />;
}
