/*
 * Checks that nothing confidential reaches the log text. A real axios error is made without a
 * network, with the word SECRET in its address, body, headers and answer. It is then described
 * alone and written inside nested data, and the text must keep the useful facts but not that word.
 */
import axios, { AxiosError } from 'axios';
import { expect, it } from 'vitest';
import { describeFailure } from './describeFailure';
import { safeStringify } from './safeStringify';

/** A failed call as the HTTP client reports it, with a secret in every place that may hold one. */
async function failedCall(): Promise<AxiosError> {
  const failure = await axios
    .post(
      'https://api.bank.example/ae/login/12345(HK)?token=SECRET',
      { password: 'SECRET' },
      {
        headers: { Authorization: 'Bearer SECRET' },
        // Replaces the network, yet axios still builds the full `config`, so the error carries
        // what a real one would.
        adapter: async (config) => {
          const response = {
            status: 401,
            statusText: '',
            data: 'SECRET',
            headers: { nonce: 'SECRET' },
            config,
          };
          throw new AxiosError('Refused', 'ERR_BAD_REQUEST', config, {}, response);
        },
      },
    )
    .catch((error: unknown) => error);
  // A call that succeeds would come through as a plain response; this stops there and also narrows
  // the type.
  if (!(failure instanceof AxiosError)) throw new Error('The call did not fail.');
  return failure;
}

/**
 * Host and query are cut off, and `12345`, a run of at least four digits, becomes `…`.
 */
const described = { message: 'Refused', code: 'ERR_BAD_REQUEST', status: 401, path: '/ae/login/…(HK)' };

it('reduces failed calls, answers and requests to what may be logged, at any depth', async () => {
  const failure = await failedCall();
  expect(describeFailure(failure)).toEqual(described);

  const request = new Request('https://api.bank.example/a?token=SECRET', { headers: { nonce: 'SECRET' } });
  // The spread copy is no `Error` any more; it is recognised by the headers and address in its
  // `config`.
  const text = safeStringify({
    step: 'login',
    tries: [{ failure }, { copy: { ...failure } }, failure.response, failure.config, request],
  });
  expect(text).not.toContain('SECRET');
  expect(JSON.parse(text ?? '')).toMatchObject({
    step: 'login',
    tries: [
      { failure: described },
      { copy: { status: 401 } },
      { status: 401, path: '/ae/login/…(HK)' },
      {},
      { path: '/a' },
    ],
  });
});

it.each([
  [new TypeError('Failed to fetch'), { message: 'Failed to fetch' }],
  [
    { code: 'E01', title: 'Locked', data: { account: '1' } },
    { message: 'No message', code: 'E01' },
  ],
  ['cancelled', { message: 'cancelled' }],
  [undefined, { message: 'No message' }],
])('describes %o', (failure, expected) => {
  expect(describeFailure(failure)).toEqual(expected);
});

it('writes plain data as JSON, nothing for nothing, and an empty text for what can not be written', () => {
  const cyclic: Record<string, unknown> = {};
  cyclic.self = cyclic;
  // `JSON.stringify` has already turned the date into text when the replacer sees it, and that
  // text is kept.
  const day = new Date(0);
  expect([{ code: 500 }, 'text', { day }, undefined, cyclic, 1n].map(safeStringify)).toEqual([
    '{"code":500}',
    '"text"',
    '{"day":"1970-01-01T00:00:00.000Z"}',
    undefined,
    '',
    '',
  ]);
});
