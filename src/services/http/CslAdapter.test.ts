/*
 * Checks the CSL adapter on its own, without any network: the headers it builds from a context,
 * and the failure it throws for an answer with an error body.
 */
import type { AxiosResponse } from 'axios';
import { expect, it } from 'vitest';
import { type CslHeaderContext, cslAdapter } from './CslAdapter';

it.each<[CslHeaderContext, Record<string, string>]>([
  [
    { locale: 'zh-HK', country: 'hk' },
    { Language: 'zh_HK', Locale: 'zh-HK', country: 'HK' },
  ],
  [
    { locale: 'en', country: 'ae', accessToken: '' },
    { Language: 'en', Locale: 'en' },
  ],
  [
    { locale: 'vi', accessToken: 't', tenantId: '1' },
    { Language: 'vi', Locale: 'vi', Authorization: 'Bearer t', 'X-Tenant': '1' },
  ],
])('builds the headers for %o', (context, headers) => {
  expect(cslAdapter.buildHeaders(context)).toEqual(headers);
});

// An empty errors list still counts as a refusal, but leaves no cslError. Of several errors the
// first is taken.
it.each([
  [
    { error: 'E', errorTitle: 'T', errorDescription: 'D' },
    { code: 'E', title: 'T', detail: 'D' },
  ],
  [{ errors: [{ code: '1' }, { code: '2' }] }, { code: '1' }],
  [{ errors: [] }, undefined],
])('refuses the answer %o', (data, cslError) => {
  const response = { status: 200, data } as AxiosResponse;
  let failure: unknown;
  // Catching by hand keeps the thrown object for several checks; if nothing is thrown, failure
  // stays undefined and the first check fails.
  try {
    cslAdapter.validateResponse(response);
  } catch (thrown) {
    failure = thrown;
  }
  expect(failure).toMatchObject({ message: 'csl response error', code: '200', response });
  expect(failure).toHaveProperty('response', response);
  expect((failure as { cslError?: unknown }).cslError).toEqual(cslError);
});
