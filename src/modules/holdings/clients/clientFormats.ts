import dayjs from 'dayjs';
import { readInstant } from '@/services/formatting/readDay';
import type { PartyCif } from '../api';

type Text = string | null | undefined;

/** "HK-511136" */
export function formatCifNumber({ investmentCenter, cifNumber }: PartyCif): string {
  return (investmentCenter ? `${investmentCenter}-` : '') + (cifNumber ?? '');
}

/** A number that already begins with the code doesn't get it twice. */
export function formatPhoneWithCallingCode(callingCode: Text, mobileNumber: Text): string {
  const [code, number] = [callingCode?.trim() ?? '', mobileNumber?.trim() ?? ''];
  if (!code || !number) return number;
  if (!number.startsWith('+')) return `${code} ${number}`;
  const [codeDigits, digits] = [code.replace(/^\+/, ''), number.slice(1)];
  const rest = digits.startsWith(codeDigits)
    ? digits.slice(codeDigits.length).replace(/^[\s-]+/, '')
    : digits;
  return `${code} ${rest}`.trim();
}

/** "9 Apr 2026" and "7:21 AM" in the device's time zone, in every language. */
export function formatMoment(moment: Date): { date: string; time: string } {
  const english = dayjs(moment).locale('en');
  return { date: english.format('D MMM YYYY'), time: english.format('h:mm A') };
}

/** What is no date stays as it came. */
export function formatClientTimestamp(value: Text): string {
  const moment = readInstant(value);
  if (!moment) return value ?? '';
  const { date, time } = formatMoment(moment);
  return `${date}, ${time}`;
}
