import { activitiesMockConfig } from '@/modules/activities/mocks';
import { holdingsMockConfig } from '@/modules/holdings/mocks';
import { investMockConfig } from '@/modules/invest/mocks';
import { dxaLoginMockConfig } from '@/modules/login/mocks';
import { servicingMockConfig } from '@/modules/servicing/mocks';
import { getSharedModuleMockConfig } from '@/modules/shared/mocks';
import { Envs, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import type { MockConfig } from '@/services/mock/records';

// Addresses of other systems stay as they are.
useConfigStore.getState().setEnv(Envs.PROD);

/** What the back end of the demonstration client answers, by operation path. */
export const backEndAnswers: MockConfig = {
  ...getSharedModuleMockConfig(Market.AE),
  ...dxaLoginMockConfig,
  ...holdingsMockConfig,
  ...activitiesMockConfig,
  ...investMockConfig,
  ...servicingMockConfig,
};
