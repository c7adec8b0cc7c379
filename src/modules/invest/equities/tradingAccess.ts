import type { DxaCommonJourneyContext } from '@/modules/shared/log-in/useDxaLoginStore';

interface User {
  isRMUser: boolean;
  commonJourneyContext: Pick<DxaCommonJourneyContext, 'enableEquityTrade' | 'otpValidated'>;
}

export const mayTrade = ({ isRMUser, commonJourneyContext }: User): boolean =>
  !isRMUser && commonJourneyContext.enableEquityTrade;

type Admission = 'admitted' | 'needsCode' | 'turnedAway';

/** What becomes of somebody who arrives at the gateway. Back from the code page without the code counts as closing it. */
export function judgeArrival(user: User, isBackWithoutCode: boolean): Admission {
  if (!mayTrade(user) || isBackWithoutCode) return 'turnedAway';
  return user.commonJourneyContext.otpValidated ? 'admitted' : 'needsCode';
}
