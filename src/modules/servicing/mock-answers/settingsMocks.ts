import type { MockConfig } from '@/services/mock/records';
import { accept } from './envelopes';

/** What the private-bank back end answers, by the JSON text of the request. */
export const settingsMocks = {
  '/security/changePassword': () => accept({ code: '0', message: 'SUCCESS', type: 'SUCCESS' }),
};

/** What the experience back end answers. */
export const settingsRestMocks: MockConfig = {};
