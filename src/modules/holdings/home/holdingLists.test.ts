/*
 * Checks on one made-up portfolio how the home splits its product groups into assets and
 * liabilities, and which account lists are asked for. Both tests read the same `productData`,
 * whose groups and products stand in another order than the expected one, so a list left unsorted
 * fails.
 */
import { expect, it } from 'vitest';
import type { ProductData } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { buildAccountListRequests } from '../product-data/accountListRequests';
import { buildHoldingLists } from './holdingLists';

/**
 * One amount serves for every figure, since the tests look only at order, names and requests.
 */
const money = { amount: 1, currencyCode: 'USD' };
const investment = (productCategory: string, displayAccountName = '') => ({
  productCategory,
  displayAccountName,
  investmentValue: money,
  marketValue: money,
  unrealizedPLValue: money,
  productColor: '',
});
const group = (productGroup: ProductGroup) => ({ productGroup, totalDisplayBalance: money });

/**
 * The key `2-01` joins `cifId` 2 and `portfolioNo` `01`. Both have to be found in `selectedCif`
 * before a request is built.
 */
const productData: Partial<ProductData> = {
  selectedPortfolioKey: '2-01',
  selectedCif: [{ cifId: 2, investmentCenter: 'SN', portfolioVOList: [{ portfolioNo: '01' }] }],
  totalAssetsBalance: { ...money, includeGroup: [ProductGroup.INVEST, ProductGroup.CASH] },
  totalLiabilitiesBalance: { ...money, includeGroup: [ProductGroup.LOAN] },
  productGroupList: [
    {
      ...group(ProductGroup.INVEST),
      portfolios: [
        {
          totalPortfolioValueWithOutCash: money,
          productList: ['GOLD', 'EQUITIES', 'BOND', 'SHORT_TERM_INVESTMENT'].map((category) =>
            investment(category, category === 'GOLD' ? 'Gold bars' : ''),
          ),
        },
      ],
    },
    group(ProductGroup.LOAN),
    group(ProductGroup.CASH),
  ],
};

it('lists cash before investments, and the investments in their order under the names of the language', () => {
  // This translator gives back its key, so the names expected below are text keys. `GOLD` has no
  // text of its own and keeps the name it came with.
  const { assets, liabilities } = buildHoldingLists(productData, ((key: string) => key) as never);
  expect(assets.map(({ productGroup }) => productGroup)).toEqual(['CASH', 'INVEST']);
  expect(liabilities.map(({ productGroup }) => productGroup)).toEqual(['LOAN']);
  expect(assets[1]?.portfolios?.[0]?.productList.map((product) => product.displayAccountName)).toEqual([
    'pages.investDetail.shortTermInvestments',
    'pages.investDetail.bonds',
    'pages.investDetail.equities',
    'Gold bars',
  ]);
});

it('asks for the accounts of each group but the investments, and of no portfolio that the CIF lacks', () => {
  const request = { cifId: 2, portfolioNo: '01', investmentCenter: 'SN' };
  expect(buildAccountListRequests(productData)).toEqual([
    { ...request, classification: 'LOAN' },
    { ...request, classification: 'CASH' },
  ]);
  // Portfolio numbers are compared as text: `1` is not `01`, so nothing is asked for.
  expect(buildAccountListRequests({ ...productData, selectedPortfolioKey: '2-1' })).toEqual([]);
  expect(buildAccountListRequests({})).toEqual([]);
});
