import type { AccountDetail } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';

type Line = 'accountTitle' | 'descLine1' | 'descLine2';

/** Where the back end puts the name and the reference of an account that is not cash. */
const LINES: Readonly<Partial<Record<string, { title: Line; reference: Line }>>> = {
  [ProductGroup.LOAN]: { title: 'descLine1', reference: 'descLine2' },
  [ProductGroup.MORTGAGES]: { title: 'accountTitle', reference: 'descLine2' },
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: { title: 'accountTitle', reference: 'descLine1' },
};

/** What an account is called, and what tells it from the others; of a cash account's number only the end. */
export function describeAccount(account: AccountDetail): { title: string; reference: string } {
  const lines = LINES[account.productCategory];
  if (lines) {
    return {
      title: account[lines.title] || account.accountTitle || '',
      reference: account[lines.reference] ?? '',
    };
  }
  const { accountTitle = '', descLine1 } = account;
  return { title: accountTitle, reference: descLine1 ? `*${descLine1.slice(-4)}` : '' };
}
