import dayjs from 'dayjs';

export interface LoginHistoryEvent {
  /** Worded by the back end, like the duration. */
  startTime?: string;
  /** Several events of one session are joined by " | ". */
  eventDetails?: string;
  device?: string;
  /** The IP address. */
  location?: string;
  sessionDuration?: string;
}

/** The back end knows the presets by these texts. */
const LoginHistoryDatePreset = {
  LastWeek: 'Last Week',
  LastMonth: 'Last Month',
  Last3Months: 'Last 3 Months',
} as const;

export interface LoginHistoryDateRange {
  from?: Date;
  to?: Date;
  /** The preset that it came from. */
  id?: string;
}

export interface LoginHistoryFilters {
  event: readonly string[];
  device: readonly string[];
  datePeriod: LoginHistoryDateRange;
}

export const NO_FILTERS: LoginHistoryFilters = { event: [], device: [], datePeriod: {} };

/** The first option of the events and of the devices. */
export const ALL = 'all';

const loginHistoryPageSize = 50;

interface DatePreset {
  id: string;
  /** The keys of its texts in the sheet and on the chip. */
  label: string;
  chipLabel: string;
  span: readonly [number, 'day' | 'month'];
}

const LONGEST: DatePreset = {
  id: LoginHistoryDatePreset.Last3Months,
  label: 'last3Months',
  chipLabel: '3m',
  span: [3, 'month'],
};

export const loginHistoryDatePresets: readonly DatePreset[] = [
  { id: LoginHistoryDatePreset.LastWeek, label: 'lastWeek', chipLabel: '1w', span: [7, 'day'] },
  { id: LoginHistoryDatePreset.LastMonth, label: 'lastMonth', chipLabel: '1m', span: [1, 'month'] },
  LONGEST,
];

/** Without a preset: as far as the history reaches back. */
export function toPresetRange({ id, span } = LONGEST, now = new Date()): Required<LoginHistoryDateRange> {
  return {
    id,
    from: dayjs(now)
      .subtract(...span)
      .toDate(),
    to: now,
  };
}

export const meansAll = (ids: readonly string[]) => ids.length === 0 || ids.includes(ALL);

/** "All" stands alone. */
export function toggleOption(ids: readonly string[], id: string): string[] {
  if (id === ALL) return ids.includes(ALL) ? [] : [ALL];
  const others = ids.filter((each) => each !== ALL && each !== id);
  return ids.includes(id) ? others : [...others, id];
}

/** What the chip says of a range: the key of a preset's text while the range still is that preset, else its two days. */
export function describeRange(
  { id, from, to }: LoginHistoryDateRange,
  now = new Date(),
): { key: string } | { text: string } {
  if (!from || !to) return { key: LONGEST.chipLabel };
  const preset = loginHistoryDatePresets.find((each) => each.id === id);
  const isToday =
    preset && dayjs(to).isSame(now, 'day') && dayjs(from).isSame(toPresetRange(preset, now).from, 'day');
  if (isToday) return { key: preset.chipLabel };
  return { text: [from, to].map((day) => dayjs(day).locale('en').format('D MMM YYYY')).join(' - ') };
}

interface LoginHistoryRequest {
  /** Null for all, like `events`. */
  devices: readonly string[] | null;
  events: readonly string[] | null;
  /** The preset; null for days that the client chose. */
  dates: [string] | null;
  fromDate: string;
  toDate: string;
  txnRange: string;
  txnIndex: number;
  searchText: string;
}

/** Pages count from 0. */
export function buildHistoryRequest(
  filters: LoginHistoryFilters,
  searchText: string,
  page: number,
  now = new Date(),
): LoginHistoryRequest {
  const { device, event, datePeriod } = filters;
  const { id, from, to } = datePeriod;
  const longest = toPresetRange(LONGEST, now);
  const presetId = id ?? (from || to ? undefined : longest.id);
  return {
    devices: meansAll(device) ? null : device,
    events: meansAll(event) ? null : event,
    dates: presetId ? [presetId] : null,
    fromDate: dayjs(from ?? longest.from).format('DD/MM/YYYY'),
    toDate: dayjs(to ?? now).format('DD/MM/YYYY'),
    txnRange: `${page * loginHistoryPageSize + 1}-${(page + 1) * loginHistoryPageSize}`,
    txnIndex: page,
    searchText,
  };
}
