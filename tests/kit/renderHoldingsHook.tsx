import { holdingsTexts } from '@/modules/holdings/locales/holdingsTexts';
import { clearHoldingsCache } from '@/modules/holdings/model/clearHoldingsCache';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { renderHookInModule, type TestedModule } from './renderInModule';

export const holdings: TestedModule = {
  name: ModuleName.HOLDINGS,
  texts: holdingsTexts,
  clearCache: clearHoldingsCache,
  stores: [useDxaLoginStore],
};

/** A hook of the holdings for a client, or manager, who has just logged in. */
export function renderHoldingsHook<Result>(hook: () => Result, { isManager = false, expBaseUrl = '' } = {}) {
  const prepare = () => useDxaLoginStore.setState({ isRMUser: isManager });
  return renderHookInModule(holdings, hook, { expBaseUrl, prepare }).result;
}
