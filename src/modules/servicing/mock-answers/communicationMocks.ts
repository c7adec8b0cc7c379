import type { MockConfig } from '@/services/mock/records';

/** What the private-bank back end answers, by the JSON text of the request. */
export const communicationMocks = {};

/** What the experience back end answers. */
export const communicationRestMocks: MockConfig = {};
