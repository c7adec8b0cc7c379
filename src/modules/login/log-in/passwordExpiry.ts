import type { DxaPasswordExpiryInfo } from '@/modules/shared/log-in/useDxaLoginStore';
import type { DxaLoginResponse } from '../api';

export type PasswordExpiry = 'expired' | 'soon' | undefined;

const WARNING_DAYS = 7;

/** Days come as text; other numbers than 0 to 7 mean nothing. */
export function judgePasswordExpiry(showWarning: boolean, days: string): PasswordExpiry {
  if (!showWarning) return undefined;
  if (days === '0') return 'expired';
  const left = Number.parseInt(days, 10);
  return left >= 1 && left <= WARNING_DAYS ? 'soon' : undefined;
}

/** What the steps after the password step need to know of it. */
export function createPasswordExpiryInfo(
  { showPwordResetWarning, daysRemToResetPword, invCntrNm }: DxaLoginResponse,
  userId: string,
  cifNumber: string,
): DxaPasswordExpiryInfo {
  return {
    showPwordResetWarning: showPwordResetWarning ?? false,
    daysRemToResetPword: daysRemToResetPword || '0',
    userId,
    cifNumber,
    invCntrNm: invCntrNm ?? '',
  };
}
