import type { SsoWebViewPluginParams } from '@/services/bridge/records';

/** Where the phone app opens a page of another system. Outside of it there are only browser windows. */
export const WebviewType = {
  /** The phone's own browser. */
  SYSTEM: 'system',
  COMMONSSO: 'commonSso',
} as const;
export type WebviewType = (typeof WebviewType)[keyof typeof WebviewType];

export const ErrorCode = {
  /** The other system is under maintenance. */
  MAINTENANCE: 'ERR_CPP_DOWN_MAINTENANCE',
} as const;

type TextByName = Record<string, string>;

/** A page of another of the bank's systems, and what it needs to know. */
export interface SsoRequest {
  targetSystem: string;
  targetFunction: string;
  /** A `WebviewType`; anything but "system" means the single-sign-on web view. */
  targetWebview: string;
  additionalParamsToServer: TextByName;
  additionalParamsToSsoUrl: TextByName;
  additionalParamsToPlugin: TextByName;
}

/** The token service's answer. Its further fields fill the placeholders of the address, or begin with "plugin_". */
export interface SsoTokenData {
  /** May hold placeholders: "${name}". */
  ssoUrl?: string;
  'KVT-Transfer-Token'?: string;
  'KVT-Access-Token'?: string;
  'KVT-Refresh-Token'?: string;
  useTokenInSessionStorage?: boolean;
  [field: string]: unknown;
}

export interface SsoLaunchRequest {
  url: string;
  /** Runs in the opened page, in the single-sign-on web view only. */
  injection: string;
  pluginParams: SsoWebViewPluginParams;
  targetWebview: string;
}
