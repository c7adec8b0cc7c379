import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DateInput } from '@/design-system/date-input/DateInput';
import { CALENDAR_LANGUAGES } from '@/design-system/date-picker/calendarLocale';
import { DatePickerDialog } from '@/design-system/date-picker/DatePickerDialog';
import type { FormItemRenderProps } from '@/design-system/schema-form/fieldContent';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import { DxaDateInput } from './DxaDateInput';
import { EARLIEST_BIRTH_DATE, formatDateOfBirth } from './dateOfBirth';

const LAST_MONTH = new Date(2100, 0, 1);

/** The date of birth: typed or chosen in a browser, chosen in the phone app. The form holds it as text. */
export function DateOfBirthField({ fieldState, injectedProps }: FormItemRenderProps) {
  const { t, i18n } = useTranslation(undefined, { keyPrefix: 'components.user-profile' });
  const isNativeApp = useIsNativeApp();
  const [date, setDate] = useState<Date>();
  const [isCalendarOpen, setCalendarOpen] = useState(false);

  const change = (changed: Date | undefined) => {
    setDate(changed);
    injectedProps.onChange(changed ? formatDateOfBirth(changed) : '');
  };

  return (
    <>
      {isNativeApp ? (
        <DateInput
          id={injectedProps.id}
          aria-label={t('dateOfBirth')}
          value={date}
          onInputClick={() => setCalendarOpen(true)}
        />
      ) : (
        <DxaDateInput
          aria-labelledby={`${injectedProps.id}-label`}
          value={date}
          status={fieldState.error ? 'error' : 'none'}
          errMessage={fieldState.error?.message}
          onChange={change}
          onCalendarClick={() => setCalendarOpen(true)}
        />
      )}
      <DatePickerDialog
        isOpen={isCalendarOpen}
        appendToRoot
        prefixClassName={DXA_LOGIN_PREFIX_CLASS}
        locale={CALENDAR_LANGUAGES[i18n.language]}
        dialogTitle={t('selectDate')}
        confirmText={t('done')}
        selectMonthText={t('selectMonth')}
        defaultDate={date}
        startDate={EARLIEST_BIRTH_DATE}
        endDate={LAST_MONTH}
        disabledDate={{ after: new Date() }}
        weekStartsOn={0}
        onClose={() => setCalendarOpen(false)}
        onDone={(chosen) => {
          change(chosen);
          setCalendarOpen(false);
        }}
      />
    </>
  );
}
