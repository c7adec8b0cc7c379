import { useConfigStore } from '@/services/environment/useConfigStore';
import type { MockConfig } from '@/services/mock/records';
import { registerTesterMocks } from '@/services/private-bank/testerMocks';
import { featureModules } from './featureModules';

/** What the mock environment answers, whichever page opens first. A path in two tables is answered by the later row. */
export async function fetchMockAnswers(): Promise<MockConfig> {
  const market = useConfigStore.getState().currentMarket;
  const tables = await Promise.all([
    import('@/modules/shared/mocks').then((file) => file.getSharedModuleMockConfig(market)),
    import('@/modules/login/chat/chatMocks').then((file) => file.chatMocks),
    ...featureModules.map(({ mockAnswers }) => mockAnswers?.(market)),
  ]);
  return Object.assign({}, ...tables);
}

/** In tester mode a path in two tables is answered by the earlier row. */
export function registerTesterAnswers(): void {
  for (const { name, testerAnswers } of featureModules) {
    if (testerAnswers) registerTesterMocks(name, testerAnswers);
  }
}
