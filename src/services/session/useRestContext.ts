import { type RestRequestHeader, useRestRequestHeaderStore } from './useRestRequestHeaderStore';

/** What a session knows of itself, by the names that the application uses. */
export interface RestContext {
  country?: string | undefined;
  channel?: string | undefined;
  subChannel?: string | undefined;
  locale?: string | undefined;
  kopaCookie?: string | undefined;
  kopaNonce?: string | undefined;
  kopaSessionId?: string | undefined;
  accessToken?: string | undefined;
  cslClientVersion?: string | undefined;
  cslTenantId?: string | undefined;
  tmxSessionId?: string | undefined;
  icmId?: string | undefined;
  appVersion?: string | undefined;
  deviceId?: string | undefined;
  deviceModel?: string | undefined;
  OSType?: string | undefined;
  OSVersion?: string | undefined;
}

const SOURCES: readonly (readonly [keyof RestRequestHeader, keyof RestContext])[] = [
  ['country', 'country'],
  ['channel', 'channel'],
  ['subChannel', 'subChannel'],
  ['language', 'locale'],
  ['kopa-cookie', 'kopaCookie'],
  ['kopa-nonce', 'kopaNonce'],
  ['x-auth-token', 'kopaSessionId'],
  ['Authorization', 'accessToken'],
  ['CSL-CLIENT-VERSION', 'cslClientVersion'],
  ['X-Market', 'country'],
  ['X-Tenant', 'cslTenantId'],
  ['TMX-SESSION-ID', 'tmxSessionId'],
  ['icmId', 'icmId'],
  ['appVersion', 'appVersion'],
  ['deviceId', 'deviceId'],
  ['deviceModel', 'deviceModel'],
  ['OSType', 'OSType'],
  ['OSVersion', 'OSVersion'],
];

const SESSION_HEADERS: ReadonlySet<string> = new Set<keyof RestRequestHeader>([
  'kopa-cookie',
  'kopa-nonce',
  'x-auth-token',
  'Authorization',
  'TMX-SESSION-ID',
  'icmId',
]);

function toRequestHeader(context: RestContext): RestRequestHeader {
  const header: RestRequestHeader = {};
  for (const [name, source] of SOURCES) {
    const value = context[source];
    if (value == null) continue;
    if (name !== 'Authorization') header[name] = value;
    else if (value !== '') header[name] = `Bearer ${value}`;
  }
  return header;
}

const {
  getKopaNonce,
  getKopaCookie,
  getKopaSessionId,
  getRestRequestHeader,
  setRestRequestHeader,
  updateRestRequestHeader,
  resetRestRequestHeader,
} = useRestRequestHeaderStore.getState();

const setRestContext = (context: RestContext): void => setRestRequestHeader(toRequestHeader(context));

const updateRestContext = (context: RestContext): void => updateRestRequestHeader(toRequestHeader(context));

/** Forgets what belongs to the session; market, channel, language, app and device facts stay. */
function resetRestDynamicContext(): void {
  const lasting = Object.entries(getRestRequestHeader()).filter(([name]) => !SESSION_HEADERS.has(name));
  setRestRequestHeader(Object.fromEntries(lasting));
}

const operations = {
  getKopaNonce,
  getKopaCookie,
  getKopaSessionId,
  getRestRequestHeader,
  setRestContext,
  updateRestContext,
  resetRestRequestHeader,
  resetRestDynamicContext,
  setContext: setRestContext,
  updateContext: updateRestContext,
  resetContext: resetRestRequestHeader,
  resetDynamicContext: resetRestDynamicContext,
};

export function useRestContext() {
  return operations;
}
