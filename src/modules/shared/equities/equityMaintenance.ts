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
const DAY = 'DD MMM YYYY';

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
  const { maintenance, startTime, endTime, title } = settings;
  const maintenanceMessage = getMaintenanceMessage(settings, locale);
  if (maintenance === true) {
    return {
      isUnderMaintenance: true,
      maintenanceWindow: getMaintenanceWindowFromTitle(title ?? ''),
      maintenanceMessage,
    };
  }
  if (!startTime || !endTime) return { isUnderMaintenance: false, maintenanceWindow: '', maintenanceMessage };
  return {
    isUnderMaintenance: isInMaintenanceWindow(startTime, endTime, now),
    maintenanceWindow: formatMaintenanceWindow(startTime, endTime, now),
    maintenanceMessage,
  };
}

/** What the client is told, as markup that is still to be sanitised. */
export const formatMaintenanceNotice = ({
  maintenanceWindow,
  maintenanceMessage,
}: EquityMaintenanceState): string =>
  `<span style="font-weight:500">${maintenanceWindow}</span><br><br>${maintenanceMessage}`;

const inSingapore = (now: Date) => dayjs(now).tz(EQUITY_MAINTENANCE_TIME_ZONE).locale('en');

/** A window within one day holds its first and its last minute; one over midnight lies strictly between its two times. */
function isInMaintenanceWindow(startTime: string, endTime: string, now: Date): boolean {
  const instant = inSingapore(now).format('HH:mm:ss.SSS');
  const minute = instant.slice(0, 5);
  if (endTime < startTime) return instant > `${startTime}:00.000` || minute < endTime;
  return startTime <= minute && minute <= endTime;
}

/** A window over midnight began yesterday or ends tomorrow. */
function formatMaintenanceWindow(startTime: string, endTime: string, now: Date): string {
  const today = inSingapore(now);
  const isOvernight = endTime < startTime;
  const firstDay = isOvernight && today.format('HH:mm') < endTime ? today.subtract(1, 'day') : today;
  const lastDay = isOvernight ? firstDay.add(1, 'day') : firstDay;
  return `${firstDay.format(DAY)} ${startTime} SGT - ${lastDay.format(DAY)} ${endTime} SGT`;
}

const getMaintenanceWindowFromTitle = (title: string) => title.replace(/^.*? - /s, '');

function getMaintenanceMessage(settings: EquityMaintenanceSettings, locale: Locale): string {
  const fields = locale in MESSAGES ? MESSAGES[locale as keyof typeof MESSAGES] : undefined;
  return (fields && settings[settings.maintenance === true ? fields.byHand : fields.daily]) ?? '';
}
