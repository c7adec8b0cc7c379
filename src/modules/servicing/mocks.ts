import type { MockConfig } from '@/services/mock/records';
import { toMockConfig } from '@/services/private-bank/mockEnvelopes';
import type { TesterMock } from '@/services/private-bank/testerMocks';
import { communicationRestMocks } from './mock-answers/communicationMocks';
import { noticeMocks } from './mock-answers/noticeMocks';
import { settingsMocks, settingsRestMocks } from './mock-answers/settingsMocks';
import type { ServicingTesterEndpoint } from './testerAnswers';

/**
 * The private-bank back end as the demonstration client finds it. His CIFs, the key for passwords and the one-time
 * password are answered by the tables of the holdings and the log-in, for every module alike.
 */
export const servicingMocks: Readonly<Record<ServicingTesterEndpoint, TesterMock>> = {
  ...settingsMocks,
  ...noticeMocks,
};

export const servicingMockConfig: MockConfig = {
  ...toMockConfig(servicingMocks),
  ...settingsRestMocks,
  ...communicationRestMocks,
};
