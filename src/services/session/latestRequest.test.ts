import { renderHook } from '@testing-library/react';
import { StrictMode } from 'react';
import { expect, it } from 'vitest';
import { createLatestRequest, type LatestRequest, useLatestRequest } from './latestRequest';
import { endSession } from './sessionNumber';

it.each<[string, (request: LatestRequest) => unknown, boolean]>([
  ['the next beginning', (request) => request.begin(), false],
  ['a reset', (request) => request.reset(), false],
  ['the end of the session', endSession, false],
  ['a request that joins it', (request) => request.join(), true],
])('after %s a request is wanted or not', (_, interrupt, expected) => {
  const request = createLatestRequest();
  const tests = [request.begin(), request.join()];
  interrupt(request);
  expect(tests.map((isWanted) => isWanted())).toEqual([expected, expected]);
  expect(request.begin()()).toBe(true);
});

it('ends with its page', () => {
  const { result, unmount } = renderHook(useLatestRequest, { wrapper: StrictMode });
  const isWanted = result.current.begin();
  expect(isWanted()).toBe(true);
  unmount();
  expect(isWanted()).toBe(false);
});
