/*
 * Lets the user choose a login-history period by two date pickers or by preset chips. It holds no
 * state: either way a complete new range goes to onChange, and the parent passes it back as
 * dateRange.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { CALENDAR_LANGUAGES } from '@/design-system/date-picker/calendarLocale';
import { DatePicker } from '@/design-system/date-picker/DatePicker';
import { atRoot } from '../common/dialogPlacement';
import { ChipButton } from './ChipButton';
import styles from './EventFilterSheet.module.css';
import { type LoginHistoryDateRange, loginHistoryDatePresets, toPresetRange } from './historyFilters';

interface EventDateRangeContentProps {
  dateRange: LoginHistoryDateRange;
  onChange: (dateRange: LoginHistoryDateRange) => void;
}

export function EventDateRangeContent({ dateRange, onChange }: EventDateRangeContentProps) {
  const { t, i18n } = useTranslation(undefined, {
    keyPrefix: 'pages.loginSecurityReview.eventFilterSheet.dateSelection',
  });
  // Taken out without the id, so a picker change sends a range that has none and no preset chip
  // stays active.
  const { from, to } = dateRange;
  // Called without a preset, this yields the outer limits for both pickers.
  const { from: earliest, to: today } = toPresetRange();
  // Compares whole days, so a one-day range is valid: 10 May to 10 May passes, 10 May to 9 May
  // doesn't. With either date unset there is no error.
  const isInverted = from && to && dayjs(to).isBefore(from, 'day');

  // The end picker blocks days before the chosen start, but the start picker is limited only by
  // the outer bounds. Moving the start past an existing end is thus possible, and the error then
  // appears on the end row.
  const rows = [
    { side: 'from', title: 'selectStartDate', before: earliest, fault: undefined },
    {
      side: 'to',
      title: 'selectEndDate',
      before: from ?? earliest,
      fault: isInverted ? t('invalidRange') : undefined,
    },
  ] as const;

  return (
    <>
      {rows.map(({ side, title, before, fault }) => (
        <div key={side} className={styles.dateRow}>
          <span className={styles.dateLabel}>{t(side)}</span>
          <div className={styles.date}>
            <DatePicker
              aria-label={t(side)}
              value={dateRange[side]}
              dateInputProps={{ mode: 'CALENDAR', status: fault ? 'error' : 'none', errMessage: fault }}
              datePickerDialogProps={{
                ...atRoot,
                locale: CALENDAR_LANGUAGES[i18n.language],
                dialogTitle: t(title),
                confirmText: t('ok'),
                selectMonthText: t('selectMonth'),
                disabledDate: { before, after: today },
                startDate: earliest,
                endDate: today,
              }}
              onChange={(date) => onChange({ from, to, [side]: date })}
            />
          </div>
        </div>
      ))}
      <div className={styles.presetRow}>
        {loginHistoryDatePresets.map((preset, place) => (
          <ChipButton
            key={preset.id}
            size={place === 0 ? 'large' : 'medium'}
            active={dateRange.id === preset.id}
            aria-pressed={dateRange.id === preset.id}
            onClick={() => onChange(toPresetRange(preset))}
          >
            {t(preset.label)}
          </ChipButton>
        ))}
      </div>
    </>
  );
}
