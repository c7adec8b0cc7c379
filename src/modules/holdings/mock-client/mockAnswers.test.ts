/*
 * Checks that the mock answers agree with each other: the totals that `getCifView` gives for a
 * portfolio against the single rows from `getCifInstrumentationView`. It does so for the fixed
 * client and for a generated one, since both answers come from the same data by different paths.
 */
import { expect, it } from 'vitest';
import type { CifInstrumentationViewResponse, GroupValues } from '../api';
import { investmentClassTable } from '../model/investmentClassTable';
import { INVEST_LIST_KEYS } from '../product-data/investListKeys';
import { createLargeClient } from './createLargeClient';
import { demoClient } from './demoClient';
import { getCifInstrumentationView, getCifView } from './mockAnswers';

/**
 * Amounts may be missing or come as text; a missing one counts as 0.
 */
const add = (amounts: unknown[]) => amounts.reduce<number>((sum, amount) => sum + Number(amount ?? 0), 0);

const sumLists = (lists: CifInstrumentationViewResponse): GroupValues => ({
  CASH: add((lists.cashList ?? []).map(({ referBalanceAmt }) => referBalanceAmt)),
  LOAN: add((lists.loanList ?? []).map(({ referBalanceAmt }) => referBalanceAmt)),
  MORTGAGES: add((lists.mortgagesList ?? []).map(({ referBalanceAmt }) => referBalanceAmt)),
  LETTER_OF_CREDIT_GUARANTEES: add(
    (lists.otherLiabilityList ?? []).map(({ referBalanceAmt }) => referBalanceAmt),
  ),
  ...Object.fromEntries(
    investmentClassTable.map(({ key }) => [
      key,
      add((lists[INVEST_LIST_KEYS[key]] ?? []).map(({ referValuationAmt }) => referValuationAmt)),
    ]),
  ),
});

it.each([
  ['the demonstration client', demoClient],
  ['a client with much', createLargeClient(30)],
])('the figures of %s add up', (_, client) => {
  const { cifsVOList = [], netPosition = {}, exchangeRateMap = {} } = getCifView(client);
  for (const { cifId, portfolioVOList = [] } of cifsVOList) {
    for (const portfolioVO of portfolioVOList) {
      const {
        portfolioNo,
        baseCurrency = '',
        groupValues = {},
        groupPercentage = {},
        performance,
      } = portfolioVO;
      const portfolio = { cifId: Number(cifId), portfolioNo: String(portfolioNo) };
      const lists = getCifInstrumentationView(client, portfolio);
      // Takes out the derived figures, which would otherwise be counted on top of the groups they
      // sum up.
      const { ASSETS, LIABILITIES, NET_WORTH, ...groups } = groupValues;
      for (const [group, total] of Object.entries(sumLists(lists))) {
        expect(groups[group] ?? 0).toBeCloseTo(Number(total), 2);
      }
      expect(Number(ASSETS) - Number(LIABILITIES)).toBeCloseTo(Number(NET_WORTH), 2);
      // Debts are positive in their groups, so the groups add up to both sides together: assets of
      // 100 and debts of 30 make 130, while the net worth is 70.
      expect(add(Object.values(groups))).toBeCloseTo(Number(ASSETS) + Number(LIABILITIES), 2);
      expect(add(Object.values(groupPercentage))).toBeCloseTo(100, 5);

      const [now, before] = netPosition[`${cifId}-${portfolioNo}`]?.monthly ?? [];
      // Compared to one decimal only, since the conversion also multiplies the rounding of the net
      // worth.
      expect(Number(now?.netPosition)).toBeCloseTo(
        Number(NET_WORTH) * Number(exchangeRateMap[baseCurrency]),
        1,
      );
      // A rise from 100 to 101.84 gives 1.84, the form in which `performance` states the last
      // month.
      const growth = (Number(now?.netPosition) / Number(before?.netPosition) - 1) * 100;
      expect(growth).toBeCloseTo(Number(performance?.lastMonth), 2);
    }
  }
});

it('a client with much has as many CIFs and accounts as asked for', () => {
  const client = createLargeClient(30);
  // Without ids the primary CIF answers, which is the one holding the 60 accounts, twice the
  // number of CIFs.
  const {
    cashList = [],
    loanList = [],
    mortgagesList = [],
    otherLiabilityList = [],
  } = getCifInstrumentationView(client, {});
  expect(getCifView(client).cifsVOList).toHaveLength(30);
  expect([...cashList, ...loanList, ...mortgagesList, ...otherLiabilityList]).toHaveLength(60);
});
