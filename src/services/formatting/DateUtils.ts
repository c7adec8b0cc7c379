import dayjs from 'dayjs';
import 'dayjs/locale/vi';
import 'dayjs/locale/zh-cn';
import 'dayjs/locale/zh-tw';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(localizedFormat);
dayjs.extend(utc);
dayjs.extend(timezone);

export const DatePattern = {
  DDMMM: 'DDMMM',
  MMYY: 'MMYY',
  PUREMMYY: 'PUREMMYY',
  DDMMMYYYY: 'DDMMMYYYY',
  DDMMMYYYYhmma: 'DDMMMYYYYhmmaa',
  YYYYMMDDTHHmmssSSSZZ: 'YYYYMMDDTHHmmssSSSZZ',
  dddDMMMYYYYhmma: 'dddDMMMYYYYhmma',
  YYYYMMDD: 'YYYYMMDD',
  YYYYMMDD_HYPHEN: 'YYYYMMDD_HYPHEN',
  TRANSACTION_DETAIL: 'TRANSACTION_DETAIL',
  MMDD: 'MMDD',
} as const;
export type DatePattern = (typeof DatePattern)[keyof typeof DatePattern];

const EN_FORMATS: Readonly<Record<DatePattern, string>> = {
  DDMMM: 'DD MMM',
  MMYY: 'MM / YY',
  PUREMMYY: 'MMYY',
  DDMMMYYYY: 'DD MMM YYYY',
  DDMMMYYYYhmmaa: 'DD MMM YYYY h:mm a',
  YYYYMMDDTHHmmssSSSZZ: 'YYYY-MM-DDTHH:mm:ss.SSSZZ',
  dddDMMMYYYYhmma: 'ddd, D MMM YYYY, h:mm a',
  YYYYMMDD: 'YYYY/MM/DD',
  YYYYMMDD_HYPHEN: 'YYYY-MM-DD',
  TRANSACTION_DETAIL: 'DD MMM YYYY',
  MMDD: 'MM/DD',
};

/** The format of each pattern in each language that has its own. */
const localizedPattern: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  en: EN_FORMATS,
  'zh-CN': {
    ...EN_FORMATS,
    DDMMMYYYY: 'LL',
    DDMMMYYYYhmmaa: 'LL A hh:mm',
    dddDMMMYYYYhmma: 'LL dddd HH:mm',
    TRANSACTION_DETAIL: 'LL',
  },
  'zh-TW': {
    ...EN_FORMATS,
    DDMMMYYYY: 'YYYY/MM/DD',
    DDMMMYYYYhmmaa: 'LL A hh:mm',
    dddDMMMYYYYhmma: 'LL dddd A hh:mm',
    TRANSACTION_DETAIL: 'YYYY/MM/DD HH:mm',
  },
};

/** The date library's language tables; any other locale reads as English. */
const LANGUAGE_TABLES: Readonly<Record<string, string>> = {
  'zh-CN': 'zh-cn',
  'zh-SG': 'zh-cn',
  'zh-TW': 'zh-tw',
  'zh-HK': 'zh-tw',
  vi: 'vi',
};

export type DateInput = string | number | Date | dayjs.Dayjs | null | undefined;

export class DateUtils {
  private static instance: DateUtils | undefined;

  private locale = 'en';
  private timezone = 'Asia/Dubai';

  private constructor() {}

  static getInstance(): DateUtils {
    DateUtils.instance ??= new DateUtils();
    return DateUtils.instance;
  }

  setLocale(locale: string): void {
    this.locale = locale;
  }

  /** The zone in which the server's times without a zone are read. */
  setTimezone(zone: string): void {
    this.timezone = zone;
  }

  /** In the page's own time zone; a pattern that the table lacks is taken as the format itself. */
  formatDate(date: DateInput, pattern: string = DatePattern.DDMMMYYYY): string {
    if (isEmpty(date)) return '';
    return this.getDayJs(date).locale(this.getLanguageTable()).format(this.getFormat(pattern));
  }

  formatTimestampToUTCWithTimezone(timestamp: DateInput): string {
    if (isEmpty(timestamp)) return '';
    return this.getDayJs(timestamp)
      .tz(this.timezone)
      .format(this.getFormat(DatePattern.YYYYMMDDTHHmmssSSSZZ));
  }

  getDateYearsAgo(years = 18): Date {
    return dayjs().subtract(years, 'year').toDate();
  }

  /** The instant at which a clock in the server's zone shows the given date and time. */
  parseDateAsTimezoneDate(text: string): Date {
    return dayjs.tz(text, this.timezone).toDate();
  }

  getDayJs(value?: DateInput): dayjs.Dayjs {
    return dayjs(value);
  }

  private getFormat(pattern: string): string {
    return localizedPattern[this.locale]?.[pattern] ?? pattern;
  }

  private getLanguageTable(): string {
    return LANGUAGE_TABLES[this.locale] ?? 'en';
  }
}

function isEmpty(date: DateInput): boolean {
  return date === undefined || date === null || date === '';
}
