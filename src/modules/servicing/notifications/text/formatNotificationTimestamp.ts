import { DatePattern, DateUtils } from '@/services/formatting/DateUtils';

/** Digits are milliseconds since 1970; any other text is a date that the back end has already written out. */
export function formatNotificationTimestamp(timestamp: string | number | null | undefined): string {
  const text = String(timestamp ?? '');
  if (!/^\d+$/.test(text.trim())) return text;
  return DateUtils.getInstance().formatDate(Number(text), DatePattern.dddDMMMYYYYhmma);
}
