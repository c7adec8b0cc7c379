import type { TFunction } from 'i18next';
import type { ComponentType } from 'react';
import type { IconProps } from '@/icons/IconProps';
import { ProductGroup } from '../model/ProductGroup';
import {
  EmptyCashImage,
  EmptyGuaranteesImage,
  EmptyInvestImage,
  EmptyLoanImage,
  EmptyMortgagesImage,
} from './icons/emptyImages';
import {
  CashGroupIcon,
  GuaranteeGroupIcon,
  InvestGroupIcon,
  LoanGroupIcon,
  MortgageGroupIcon,
} from './icons/groupIcons';

type Drawing = ComponentType<IconProps>;

interface GroupLook {
  /** A class of the holding card's style sheet. */
  holdingClassName: string;
  HoldingIcon: Drawing;
  EmptyImage: Drawing;
  emptyText: string;
}

const GROUPS: Readonly<Partial<Record<string, GroupLook>>> = {
  [ProductGroup.INVEST]: {
    holdingClassName: 'invest',
    HoldingIcon: InvestGroupIcon,
    EmptyImage: EmptyInvestImage,
    emptyText: 'emptyTextForInvest',
  },
  [ProductGroup.CASH]: {
    holdingClassName: 'deposit',
    HoldingIcon: CashGroupIcon,
    EmptyImage: EmptyCashImage,
    emptyText: 'emptyTextForCash',
  },
  [ProductGroup.LOAN]: {
    holdingClassName: 'loan',
    HoldingIcon: LoanGroupIcon,
    EmptyImage: EmptyLoanImage,
    emptyText: 'emptyTextForLoan',
  },
  [ProductGroup.MORTGAGES]: {
    holdingClassName: 'insurance',
    HoldingIcon: MortgageGroupIcon,
    EmptyImage: EmptyMortgagesImage,
    emptyText: 'emptyTextForMortgages',
  },
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: {
    holdingClassName: 'mpf',
    HoldingIcon: GuaranteeGroupIcon,
    EmptyImage: EmptyGuaranteesImage,
    emptyText: 'emptyTextForLetterOfCreditGuarantees',
  },
};

export function getHoldingGroupStyle(group = ''): Partial<Pick<GroupLook, 'HoldingIcon'>> & {
  holdingClassName: string;
} {
  const look = GROUPS[group];
  return look
    ? { holdingClassName: look.holdingClassName, HoldingIcon: look.HoldingIcon }
    : { holdingClassName: '' };
}

/** What a group without holdings shows. */
export function getEmptyStateContent(
  t: TFunction,
  holdingType = '',
): { holdingType?: string; EmptyImage?: Drawing; emptyText?: string } {
  const look = GROUPS[holdingType];
  return look
    ? { holdingType, EmptyImage: look.EmptyImage, emptyText: t(`pages.product.${look.emptyText}`) }
    : {};
}

const fade = (whiteness: number, colour: string) =>
  `linear-gradient(179.99deg, rgba(255, 255, 255, ${whiteness}) 0.01%, rgba(${colour}, 0.6) 98.88%)`;
const GREEN = fade(0.3, '165, 254, 120');
const TURQUOISE = fade(0.3, '162, 255, 223');

const BACKGROUNDS: Readonly<Partial<Record<string, string>>> = {
  [ProductGroup.DEPOSIT]: GREEN,
  [ProductGroup.FAMILYBANKING]: GREEN,
  [ProductGroup.CARD]: fade(0.3, '131, 255, 255'),
  [ProductGroup.INVEST]: fade(0.6, '131, 255, 255'),
  [ProductGroup.LOAN]: TURQUOISE,
  [ProductGroup.MPF]: TURQUOISE,
  [ProductGroup.INSURANCE]: TURQUOISE,
};

export function getGroupCardBackground(group = ''): string {
  return BACKGROUNDS[group] ?? '';
}
