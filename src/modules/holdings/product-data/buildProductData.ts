/*
 * Turns the CIF view answer into the holdings that the store keeps for a single portfolio. The
 * portfolio is looked up first; its investment classes then become products, whose sum heads the
 * list of groups, and the account groups follow. Amounts are labelled with the portfolio's base
 * currency and not converted. Callers store the result themselves: the one effect outside is the
 * call of `onSelected`.
 */
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import type { Amount, CifRecord, CifViewResponse, PortfolioRecord } from '../api';
import { investmentClassTable } from '../model/investmentClassTable';
import type { InvestmentProduct, Money, ProductData, ProductGroupItem } from '../model/ProductData';
import { ACCOUNT_GROUPS, ProductGroup } from '../model/ProductGroup';

const toNumber = (amount: Amount | null | undefined) => Number(amount ?? 0);

/**
 * The holdings of one portfolio, for the store; without any field when the answer doesn't hold it.
 * `onSelected` is given the key of a portfolio that was found: the log-in store's `setSelectedPortfolioId`.
 */
export function buildProductData(
  responseBody: CifViewResponse,
  /** The first one is the CIF whose portfolio is meant. */
  selectedCif: readonly CifRecord[],
  selectedPortfolioKey: string,
  onSelected?: (selectedPortfolioKey: string) => void,
): Partial<ProductData> {
  const { portfolioNo } = splitPortfolioKey(selectedPortfolioKey);
  // The CIF comes from `selectedCif`, so of a key such as '2-1' only the '1' is used here. The
  // record's number is made text because the key's parts are text.
  const portfolio = responseBody.cifsVOList
    ?.find(({ cifId }) => cifId === selectedCif[0]?.cifId)
    ?.portfolioVOList?.find((record) => String(record.portfolioNo) === portfolioNo);
  if (!portfolio) return {};

  onSelected?.(selectedPortfolioKey);
  const { groupValues = {}, baseCurrency: currencyCode = '', performance } = portfolio;
  return {
    selectedCif,
    selectedPortfolioKey,
    productGroupList: buildGroups(portfolio),
    portfolioMap: responseBody.portfolioMap ?? {},
    totalAssetsBalance: {
      amount: toNumber(groupValues.ASSETS),
      currencyCode,
      includeGroup: [ProductGroup.INVEST, ProductGroup.CASH],
    },
    totalLiabilitiesBalance: {
      amount: toNumber(groupValues.LIABILITIES),
      currencyCode,
      includeGroup: [ProductGroup.LOAN, ProductGroup.MORTGAGES, ProductGroup.LETTER_OF_CREDIT_GUARANTEES],
    },
    responseBody,
    performance,
    netPosition: responseBody.netPosition?.[selectedPortfolioKey],
  };
}

/** The investments first, then the account groups that the portfolio has. */
function buildGroups(portfolio: PortfolioRecord): ProductGroupItem[] {
  const { groupValues = {}, baseCurrency: currencyCode = '' } = portfolio;
  const productList = buildInvestmentProducts(portfolio);
  // Summed from the products, not read from ASSETS, which covers cash too: classes at 100 and 50
  // give 150.
  const total: Money = {
    amount: productList.reduce((sum, { investmentValue }) => sum + investmentValue.amount, 0),
    currencyCode,
  };
  // The investment group is there even without products, at 0. Account groups go by presence
  // alone, so `LOAN: null` still gives an entry of 0.
  return [
    {
      productGroup: ProductGroup.INVEST,
      totalDisplayBalance: total,
      portfolios: [{ productList, totalPortfolioValueWithOutCash: total }],
    },
    ...ACCOUNT_GROUPS.filter((group) => group in groupValues).map((productGroup) => ({
      productGroup,
      totalDisplayBalance: { amount: toNumber(groupValues[productGroup]), currencyCode },
    })),
  ];
}

function buildInvestmentProducts({
  groupValues = {},
  groupUnrealisedValues = {},
  baseCurrency: currencyCode = '',
}: PortfolioRecord): InvestmentProduct[] {
  // Unlike an account group, a class at null is left out; one at 0 stays.
  return investmentClassTable
    .filter(({ key }) => (groupValues[key] ?? null) !== null)
    .map(({ key, name, color }) => {
      // Both value fields below share this object, so changing one in place would change the
      // other.
      const value = { amount: toNumber(groupValues[key]), currencyCode };
      return {
        productCategory: key,
        displayAccountName: name,
        investmentValue: value,
        marketValue: value,
        unrealizedPLValue: { amount: Number(groupUnrealisedValues[key]), currencyCode },
        productColor: color,
      };
    });
}
