import { useEnvContext } from '@/services/environment/useEnvContext';
import type { MockConfig } from '@/services/mock/records';

/** What the mock environment answers in the current business unit and market; no other environment fetches it. */
export function useMockConfig() {
  const { getBusinessUnit, getMarket } = useEnvContext();
  return {
    getMockConfig: async (): Promise<MockConfig> =>
      (await import('./mocks')).chooseAnswers(getBusinessUnit(), getMarket()),
  };
}
