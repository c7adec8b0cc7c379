import { useEffectEvent, useLayoutEffect } from 'react';
import type { ModuleName } from '@/services/configuration/moduleName';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import {
  hasMockServer,
  holdMockRequests,
  setupMockServer,
  shutdownMockServer,
} from '@/services/mock/mockServer';
import type { MockConfig } from '@/services/mock/records';

/** A module's table, or a function that loads it, so that other environments never download it. */
export type MockTable = MockConfig | (() => Promise<MockConfig>);

/** Answers the module's calls from its table while the page is in the mock environment. */
export function useMockTable(module: ModuleName, table: MockTable): void {
  const isMock = useConfigStore(({ currentEnv }) => currentEnv === Envs.MOCK);

  const register = useEffectEvent(() => {
    console.log('Setup Mocks for Mock Environment');
    if (typeof table === 'function') {
      holdMockRequests(table().then((loaded) => setupMockServer(module, loaded)));
    } else {
      setupMockServer(module, table);
    }
  });

  useLayoutEffect(() => {
    if (isMock) {
      register();
    } else if (hasMockServer()) {
      console.log('Shutdown Mocks for Non-Mock Environment');
      shutdownMockServer();
      console.log('Mock Server Shutdown ✖️');
    }
  }, [isMock]);
}
