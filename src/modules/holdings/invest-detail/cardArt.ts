/*
 * Maps an investment class to the drawing behind the wealth card, in one version for phones and
 * one for wider screens. The two getters return a name, and the caller looks up the component in
 * `cardArtByName`.
 */
import { Alternative, DesktopAlternative } from '@/assets/category-cards/Alternative';
import { Bond, DesktopBond } from '@/assets/category-cards/Bond';
import { DesktopEquity, Equity } from '@/assets/category-cards/Equity';
import { DesktopMutualFunds, MutualFunds } from '@/assets/category-cards/MutualFunds';
import { DesktopOthers, Others } from '@/assets/category-cards/Others';
import { DesktopPortfolio, Portfolio } from '@/assets/category-cards/Portfolio';
import { DesktopShortTerm, ShortTerm } from '@/assets/category-cards/ShortTerm';
import type { InvestmentClass } from '../model/investmentClassTable';
import { isListedClass } from '../product-data/investListKeys';

/** Apart from the module's other named drawings, so that the home is fetched without them. */
export const cardArtByName = {
  Equity,
  Bond,
  Mutual_Funds: MutualFunds,
  Alternative,
  Short_Term: ShortTerm,
  Others,
  Portfolio,
  Desktop_Equity: DesktopEquity,
  Desktop_Bond: DesktopBond,
  Desktop_Mutual_Fund: DesktopMutualFunds,
  Desktop_Alternative: DesktopAlternative,
  Desktop_Short_Term: DesktopShortTerm,
  Desktop_Others: DesktopOthers,
  Desktop_Portfolio: DesktopPortfolio,
};
/**
 * Taken from the table itself, so a name without a drawing does not compile.
 */
type CardArtName = keyof typeof cardArtByName;

/**
 * The record type demands a pair for each class, so a new class cannot be forgotten here. The
 * desktop name cannot be built from the phone name: `Mutual_Funds` goes with
 * `Desktop_Mutual_Fund`.
 */
const NAMES: Readonly<Record<InvestmentClass, readonly [phone: CardArtName, desktop: CardArtName]>> = {
  EQUITIES: ['Equity', 'Desktop_Equity'],
  BOND: ['Bond', 'Desktop_Bond'],
  MUTUAL_FUND: ['Mutual_Funds', 'Desktop_Mutual_Fund'],
  ALTERNATIVE_INVESTMENT: ['Alternative', 'Desktop_Alternative'],
  SHORT_TERM_INVESTMENT: ['Short_Term', 'Desktop_Short_Term'],
  OTHER_INVESTMENT: ['Others', 'Desktop_Others'],
  PORTFOLIO_INVESTMENT: ['Portfolio', 'Desktop_Portfolio'],
};

/**
 * `isListedClass` also narrows the type, which lets the text index `NAMES`. A class that is not
 * listed gets the equities' pair.
 */
const getNames = (category: string) => NAMES[isListedClass(category) ? category : 'EQUITIES'];

/**
 * For `BOND` this gives `Bond`, and the desktop getter `Desktop_Bond`.
 */
export const getCardArtName = (category = '') => getNames(category)[0];
export const getDesktopCardArtName = (category = '') => getNames(category)[1];
