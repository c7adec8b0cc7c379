import type { TFunction } from 'i18next';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import type { DateValue } from '@/services/formatting/readDay';
import { ProductGroup } from './ProductGroup';

/** Why the figures of a group may be old or incomplete. */
export const WarningType = {
  DELAY: 'DELAY',
  /** Written as the back end writes it. */
  INVESTMENTBALANCEONLY: 'INVESTMENBALANCETONLY',
  OFFLINEDB: 'OFFLINEDB',
} as const;
export type WarningType = (typeof WarningType)[keyof typeof WarningType];

type KeyByGroup = Readonly<Partial<Record<string, string>>>;

const GROUP_NAMES: KeyByGroup = {
  [ProductGroup.INVEST]: 'investments',
  [ProductGroup.CASH]: 'cash',
  [ProductGroup.LOAN]: 'loan',
  [ProductGroup.MORTGAGES]: 'mortgage',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'letterOfCreditGuarantees',
};

const BALANCE_LABELS: KeyByGroup = {
  [ProductGroup.CASH]: 'availableBalance',
  [ProductGroup.LOAN]: 'balance',
  [ProductGroup.MORTGAGES]: 'outstandingBalance',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'balance',
  [ProductGroup.INSURANCE]: 'insuranceBalance',
  [ProductGroup.MPF]: 'currentBalance',
};

export function getProductGroupName(t: TFunction, group: string | undefined): string {
  return lookUp(t, GROUP_NAMES, group);
}

/** What the balance of an account is called. */
export function getBalanceLabel(
  t: TFunction,
  { productCategory, displayBalanceTitle = '' }: { productCategory?: string; displayBalanceTitle?: string },
): string {
  if (productCategory === ProductGroup.FAMILYBANKING) return displayBalanceTitle;
  return lookUp(t, BALANCE_LABELS, productCategory);
}

export function getWarningText(t: TFunction, type: WarningType, date?: DateValue): string {
  switch (type) {
    case WarningType.DELAY:
      return t('pages.product.warningText');
    case WarningType.INVESTMENTBALANCEONLY:
      return t('pages.product.portfolioSelectorDrawerTip');
    case WarningType.OFFLINEDB:
      return t('pages.product.offlineDBTip', { time: formatDateByPattern(date, t, 'DDMMYYYYhhmmA') });
  }
}

function lookUp(t: TFunction, keys: KeyByGroup, group = ''): string {
  const key = keys[group];
  return key ? t(`pages.product.${key}`) : '';
}
