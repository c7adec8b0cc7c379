import type { DxaEnvelope } from '@/modules/login/client/envelope';
import type { MockConfig } from '@/services/mock/records';
import type { HoldingsTesterEndpoint } from './testerAnswers';

const accept = (responseBody: object) => (): DxaEnvelope => ({ responseHeader: { status: 1 }, responseBody });

export const holdingsMocks: Readonly<Record<HoldingsTesterEndpoint, () => DxaEnvelope>> = {
  '/see/cifView': accept({}),
  '/see/cifInstrumentationView': accept({}),
  '/see/loadNetPosition': accept({}),
  '/security/rmloginCifView': accept({}),
};

export const holdingsMockConfig: MockConfig = { ...holdingsMocks };
