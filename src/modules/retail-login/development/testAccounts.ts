import type { BusinessUnit, Market } from '@/services/environment/environment';
import type { TestAccount, TestAccounts } from '../loginBuild';

/** The accounts of a unit and market; none when the setting cannot be read. */
export function listTestAccounts(
  setting: TestAccounts | undefined,
  unit: BusinessUnit,
  market: Market,
): readonly TestAccount[] {
  try {
    const accounts: Exclude<TestAccounts, string> | undefined =
      typeof setting === 'string' ? JSON.parse(setting) : setting;
    return (
      accounts?.[unit]?.filter((account) => !account.market || account.market.toLowerCase() === market) ?? []
    );
  } catch {
    return [];
  }
}
