/*
 * Checks how a link's query, the bank's answer and the session's tokens become the address, the
 * script and the web view settings of a launch. The cases built here pass through readSsoRequest
 * first, so the reading of the link is tested along with the building.
 */
import { describe, expect, it } from 'vitest';
import { buildLaunchRequest, getQueryParam } from './buildLaunchRequest';
import { readSsoRequest } from './readLink';
import type { SsoTokenData } from './records';

const SESSION = { accessToken: 'session-a', refreshToken: 'session-r' };
const FLAG = 'window.isNewOrvaneWrapper=true;';

/** Writes placeholders as the bank does. */
const toUrl = (text: string) => text.replaceAll('{', '${');

const build = (query: string, data: SsoTokenData, session = SESSION) =>
  buildLaunchRequest(readSsoRequest(new URLSearchParams(query)), data, session);

describe('the address', () => {
  // With a hash, the parameter joins the query inside it: the ?x=1 before it doesn't count, so
  // #/page gets ?y=2 and #/page?z=1 gets &y=2.
  it.each([
    ['https://t/#/page', 'https://t/#/page?y=2'],
    ['https://t/?x=1#/page', 'https://t/?x=1#/page?y=2'],
    ['https://t/?x=1#/page?z=1', 'https://t/?x=1#/page?z=1&y=2'],
    ['https://t/?x=1', 'https://t/?x=1&y=2'],
  ])('%s takes a parameter as %s', (ssoUrl, url) => {
    expect(build('urlparam_y=2', { ssoUrl }).url).toBe(url);
  });

  // The value decodes to '${id} &' and has to be encoded again, or the answer's id would be filled
  // in.
  it('takes parameters encoded, so that they are no placeholders', () => {
    const { url } = build('urlparam_a=%24%7Bid%7D%20%26', { ssoUrl: 'https://t/', id: 'secret' });
    expect(url).toBe('https://t/?a=%24%7Bid%7D+%26');
  });

  // {toString} must stay, as the answer has no such field of its own; the second {id} shows that a
  // repeated placeholder is filled again.
  const ssoUrl = '{KVT-Transfer-Token}|{KVT-Access-Token}|{KVT-Refresh-Token}|{id}|{toString}|{id}';
  // Access and refresh token come as a pair: with only one in the answer both are the session's,
  // unless a transfer token is there. A plain string replacement would expand $& and $' instead of
  // keeping them.
  it.each([
    ['the session', {}, '{KVT-Transfer-Token}|session-a|session-r|{id}|{toString}|{id}'],
    [
      'the answer',
      { 'KVT-Access-Token': "$&$'", 'KVT-Refresh-Token': 'r', id: 7 },
      "{KVT-Transfer-Token}|$&$'|r|7|{toString}|7",
    ],
    [
      'the session when the answer has only one',
      { 'KVT-Access-Token': 'a', id: '' },
      '{KVT-Transfer-Token}|session-a|session-r|{id}|{toString}|{id}',
    ],
    [
      'the transfer token before all',
      { 'KVT-Transfer-Token': 't', 'KVT-Access-Token': 'a' },
      't|a|{KVT-Refresh-Token}|{id}|{toString}|{id}',
    ],
  ])('takes its tokens from %s', (_, data, url) => {
    expect(build('', { ssoUrl: toUrl(ssoUrl), ...data }).url).toBe(toUrl(url));
  });
});

describe('the script', () => {
  // Only the lower-case text true turns the rating on. A transfer token is stored without the
  // other two, escaped so that it stays one string.
  it.each<[string, object, string]>([
    ['nothing else', { ssoUrl: 'https://t/?appRating=TRUE' }, ''],
    ['the rating', { ssoUrl: 'https://t/#/page?a=1&appRating=true' }, 'window.isEnableAppRating=true;'],
    [
      'a token that tries to end its text',
      { 'KVT-Transfer-Token': "a'\\\n\u2028", useTokenInSessionStorage: true },
      "window.sessionStorage.setItem('transferToken','a\\'\\\\\\n\\u2028');",
    ],
    [
      'both tokens',
      { useTokenInSessionStorage: true },
      "window.sessionStorage.setItem('accessToken','session-a');window.sessionStorage.setItem('refreshToken','session-r');",
    ],
  ])('tells the page of %s', (_, data, script) => {
    expect(build('', { ssoUrl: 'https://t/', ...data }).injection).toBe(FLAG + script);
  });
});

// Settings that only the link has are kept, and their values stay text.
it('lets the answer have its way over the link with the web view', () => {
  const data = { ssoUrl: 'https://t/', plugin_headerTitle: 'Answer' };
  const { pluginParams } = build('plugin_headerTitle=Link&plugin_floatCloseButton=true', data);
  expect(pluginParams).toEqual({ headerTitle: 'Answer', floatCloseButton: 'true' });
});

// A lone % makes decodeURIComponent throw, so it comes back raw, and it must not keep b from being
// decoded.
it('reads a parameter that is badly encoded as it stands', () => {
  expect(getQueryParam('https://t/?a=%&b=%20', 'a')).toBe('%');
  expect(getQueryParam('https://t/?a=%&b=%20', 'b')).toBe(' ');
  expect(getQueryParam('https://t/?a=%&b=%20', 'c')).toBeNull();
});
