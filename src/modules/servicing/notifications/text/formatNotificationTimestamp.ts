import { DatePattern, DateUtils } from '@/services/formatting/DateUtils';

/** Digits are milliseconds since 1970, ten of them seconds; other text is a date that the back end wrote out. */
export function formatNotificationTimestamp(timestamp: string | number | null | undefined): string {
  const text = String(timestamp ?? '');
  const digits = text.trim();
  if (!/^\d+$/.test(digits)) return text;
  const time = Number(digits) * (digits.length === 10 ? 1000 : 1);
  return DateUtils.getInstance().formatDate(time, DatePattern.dddDMMMYYYYhmma);
}
