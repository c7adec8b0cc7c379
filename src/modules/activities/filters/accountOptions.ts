import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import { splitPortfolioKey, toPortfolioKey } from '@/services/private-bank/portfolioKey';

interface MapEntry {
  key?: string;
  value?: string;
}

/** The client's CIFs and portfolios, both by the CIF's id. */
export interface AccountMaps {
  /** The key is the investment centre, the value a code such as "SN118091". */
  cifMap?: Readonly<Record<string, MapEntry>> | null;
  /** The values are codes such as "SN118091-1". */
  portfolioMap?: Readonly<Record<string, readonly MapEntry[]>> | null;
}

/** The investment centre whose clients have other statements, and no list of income. */
export const JERSEY = 'JE';

/** One without a code can't be asked for. */
export function buildPortfolioOptions(portfolioMap: AccountMaps['portfolioMap']): FilterOption[] {
  return Object.entries(portfolioMap ?? {}).flatMap(([cifId, portfolios]) =>
    portfolios.flatMap(({ value: code }) => {
      if (!code) return [];
      const [, centre, number, portfolioNo] = /^([A-Z]+)(\d+)-(\d+)$/.exec(code) ?? [];
      if (!centre) return { label: code, value: `${cifId}_${code}` };
      return {
        label: `${number}-${portfolioNo} (${centre})`,
        value: `${cifId}_${centre}_${number}_${portfolioNo}`,
      };
    }),
  );
}

/** Likewise without its centre or code. */
export function buildCifOptions(cifMap: AccountMaps['cifMap']): FilterOption[] {
  return Object.entries(cifMap ?? {}).flatMap(([cifId, { key: centre, value: code }]) => {
    if (!centre || !code) return [];
    const digits = /\d+/.exec(code)?.[0] ?? code;
    return { label: `${digits} (${centre})`, value: `${cifId}_${digits}_${centre}` };
  });
}

/** What a portfolio option's value names; what it lacks is empty. */
export function readPortfolio(value: string) {
  const [cifId = '', centre = '', , portfolioNo = ''] = value.split('_');
  return { cifId, centre, portfolioNo };
}

export function readCif(value: string) {
  const [cifId = '', , centre = ''] = value.split('_');
  return { cifId, centre };
}

function moveToFront(options: readonly FilterOption[], isFirst: (value: string) => boolean): FilterOption[] {
  return [
    ...options.filter(({ value }) => isFirst(value)),
    ...options.filter(({ value }) => !isFirst(value)),
  ];
}

/** The selected portfolio is the one of the home. */
export function sortOptionsBySelectedCif(options: readonly FilterOption[], selectedPortfolioId = '') {
  const { cifId } = splitPortfolioKey(selectedPortfolioId);
  return moveToFront(options, (value) => readCif(value).cifId === cifId);
}

export function sortOptionsBySelectedPortfolio(options: readonly FilterOption[], selectedPortfolioId = '') {
  return moveToFront(options, (value) => {
    const { cifId, portfolioNo } = readPortfolio(value);
    return toPortfolioKey(cifId, portfolioNo) === selectedPortfolioId;
  });
}
