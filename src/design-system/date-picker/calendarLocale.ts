/**
 * Holds the calendar's texts by language and builds a month's heading from them. Every lookup goes
 * through `findCalendarLanguage`, which turns unknown keys into English, so texts are always
 * found. Months stand in the order of `Date.getMonth()`, January at 0.
 */
const CHINESE_MONTHS = [
  '一月',
  '二月',
  '三月',
  '四月',
  '五月',
  '六月',
  '七月',
  '八月',
  '九月',
  '十月',
  '十一月',
  '十二月',
];
/**
 * Sunday comes first, as in `Date.getDay()` and the English list.
 */
const CHINESE_WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];

/** The texts of the calendar, by language. */
const calendarLocale = {
  en: {
    prev: 'Previous Month',
    next: 'Next Month',
    month: 'Month',
    year: 'Year',
    months: [
      'January',
      'February',
      'March',
      'April',
      'May',
      'June',
      'July',
      'August',
      'September',
      'October',
      'November',
      'December',
    ],
    weekdaysShort: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  },
  'zh-cn': {
    prev: '上个月',
    next: '下个月',
    month: '月份',
    year: '年份',
    months: CHINESE_MONTHS,
    weekdaysShort: CHINESE_WEEKDAYS,
  },
  'zh-tw': {
    prev: '上個月',
    next: '下個月',
    month: '月份',
    year: '年份',
    months: CHINESE_MONTHS,
    weekdaysShort: CHINESE_WEEKDAYS,
  },
};

/**
 * A language added to the texts must be listed here too, or its key falls back to English.
 */
const LANGUAGES = ['en', 'zh-cn', 'zh-tw'] as const;

export type CalendarLanguage = keyof typeof calendarLocale;

/** The calendar's language for those of the application that don't read it in English. */
export const CALENDAR_LANGUAGES: Partial<Record<string, CalendarLanguage>> = {
  'zh-CN': 'zh-cn',
  'zh-HK': 'zh-tw',
};

/** Any other key stands for English. */
export type CalendarLocaleKey = CalendarLanguage | (string & {});

/**
 * The comparison is exact: "zh-tw" is found, but "zh-HK" gives English unless `CALENDAR_LANGUAGES`
 * has translated it first.
 */
export function findCalendarLanguage(locale: CalendarLocaleKey): CalendarLanguage {
  return LANGUAGES.find((language) => language === locale) ?? 'en';
}

export function getCalendarTexts(locale: CalendarLocaleKey) {
  return calendarLocale[findCalendarLanguage(locale)];
}

/** "March 2024" */
export function formatMonth(date: Date, locale: CalendarLocaleKey): string {
  return `${getCalendarTexts(locale).months[date.getMonth()]} ${date.getFullYear()}`;
}
