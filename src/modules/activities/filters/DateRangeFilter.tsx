import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { DateFieldRow } from '@/modules/shared/filters/DateFieldRow';
import { FilterForm } from '@/modules/shared/filters/FilterForm';
import { getTodayStart } from '@/modules/shared/filters/filterDates';
import { toRangeLabel, toRangeText } from '@/modules/shared/filters/rangeText';
import { useDateField } from '@/modules/shared/filters/useDateField';
import { MONTHS_KEPT, validateFromDate, validateToDate } from './dateRules';

interface DateRangeFilterProps {
  /** Today unless given. */
  initialFromDate?: Date;
  initialToDate?: Date;
  onApply: (label: string, value: string) => void;
}

export function DateRangeFilter({ initialFromDate, initialToDate, onApply }: DateRangeFilterProps) {
  const { t: translate } = useTranslation();
  const t = (key: string) => translate(`pages.landing.tab.filterDate.${key}`);
  const today = getTodayStart();
  const from = useDateField({
    initialDate: initialFromDate ?? today,
    validate: (parts) => validateFromDate(parts, t),
  });
  const to = useDateField({
    initialDate: initialToDate ?? today,
    validate: (parts) => validateToDate(parts, t, from.parts),
  });

  const range = from.date && to.date && { from: from.date, to: to.date };

  const getTexts = (end: 'from' | 'to', openCalendarKey: string, titleKey: string) => ({
    label: t(end),
    day: t(`${end}Day`),
    month: t(`${end}Month`),
    year: t(`${end}Year`),
    openCalendar: t(openCalendarKey),
    calendarTitle: t(titleKey),
    selectMonth: t('selectMonth'),
    confirm: translate('pages.landing.tab.filters.ok'),
  });

  return (
    <FilterForm
      applyText={t('apply')}
      applyName={t('applyDateRangeFilter')}
      isApplyDisabled={!range}
      onApply={() => range && onApply(toRangeLabel(range), toRangeText(range))}
    >
      <DateFieldRow
        field={from}
        texts={getTexts('from', 'openCalendarForFromDate', 'selectStartDate')}
        disabledDate={{ before: dayjs(today).subtract(MONTHS_KEPT, 'month').toDate(), after: today }}
      />
      <DateFieldRow
        field={to}
        texts={getTexts('to', 'openCalendarForToDate', 'selectEndDate')}
        disabledDate={{ before: from.date, after: today }}
      />
    </FilterForm>
  );
}
