/*
 * Turns the demonstration data into the answers of the back end: `getCifView` sums up all CIFs,
 * and `getCifInstrumentationView` lists the rows of one portfolio. Nothing is kept between calls.
 * Ids are places counted from 1, so an id from the first answer finds the same portfolio in the
 * second only if both calls get the same client. Amounts are added up in each portfolio's own
 * currency and then converted for the CIF or the client.
 */
import { toPortfolioKey } from '@/services/private-bank/portfolioKey';
import type {
  CifInstrumentationViewRequest,
  CifInstrumentationViewResponse,
  CifRecord,
  CifViewResponse,
  PortfolioRecord,
} from '../api';
import { investmentClassTable } from '../model/investmentClassTable';
import { ProductGroup } from '../model/ProductGroup';
import { INVEST_LIST_KEYS } from '../product-data/investListKeys';
import {
  type DemoCif,
  type DemoCurrency,
  type DemoPortfolio,
  type DemoPosition,
  USD_RATES,
} from './demoClient';
import {
  addUp,
  convert,
  type Figures,
  getNetPositions,
  getPercentages,
  getPerformance,
  getTotals,
  toAccountRecord,
  toCents,
  toInvestmentRecord,
} from './portfolioFigures';

const toCifCode = ({ centre, number }: DemoCif) => centre + number;
const toPortfolioNo = (index: number) => String(index + 1);

/** The figures of several portfolios together, in one currency. */
function consolidate(portfolios: readonly DemoPortfolio[], currency: DemoCurrency): Figures {
  const together: Figures = {};
  for (const portfolio of portfolios) {
    // `addUp` works in the portfolio's own currency, so each group is converted before it joins
    // the sum; adding first would mix currencies.
    for (const [group, amount] of Object.entries(addUp(portfolio).groupValues)) {
      together[group] = toCents((together[group] ?? 0) + convert(amount, portfolio.currency, currency));
    }
  }
  // The totals are worked out again from the summed groups and, being spread last, replace those
  // that were added up along with them.
  return { ...together, ...getTotals(together) };
}

function toPortfolioRecord(
  portfolio: DemoPortfolio,
  index: number,
  investmentCenter: string,
): PortfolioRecord {
  const { groupValues, unrealised } = addUp(portfolio);
  return {
    portfolioNo: toPortfolioNo(index),
    baseCurrency: portfolio.currency,
    investmentCenter,
    portfolioViewDate: portfolio.asOf,
    groupValues,
    groupPercentage: getPercentages(groupValues),
    groupUnrealisedValues: unrealised,
    performance: getPerformance(portfolio),
  };
}

function toCifRecord({ centre, isPrimary = false, portfolios }: DemoCif, index: number): CifRecord {
  // The first portfolio sets currency and date for the CIF: Hong Kong reports in USD although its
  // second portfolio is in HKD. The default keeps a CIF without portfolios from failing here.
  const [{ currency, asOf } = { currency: 'USD', asOf: '' } as const] = portfolios;
  return {
    cifId: index + 1,
    primaryCif: isPrimary,
    investmentCenter: centre,
    baseCurrency: currency,
    cifAsOfDt: asOf,
    groupValues: consolidate(portfolios, currency),
    portfolioVOList: portfolios.map((portfolio, position) => toPortfolioRecord(portfolio, position, centre)),
  };
}

/** In the client's base currency, whatever the portfolio's own. */
export function getNetPositionsByKey(client: readonly DemoCif[]): CifViewResponse['netPosition'] {
  // Consolidating a list of one portfolio serves as the conversion to USD. The keys use the same
  // counted ids as `toCifRecord`, so a reader can look up a portfolio from its record.
  return Object.fromEntries(
    client.flatMap(({ portfolios }, cifIndex) =>
      portfolios.map((portfolio, index) => [
        toPortfolioKey(cifIndex + 1, toPortfolioNo(index)),
        getNetPositions(portfolio, consolidate([portfolio], 'USD').NET_WORTH ?? 0),
      ]),
    ),
  );
}

/** The client's CIFs and portfolios by their codes. */
export function getCodeMaps(client: readonly DemoCif[]) {
  const cifs = client.map((cif, index) => [String(index + 1), cif] as const);
  // For Hong Kong, the second CIF of the demonstration client, the second portfolio appears under
  // id 2 with key 2 and value HK310774-2.
  return {
    cifMap: Object.fromEntries(cifs.map(([id, cif]) => [id, { key: cif.centre, value: toCifCode(cif) }])),
    portfolioMap: Object.fromEntries(
      cifs.map(([id, cif]) => [
        id,
        cif.portfolios.map((_, index) => ({
          key: toPortfolioNo(index),
          value: `${toCifCode(cif)}-${toPortfolioNo(index)}`,
        })),
      ]),
    ),
  };
}

export function getCifView(client: readonly DemoCif[]): CifViewResponse {
  // The client's totals are summed from the portfolios themselves and not from the CIF totals,
  // which have been converted and rounded once already.
  const portfolios = client.flatMap((cif) => cif.portfolios);
  const asOf = portfolios[0]?.asOf;
  return {
    cifsVOList: client.map(toCifRecord),
    baseCurrency: 'USD',
    groupValues: consolidate(portfolios, 'USD'),
    ...getCodeMaps(client),
    netPosition: getNetPositionsByKey(client),
    exchangeRateMap: Object.fromEntries(
      Object.entries(USD_RATES).map(([currency, rate]) => [currency, String(rate)]),
    ),
    investmentCenter: client[0]?.centre,
    lastUpdate: asOf,
    partyAsOfDt: asOf,
  };
}

/** As many positions as asked for, numbered; without a count the portfolio's own. */
function repeat(positions: readonly DemoPosition[], count: number | undefined): readonly DemoPosition[] {
  // A count of 0 is treated like no count and leaves the positions as they are. The check for an
  // empty list also prevents a division by zero below.
  if (!count || positions.length === 0) return positions;
  // Makes whole rounds and cuts off the surplus. Three positions and a count of 7 give three
  // rounds, nine rows, of which the last two go; the number in a title is that of its round.
  return Array.from({ length: Math.ceil(count / positions.length) }, (_, round) =>
    positions.map(([title, ...rest]): DemoPosition => [`${title} ${round + 1}`, ...rest]),
  )
    .flat()
    .slice(0, count);
}

/** The accounts and instruments of one portfolio: of the primary CIF's first one unless another is asked for. */
export function getCifInstrumentationView(
  client: readonly DemoCif[],
  { cifId, portfolioNo = '1', classification = ProductGroup.CASH }: Partial<CifInstrumentationViewRequest>,
  instrumentCount?: number,
): CifInstrumentationViewResponse {
  // A given id counts from 1. Without a primary CIF the index is -1, which finds nothing and ends
  // in the early return.
  const cifIndex = cifId === undefined ? client.findIndex(({ isPrimary }) => isPrimary) : cifId - 1;
  const cif = client[cifIndex];
  const portfolio = cif?.portfolios[Number(portfolioNo) - 1];
  // An unknown CIF or portfolio gives an answer without lists instead of an error, so callers have
  // to allow for missing ones.
  if (!cif || !portfolio) return { classification, cifId };

  const { CASH = [], LOAN = [], MORTGAGES = [], LETTER_OF_CREDIT_GUARANTEES = [] } = portfolio.accounts;
  // Only the class that the request names is stretched to `instrumentCount`; the others keep their
  // own rows.
  const investmentLists = investmentClassTable.map(({ key }) => [
    INVEST_LIST_KEYS[key],
    repeat(portfolio.positions[key] ?? [], key === classification ? instrumentCount : undefined).map(
      (position, index) => toInvestmentRecord(position, index + 1, key, portfolio),
    ),
  ]);
  return {
    ...Object.fromEntries(investmentLists),
    cashList: CASH.map((account, index) => {
      // The first account of the first Hong Kong portfolio becomes 3107741001: six digits of the
      // CIF, the portfolio and a place of three digits.
      const accountNumber = `${cif.number.slice(-6)}${portfolioNo}${String(index + 1).padStart(3, '0')}`;
      // The record is spread first so that the account number replaces any `descLine1` it brings.
      // The same number goes into the embedded id, which keeps the two in step.
      return {
        ...toAccountRecord(account, index + 1, portfolio),
        descLine1: accountNumber,
        investmentCenterCd: cif.centre,
        cashAcctEmbeddableId: {
          cifNo: toCifCode(cif),
          investmentCenterCd: cif.centre,
          portfolioNo,
          productAccountNo: accountNumber,
        },
      };
    }),
    loanList: LOAN.map((account, index) => toAccountRecord(account, index + 1, portfolio)),
    mortgagesList: MORTGAGES.map((account, index) => toAccountRecord(account, index + 1, portfolio)),
    otherLiabilityList: LETTER_OF_CREDIT_GUARANTEES.map((account, index) =>
      toAccountRecord(account, index + 1, portfolio),
    ),
    classification,
    cifId: cifIndex + 1,
  };
}
