/*
 * Works out the identity, title and account number of an account's card. The category decides
 * which fields are read, and whether the identity comes from the account itself or from the
 * selected portfolio.
 */
import { formatCifCode } from '@/services/private-bank/formatCifCode';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import type { AccountDetail, ProductData } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';

/**
 * The loan is absent on purpose of the lookup: its descLine1 serves as the title, so its card gets
 * no number.
 */
const NUMBER_LINES: Readonly<Partial<Record<string, 'descLine1' | 'descLine2'>>> = {
  [ProductGroup.CASH]: 'descLine1',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'descLine1',
  [ProductGroup.MORTGAGES]: 'descLine2',
};

/** What an account's card says of it; nothing when the selected portfolio is unknown. */
export function getCardLines(account: Partial<AccountDetail>, productData: Partial<ProductData>) {
  const portfolio = getSelectedPortfolio(productData);
  const cif = productData.selectedCif?.[0];
  if (!portfolio || !cif) return undefined;

  const { productCategory = '', cashAcctEmbeddableId: own } = account;
  // Cash accounts carry their own CIF number, portfolio and centre. For the rest the code is
  // looked up in cifMap by CIF id: id 2 with "SN112432", portfolio 1 and centre SN gives "112432-1
  // (SN)".
  const [cifCode, portfolioNo, centre] =
    productCategory === ProductGroup.CASH
      ? [own?.cifNo, own?.portfolioNo, own?.investmentCenterCd]
      : [productData.responseBody?.cifMap?.[cif.cifId]?.value, portfolio.portfolioNo, cif.investmentCenter];
  const numberLine = NUMBER_LINES[productCategory];
  return {
    identity: `${formatCifCode(cifCode ?? '')}-${portfolioNo ?? ''} (${centre ?? ''})`,
    title: productCategory === ProductGroup.LOAN ? account.descLine1 : account.accountTitle,
    accountNumber: numberLine && account[numberLine],
  };
}
