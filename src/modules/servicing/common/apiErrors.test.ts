/*
 * Checks that the back end's code is found wherever a failed call may carry its envelope, and that
 * anything else gives an empty string.
 */
import { expect, it } from 'vitest';
import { getApiErrorCode } from './apiErrors';

const envelope = { responseHeader: { status: 0, errorCode: 'E1' } };

// The errors' own codes, such as ERR_NETWORK, must not be taken for the back end's.
it.each([
  ['a refusal', { data: envelope }, 'E1'],
  [
    'an HTTP error with an answer',
    Object.assign(new Error('Request failed'), { code: 'ERR_BAD_REQUEST', response: { data: envelope } }),
    'E1',
  ],
  ['a refusal in tester mode', { data: { data: envelope, isSuccess: false } }, 'E1'],
  ['a lost connection', Object.assign(new Error('Network Error'), { code: 'ERR_NETWORK' }), ''],
  ['a text', 'E1', ''],
  ['nothing', null, ''],
])('reads the code of %s', (_, error, code) => {
  expect(getApiErrorCode(error)).toBe(code);
});
