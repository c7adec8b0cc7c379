import { formatCifCode } from '@/services/private-bank/formatCifCode';
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import type { CifRecord, CifViewResponse, KeyedText, PortfolioRecord } from '../api';

/** A CIF as the client chooses it. */
export interface CifEntry extends CifRecord {
  /** Booking centre and CIF code, such as "SN102319". */
  cifMap?: KeyedText | undefined;
  /** Those that have a number. */
  portfolioVOList: readonly PortfolioRecord[];
}

export function buildCifEntries({ cifsVOList = [], cifMap = {} }: CifViewResponse = {}): CifEntry[] {
  return cifsVOList.map((cif) => ({
    ...cif,
    cifMap: cifMap[cif.cifId],
    portfolioVOList: (cif.portfolioVOList ?? []).filter(({ portfolioNo }) => portfolioNo),
  }));
}

/** Those whose code holds the text, and all while nothing is typed. */
export function findCifEntries(entries: readonly CifEntry[], typed: string): readonly CifEntry[] {
  const text = typed.toLowerCase();
  return text ? entries.filter(({ cifMap }) => cifMap?.value?.toLowerCase().includes(text)) : entries;
}

/** How the home names the selected portfolio: its booking centre, and the CIF's code with the portfolio's number. */
export function describeSelection(
  entries: readonly CifEntry[],
  selectedPortfolioKey: string | undefined,
): { centre: string; name: string } {
  const { cifId, portfolioNo } = splitPortfolioKey(selectedPortfolioKey);
  const entry = entries.find((cif) => String(cif.cifId) === cifId);
  // The key of a portfolio without a number ends in "undefined".
  const hasNumber = entry?.portfolioVOList.some((portfolio) => String(portfolio.portfolioNo) === portfolioNo);
  const code = entry && formatCifCode(entry.cifMap?.value);
  return {
    centre: entry?.investmentCenter || 'N/A',
    name: (hasNumber ? `${code}-${portfolioNo}` : (code ?? portfolioNo)) || 'No ID',
  };
}
