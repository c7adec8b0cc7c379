import type { communicationEn } from './communication.en';

export const communicationCnZh: typeof communicationEn = {};
