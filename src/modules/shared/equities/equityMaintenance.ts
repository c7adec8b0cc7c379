import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { Locale } from '@/services/environment/environment';

dayjs.extend(utc);
dayjs.extend(timezone);

/** When the service for trading in equities rests. Any field may be missing. */
export interface EquityMaintenanceSettings {
  /** Switched on by hand, whatever the time. */
  maintenance?: boolean;
  /** The daily rest, "HH:mm" in Singapore. */
  startTime?: string;
  endTime?: string;
  /** Of the maintenance by hand: a label, " - " and its time. */
  title?: string;
  messageEN?: string;
  messageSC?: string;
  messageTC?: string;
  /** Of the daily rest. */
  scheduledMessageEN?: string;
  scheduledMessageSC?: string;
  scheduledMessageTC?: string;
}

export interface EquityMaintenanceState {
  isUnderMaintenance: boolean;
  maintenanceWindow: string;
  /** May hold markup. */
  maintenanceMessage: string;
}

const EQUITY_MAINTENANCE_TIME_ZONE = 'Asia/Singapore';

const MESSAGES = {
  [Locale.EN]: { byHand: 'messageEN', daily: 'scheduledMessageEN' },
  [Locale.ZH_CN]: { byHand: 'messageSC', daily: 'scheduledMessageSC' },
  [Locale.ZH_HK]: { byHand: 'messageTC', daily: 'scheduledMessageTC' },
} as const;

export function describeEquityMaintenance(
  settings: EquityMaintenanceSettings,
  locale: Locale,
  now = new Date(),
): EquityMaintenanceState {
  const byHand = settings.maintenance === true;
  const rest = findDailyRest(settings, now);
  const message = locale in MESSAGES ? MESSAGES[locale as keyof typeof MESSAGES] : undefined;
  return {
    isUnderMaintenance: byHand || rest !== undefined,
    maintenanceWindow: byHand ? cutLabel(settings.title) : (rest ?? ''),
    maintenanceMessage: (message && settings[byHand ? message.byHand : message.daily]) ?? '',
  };
}

const cutLabel = (title = '') => title.split(' - ').slice(1).join(' - ') || title;

/** The rest that goes on now, in words. One over midnight began yesterday or ends tomorrow. */
function findDailyRest({ startTime, endTime }: EquityMaintenanceSettings, now: Date): string | undefined {
  if (!startTime || !endTime) return undefined;
  const today = dayjs(now).tz(EQUITY_MAINTENANCE_TIME_ZONE).locale('en');
  const time = today.format('HH:mm');
  const describe = (first: number, last: number) =>
    [
      [first, startTime],
      [last, endTime],
    ]
      .map(([day, end]) => `${today.add(Number(day), 'day').format('DD MMM YYYY')} ${end} SGT`)
      .join(' - ');

  if (startTime <= endTime) return startTime <= time && time <= endTime ? describe(0, 0) : undefined;
  if (time >= startTime) return describe(0, 1);
  return time < endTime ? describe(-1, 0) : undefined;
}
