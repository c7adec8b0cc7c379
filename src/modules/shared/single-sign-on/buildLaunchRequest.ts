import type { SsoLaunchRequest, SsoRequest, SsoTokenData } from './records';

export interface SessionTokens {
  accessToken?: string | undefined;
  refreshToken?: string | undefined;
}

/** A token's name in the answer and its placeholders, the key under which the page looks for it, and its value. */
type Token = readonly [name: string, storageKey: string, value: string | undefined];

const PLUGIN_PREFIX = 'plugin_';
const PLACEHOLDER = /\$\{([^}]+)\}/g;

/** Turns the token service's answer into the address to open and what the web view is told. */
export function buildLaunchRequest(
  request: SsoRequest,
  data: SsoTokenData,
  sessionTokens: SessionTokens,
): SsoLaunchRequest {
  const { ssoUrl = '', useTokenInSessionStorage } = data;
  const tokens = chooseTokens(data, sessionTokens);
  const tokenByName = Object.fromEntries(tokens.map(([name, , value]) => [name, value]));
  const withTokens = fillPlaceholders(ssoUrl, tokenByName);

  return {
    url: fillPlaceholders(addParams(withTokens, request.additionalParamsToSsoUrl), data),
    injection: [
      'window.isNewOrvaneWrapper=true;',
      ...(getQueryParam(ssoUrl, 'appRating') === 'true' ? ['window.isEnableAppRating=true;'] : []),
      ...(useTokenInSessionStorage ? tokens.map(toStorageStatement) : []),
    ].join(''),
    pluginParams: { ...request.additionalParamsToPlugin, ...pickPluginParams(data) },
    targetWebview: request.targetWebview,
  };
}

/** Access and refresh token count only as a pair: the answer's, else the session's. */
function chooseTokens(data: SsoTokenData, session: SessionTokens): Token[] {
  if (data['KVT-Transfer-Token']) {
    return [['KVT-Transfer-Token', 'transferToken', data['KVT-Transfer-Token']]];
  }
  const answered = { accessToken: data['KVT-Access-Token'], refreshToken: data['KVT-Refresh-Token'] };
  const { accessToken, refreshToken } = answered.accessToken && answered.refreshToken ? answered : session;
  return [
    ['KVT-Access-Token', 'accessToken', accessToken],
    ['KVT-Refresh-Token', 'refreshToken', refreshToken],
  ];
}

/** A placeholder without a value stays. */
function fillPlaceholders(url: string, values: Readonly<Record<string, unknown>>): string {
  return url.replace(PLACEHOLDER, (placeholder, name: string) =>
    Object.hasOwn(values, name) && values[name] ? String(values[name]) : placeholder,
  );
}

function toStorageStatement([, key, value]: Token): string {
  return value ? `window.sessionStorage.setItem('${key}',${toLiteral(value)});` : '';
}

const ESCAPES: Readonly<Record<string, string>> = {
  '\n': '\\n',
  '\r': '\\r',
  '\u2028': '\\u2028',
  '\u2029': '\\u2029',
};

function toLiteral(text: string): string {
  return `'${text.replace(/[\\'"\n\r\u2028\u2029]/g, (character) => ESCAPES[character] ?? `\\${character}`)}'`;
}

/** The parameters of a page with a fragment belong to the query inside the fragment. */
function addParams(url: string, params: Readonly<Record<string, string>>): string {
  const query = new URLSearchParams(params).toString();
  if (!query) return url;
  const place = url.includes('#') ? url.slice(url.indexOf('#')) : url;
  return `${url}${place.includes('?') ? '&' : '?'}${query}`;
}

function pickPluginParams(data: SsoTokenData): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(data)
      .filter(([name]) => name.startsWith(PLUGIN_PREFIX))
      .map(([name, value]) => [name.slice(PLUGIN_PREFIX.length), value]),
  );
}

/** The first value of that name anywhere in the address, the fragment's own query included. */
export function getQueryParam(url: string, name: string): string | null {
  const value = new RegExp(`[?&]${name}=([^&#]*)`).exec(url)?.[1];
  return value === undefined ? null : decodeText(value);
}

/** A text that can't be percent-decoded means itself. */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
