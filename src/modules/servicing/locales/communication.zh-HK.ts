import type { communicationEn } from './communication.en';

export const communicationHkZh: typeof communicationEn = {};
