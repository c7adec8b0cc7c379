/*
 * Builds a client of any size by repeating the demonstration CIFs in turn, then gives the first
 * portfolio of the first CIF a numbered list of accounts of the requested length. The changed
 * objects are copies, so the demonstration data stays as it is.
 */
import { ACCOUNT_GROUPS, type AccountGroup } from '../model/ProductGroup';
import { type DemoAccount, type DemoCif, demoClient } from './demoClient';

/** A client with much to draw: CIFs like those of the demonstration client, and all the accounts in the first one. */
export function createLargeClient(cifCount: number, accountCount = 2 * cifCount): DemoCif[] {
  // False sorts as 0 before 1, so the primary CIF comes first and its portfolio supplies the
  // accounts.
  const models = demoClient.toSorted((one, other) => Number(!one.isPrimary) - Number(!other.isPrimary));
  const client = Array.from({ length: cifCount }, (_, index): DemoCif => {
    const { centre, portfolios } = models[index % models.length] ?? { centre: 'HK', portfolios: [] };
    return { centre, number: String(600_001 + index), portfolios, isPrimary: index === 0 };
  });

  const [first] = client;
  const [portfolio, ...others] = first?.portfolios ?? [];
  if (!first || !portfolio) return client;
  const accounts: Partial<Record<AccountGroup, DemoAccount[]>> = {};
  for (let index = 0; index < accountCount; index += 1) {
    const group = ACCOUNT_GROUPS[index % ACCOUNT_GROUPS.length] ?? 'CASH';
    const models = portfolio.accounts[group] ?? [];
    // For a group without models the index is NaN, which finds nothing and leads to the stock
    // account.
    const [title, ...figures] = models[index % models.length] ?? ['ACCOUNT', 'USD', 1_000];
    accounts[group] = [...(accounts[group] ?? []), [`${title} ${index + 1}`, ...figures]];
  }
  return [{ ...first, portfolios: [{ ...portfolio, accounts }, ...others] }, ...client.slice(1)];
}
