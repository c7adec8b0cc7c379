import { describe, expect, it, vi } from 'vitest';
import type { CifRecord, GroupValues } from '../api';
import { buildProductData } from './buildProductData';
import { choosePortfolio } from './choosePortfolio';
import { mapAccountDetailList } from './mapAccountDetailList';

const cif = (cifId: number, portfolioNos: (number | string)[], primaryCif = false): CifRecord => ({
  cifId,
  primaryCif,
  portfolioVOList: portfolioNos.map((portfolioNo) => ({ portfolioNo })),
});

describe('choosePortfolio', () => {
  it.each<[string, CifRecord[], string | undefined, string | undefined]>([
    ['the primary CIF', [cif(1, ['1']), cif(2, ['3', '1'], true)], undefined, '2-3'],
    ['the first CIF when none is primary', [cif(1, ['1']), cif(2, ['1'])], undefined, '1-1'],
    ['another CIF when the primary one is empty', [cif(1, [], true), cif(2, ['01'])], undefined, '2-01'],
    ['the one chosen earlier', [cif(1, ['1'], true), cif(3, ['1', '2'])], '3-2', '3-2'],
    ['it also when the numbers are no texts', [cif(1, [1], true), cif(3, [1, 2])], '3-2', '3-2'],
    ['not the earlier one when it is gone', [cif(1, ['1'], true), cif(3, ['1'])], '3-2', '1-1'],
    [
      'not the earlier one for another text of its number',
      [cif(1, ['1'], true), cif(3, ['02'])],
      '3-2',
      '1-1',
    ],
    ['none when there is none', [cif(1, [])], undefined, undefined],
  ])('takes %s', (_, cifsVOList, earlierKey, expected) => {
    expect(choosePortfolio({ cifsVOList }, earlierKey)?.portfolioKey).toBe(expected);
  });
});

describe('buildProductData', () => {
  const build = (groupValues: GroupValues, key = '1-1') => {
    const portfolio = {
      // Some answers write it as a number.
      portfolioNo: 1,
      baseCurrency: 'USD',
      groupValues,
      groupUnrealisedValues: { BOND: '2' },
    };
    const cifs = [{ cifId: 1, portfolioVOList: [portfolio] }];
    return buildProductData({ cifsVOList: cifs, netPosition: { '1-1': { monthly: [] } } }, cifs, key);
  };

  it.each<[GroupValues, Record<string, number>]>([
    [{ LOAN: 5 }, { INVEST: 0, LOAN: 5 }],
    [
      { LOAN: null, CASH: '7.5' },
      { INVEST: 0, CASH: 7.5, LOAN: 0 },
    ],
    [{ OTHER_INVESTMENT: -1, BOND: '4', EQUITIES: null }, { INVEST: 3 }],
  ])('lists the groups of %o', (groupValues, expected) => {
    const groups = build(groupValues).productGroupList?.map(({ productGroup, totalDisplayBalance }) => [
      productGroup,
      totalDisplayBalance.amount,
    ]);
    expect(groups).toEqual(Object.entries(expected));
  });

  it('lists the investment classes in their order, with their profit where it is known', () => {
    const [invest] = build({ OTHER_INVESTMENT: 1, BOND: 4 }).productGroupList ?? [];
    expect(
      invest?.portfolios?.[0]?.productList.map(({ productCategory, unrealizedPLValue }) => [
        productCategory,
        unrealizedPLValue.amount,
      ]),
    ).toEqual([
      ['BOND', 2],
      ['OTHER_INVESTMENT', Number.NaN],
    ]);
  });

  it('gives nothing for a portfolio that the answer does not hold', () => {
    const onSelected = vi.fn();
    expect(build({}, '1-01')).toEqual({});
    expect(buildProductData({}, [], '', onSelected)).toEqual({});
    expect(onSelected).not.toHaveBeenCalled();
  });
});

describe('mapAccountDetailList', () => {
  const lists = {
    cifId: 1,
    cashList: [
      { index: 1, accountTitle: 'EUR' },
      { index: 2, accountTitle: 'AUD' },
    ],
    loanList: [
      { index: 1, accountTitle: 'EUR', descLine2: null, interestAmt: '3.5' },
      { index: 2, accountTitle: 'AUD', interestAmt: null },
    ],
  };
  it.each([
    ['CASH', [{ id: '2', interestAmt: 0, descLine2: '' }, { id: '1' }]],
    [
      'LOAN',
      [
        { id: '1', interestAmt: 3.5, descLine2: null },
        { id: '2', interestAmt: 0 },
      ],
    ],
    ['MORTGAGES', []],
    ['BOND', []],
  ])('lists the accounts of %s', (classification, expected) => {
    expect(mapAccountDetailList({ ...lists, classification })).toMatchObject(expected);
  });
});
