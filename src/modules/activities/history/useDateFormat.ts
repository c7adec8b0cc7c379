import { useTranslation } from 'react-i18next';
import { getDateTokens } from '@/services/formatting/formatDateByPattern';
import { readActivityDate } from './readActivityDate';

type DateTemplate = 'DDMMMYYYYhhmmA' | 'DDMMYYYY' | 'DDMMMYYYY' | 'MMMMDDYYYY' | 'MMMDDYYYY' | 'MMMYYYY';

export function useDateFormat() {
  const { t } = useTranslation();
  return {
    /** A date in the wording of the language; one that can't be read stays as it came. */
    formatDate(value: string | null | undefined, template: DateTemplate): string {
      const date = readActivityDate(value ?? '');
      if (!date) return value ?? '';
      const tokens = getDateTokens(date);
      return t(`common.${template}`, { ...tokens, zhA: t(tokens.A === 'AM' ? 'common.am' : 'common.pm') });
    },
  };
}
