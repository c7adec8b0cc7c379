import { buildCifEntries } from '@/modules/holdings/portfolio/cifEntries';
import { formatCifCode } from '@/services/private-bank/formatCifCode';

export type CifView = NonNullable<Parameters<typeof buildCifEntries>[0]>;

export interface CifRow {
  /** The back end's index, by which it is removed. */
  cifId: number | string;
  cifNumber: string;
  investmentCenter: string;
  currency: string;
  netWorth: number | string | null | undefined;
}

export function buildCifRows(view: CifView): CifRow[] {
  return buildCifEntries(view).map(({ cifId, cifMap, investmentCenter, baseCurrency, groupValues }) => ({
    cifId,
    cifNumber: formatCifCode(cifMap?.value),
    investmentCenter: investmentCenter ?? cifMap?.key ?? '',
    currency: baseCurrency ?? view.baseCurrency ?? '',
    netWorth: groupValues?.NET_WORTH,
  }));
}

/** How the success pages name a CIF: "12345(HK)". */
export const nameCif = (cifNumber: string, centre: string): string => `${cifNumber}(${centre})`;

/** Anything else in the address of a success page is somebody's own words. */
export const isCifName = (text: string): boolean => /^[\d-]*\([A-Z]{0,2}\)$/i.test(text);
