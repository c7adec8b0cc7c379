import type { TFunction } from 'i18next';
import { type DayRange, readRangeText } from '@/modules/shared/filters/rangeText';
import { readInstant } from '@/services/formatting/readDay';
import type { Period } from '../api';
import { DATE_KEY, type FilterChoice, type FilterConfigEntry, readValue } from '../stores/filterSelection';

const DEFAULT_SPAN_MS = 90 * 24 * 60 * 60 * 1000;

/** The date filter of statements and advices. It begins with the 90 days that end at this moment. */
export function createDateFilter(t: TFunction): FilterConfigEntry {
  const now = Date.now();
  return {
    key: DATE_KEY,
    title: t('pages.landing.tab.filters.dateSelection'),
    options: [
      {
        label: t('pages.landing.tab.transactionDetail.3months'),
        value: [now - DEFAULT_SPAN_MS, now].map((time) => new Date(time).toISOString()).join('_'),
      },
    ],
  };
}

export function readPeriod(choice: FilterChoice | undefined): Period {
  const [fromDate = '', toDate = ''] = readValue(choice).split('_');
  return { fromDate, toDate };
}

/** A range that the client chose names days. The preset holds instants, whose days are those of the device. */
export function readDays(choice: FilterChoice | undefined, isPreset: boolean): Partial<DayRange> {
  if (!isPreset) return readRangeText(readValue(choice));
  const { fromDate, toDate } = readPeriod(choice);
  return { from: readInstant(fromDate), to: readInstant(toDate) };
}
