import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { biometricMocks } from './biometrics/mocks';
import { changeCredentialMocks } from './change-credential/mocks';
import { communicationMocks } from './communication/mocks';
import { helpMocks } from './help/mocks';
import { multiFactorMocks } from './multi-factor/mocks';
import { notificationMocks } from './notifications/mocks';
import { singleSignOnMocks } from './single-sign-on/mocks';
import { systemInfoMocks } from './system-info/mocks';
import { systemPreferenceMocks } from './system-preferences/mocks';
import { zvKeyMocks } from './zv-key/mocks';

const FLOWS = [
  systemInfoMocks,
  systemPreferenceMocks,
  singleSignOnMocks,
  multiFactorMocks,
  communicationMocks,
  changeCredentialMocks,
  helpMocks,
  biometricMocks,
  notificationMocks,
  zvKeyMocks,
];

const gather = (market: Market): MockConfig => Object.assign({}, ...FLOWS.map((flow) => flow[market]));

const tables: Partial<Record<Market, MockConfig>> = {
  [Market.AE]: gather(Market.AE),
  [Market.CN]: gather(Market.CN),
  [Market.TW]: gather(Market.TW),
  [Market.VN]: gather(Market.VN),
  [Market.FK]: gather(Market.FK),
};
const india = gather(Market.IN);

/** What the mock environment answers to the shared flows in a market; markets without answers of their own get India's. */
export const getSharedModuleMockConfig = (market: Market): MockConfig => tables[market] ?? india;
