import { holdingsTexts } from '@/modules/holdings/locales/holdingsTexts';
import { clearHoldingsCache } from '@/modules/holdings/model/clearHoldingsCache';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { type RenderOptions, renderHookInModule, type TestedModule } from './renderInModule';

export const holdings: TestedModule = {
  name: ModuleName.HOLDINGS,
  texts: holdingsTexts,
  clearCache: clearHoldingsCache,
  stores: [useDxaLoginStore],
};

interface HoldingsOptions extends Pick<RenderOptions, 'expBaseUrl' | 'env'> {
  isManager?: boolean;
}

/** A hook of the holdings for a client, or manager, who has just logged in. */
export function renderHoldingsHook<Result>(
  hook: () => Result,
  { isManager = false, expBaseUrl = '', env }: HoldingsOptions = {},
) {
  const prepare = () => useDxaLoginStore.setState({ isRMUser: isManager });
  return renderHookInModule(holdings, hook, { expBaseUrl, env, prepare }).result;
}
