/*
 * Covers both ends of the income filters: which CIFs are offered, what the filters look like, and
 * how a selection becomes the fields of a request. The category and currency filters gain an
 * option for all, which is taken out again before the codes are sent. The page range is left for
 * the caller to add.
 */
import type { TFunction } from 'i18next';
import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import type { IncomeExpenseRequest } from '../api';
import { JERSEY, readCif } from '../filters/accountOptions';
import { withoutAll } from '../filters/multiSelect';
import {
  ALL,
  type FilterChoice,
  type FilterConfigEntry,
  type FilterSelection,
  readValue,
  readValues,
} from '../stores/filterSelection';
import { INCOME_CATEGORIES } from './incomeCategories';

const MANAGER_CENTRES = ['SG', 'HK', 'SN'];

/** The labels' keys by the value that is sent. */
const PERIODS = [
  ['1', '1month'],
  ['3', '3months'],
  ['6', '6months'],
  ['YTD', 'ytd'],
] as const;

/** The CIFs whose income the user may see. */
export function getIncomeCifs(cifList: readonly FilterOption[], isManager: boolean): FilterOption[] {
  // Managers have a list of allowed centres, clients a single excluded one. A centre named in
  // neither rule is therefore dropped for a manager and kept for a client.
  return cifList.filter(({ value }) => {
    const { centre } = readCif(value);
    return isManager ? MANAGER_CENTRES.includes(centre) : centre !== JERSEY;
  });
}

/** `currencies` are those of the chosen CIF, separated by commas. */
export function createIncomeFilters(
  cifs: readonly FilterOption[],
  currencies: string,
  translate: TFunction,
): FilterConfigEntry[] {
  const t = (key: string) => translate(`pages.landing.tab.transactionDetail.${key}`);
  const multiSelect = (key: string, allKey: string, options: FilterOption[]) => ({
    key,
    title: t(key),
    placeholder: t(allKey),
    options: [{ label: t(allKey), value: ALL }, ...options],
    isMultiSelect: true,
    defaultSelectAll: true,
  });
  const categories = Object.entries(INCOME_CATEGORIES).map(([value, { titleKey }]) => ({
    value,
    label: t(titleKey),
  }));
  // Spaces are trimmed and blanks dropped, so 'USD, HKD,' gives USD and HKD, and the trailing
  // comma adds no empty option.
  const codes = currencies
    .split(',')
    .map((code) => code.trim())
    .filter(Boolean);

  // The currency filter has two triggers for its reset. Two CIFs can offer the same codes, and
  // then the options don't change and only resetOnChangeOf can bring the filter back to all.
  return [
    { key: 'cif', title: t('portfolio'), placeholder: 'Cif', options: cifs, scrollableList: true },
    {
      key: 'dateRange',
      title: t('dateRange'),
      placeholder: t('dateRange'),
      options: PERIODS.map(([value, key]) => ({ value, label: t(key) })),
    },
    multiSelect('category', 'allcategories', categories),
    {
      ...multiSelect(
        'currency',
        'allCurrency',
        codes.map((code) => ({ label: code, value: code })),
      ),
      resetOnOptionsChange: true,
      resetOnChangeOf: 'cif',
    },
  ];
}

/**
 * Null stands for no restriction by code; an empty list is never returned.
 */
function toCodes(choice: FilterChoice | undefined): string[] | null {
  const codes = withoutAll(readValues(choice));
  return codes.length > 0 ? codes : null;
}

/** The currencies in the selection are those of the CIF asked for last, and mean nothing to another. */
export function toIncomeRequest(
  { cif, dateRange, category, currency }: FilterSelection,
  lastCifId: string,
): Omit<IncomeExpenseRequest, 'txnRange'> {
  // The value of the CIF option holds both the id and the centre. If '1' was asked for last and
  // '2' is now chosen, a leftover HKD is sent as null, while the categories are kept, since their
  // options don't depend on the CIF.
  const { cifId, centre } = readCif(readValue(cif));
  return {
    cifId,
    investmentCenter: centre,
    currencies: cifId === lastCifId ? toCodes(currency) : null,
    categories: toCodes(category),
    transactionPeriod: readValue(dateRange),
  };
}
