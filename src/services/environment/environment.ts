export const Envs = {
  MOCK: 'mock',
  DEV: 'dev',
  SIT: 'sit',
  UAT: 'uat',
  PT: 'pt',
  OAT: 'oat',
  STAGING: 'staging',
  PROD: 'prod',
} as const;
export type Envs = (typeof Envs)[keyof typeof Envs];

export const Market = {
  SG: 'sg',
  HK: 'hk',
  IN: 'in',
  PK: 'pk',
  CN: 'cn',
  AE: 'ae',
  MY: 'my',
  ID: 'id',
  VN: 'vn',
  JE: 'je',
  BN: 'bn',
  NG: 'ng',
  TW: 'tw',
  FK: 'fk',
} as const;
export type Market = (typeof Market)[keyof typeof Market];

/** Retail and small business. */
export const BusinessUnit = { RB: 'rb', SME: 'sme' } as const;
export type BusinessUnit = (typeof BusinessUnit)[keyof typeof BusinessUnit];

export const Locale = {
  EN: 'en',
  ZH_SG: 'zh-SG',
  ZH_HK: 'zh-HK',
  ZH_CN: 'zh-CN',
  ZH_TW: 'zh-TW',
  VI: 'vi',
} as const;
export type Locale = (typeof Locale)[keyof typeof Locale];

/** A page that is served on this port starts in the mock environment. */
export const MOCK_PORT = '8001';

/** What was fixed when the application was built. */
export interface BuildEnvironment {
  businessUnit: BusinessUnit;
  market?: Market | undefined;
  env: Envs;
}

/** Whether a text from outside is one of an enumeration's values; letter case counts. */
export function isMember<T extends string>(members: Readonly<Record<string, T>>, value: unknown): value is T {
  return Object.values<unknown>(members).includes(value);
}

/** Whether a page's host name (as `location.hostname` writes it) is the machine that shows the page. */
export function isLocalMachine(hostname: string): boolean {
  return hostname === 'localhost' || hostname === '[::1]' || /^127(\.\d{1,3}){3}$/.test(hostname);
}
