import type { TFunction } from 'i18next';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DateFieldRow, type DateFieldTexts } from '@/modules/shared/filters/DateFieldRow';
import { FilterForm } from '@/modules/shared/filters/FilterForm';
import { getTodayStart } from '@/modules/shared/filters/filterDates';
import { toRangeLabel, toRangeText } from '@/modules/shared/filters/rangeText';
import { useDateField } from '@/modules/shared/filters/useDateField';
import {
  isFromDateDisabled,
  isToDateDisabled,
  validateFromDateSegments,
  validateToDateSegments,
} from './dateChecks';
import { DATE_PRESETS, type DatePreset, getPresetLabel, getPresetRangeText } from './datePresets';
import styles from './FilterBar.module.css';

interface DateRangeFilterDrawerProps {
  initialFromDate: Date | undefined;
  initialToDate: Date | undefined;
  selectedPreset: DatePreset | undefined;
  onApply: (label: string, value: string) => void;
}

function getFieldTexts(side: 'from' | 'to', t: TFunction): DateFieldTexts {
  const text = (key: string) => t(`pages.filter.${key}`);
  const isFrom = side === 'from';
  return {
    label: text(side),
    day: text(`${side}Day`),
    month: text(`${side}Month`),
    year: text(`${side}Year`),
    openCalendar: text(isFrom ? 'openCalendarForFromDate' : 'openCalendarForToDate'),
    calendarTitle: text(isFrom ? 'selectStartDate' : 'selectEndDate'),
    selectMonth: text('select'),
    confirm: text('ok'),
  };
}

/** Chooses either a preset or two days: turning to the one lets go of the other. */
export function DateRangeFilterDrawer({
  initialFromDate,
  initialToDate,
  selectedPreset,
  onApply,
}: DateRangeFilterDrawerProps) {
  const { t } = useTranslation();
  const [today] = useState(getTodayStart);
  const [preset, setPreset] = useState(selectedPreset);
  const from = useDateField({
    initialDate: selectedPreset ? undefined : (initialFromDate ?? today),
    validate: (parts) => validateFromDateSegments(parts, t),
  });
  const to = useDateField({
    initialDate: selectedPreset ? undefined : (initialToDate ?? today),
    validate: (parts) => validateToDateSegments(parts, t, from.date),
  });
  const range = from.date && to.date && { from: from.date, to: to.date };
  const dropPreset = () => setPreset(undefined);

  const choosePreset = (chosen: DatePreset) => {
    setPreset(chosen);
    from.setDate(undefined);
    to.setDate(undefined);
  };

  const apply = () => {
    if (preset) onApply(getPresetLabel(preset, t), getPresetRangeText(preset, today));
    else if (range) onApply(toRangeLabel(range), toRangeText(range));
  };

  return (
    <FilterForm
      applyText={t('pages.filter.apply')}
      applyName={t('pages.filter.applyDateRangeFilter')}
      isApplyDisabled={!preset && !range}
      onApply={apply}
    >
      <DateFieldRow
        field={from}
        texts={getFieldTexts('from', t)}
        disabledDate={(day) => isFromDateDisabled(day, today)}
        onEnter={dropPreset}
      />
      <DateFieldRow
        field={to}
        texts={getFieldTexts('to', t)}
        disabledDate={(day) => isToDateDisabled(day, today, from.date)}
        onEnter={dropPreset}
      />
      <div className={styles.presetsRow}>
        {DATE_PRESETS.map((code) => (
          <button
            key={code}
            type="button"
            className={styles.presetButton}
            aria-pressed={code === preset}
            onClick={() => choosePreset(code)}
          >
            {getPresetLabel(code, t)}
          </button>
        ))}
      </div>
    </FilterForm>
  );
}
