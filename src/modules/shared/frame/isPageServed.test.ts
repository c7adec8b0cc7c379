import { expect, it, vi } from 'vitest';
import { isPageServed } from './isPageServed';

it.each([
  ['the application', async () => new Response('<div id="root"></div>'), true],
  ['the page of a hot spot', async () => new Response('<h1>Accept the terms</h1>'), false],
  ['a failing server', async () => new Response('<div id="root"></div>', { status: 503 }), false],
  ['nobody', () => Promise.reject(new TypeError('Failed to fetch')), false],
])('loads a page anew only for the application: %s answers', async (_, answer, expected) => {
  vi.stubGlobal('fetch', answer);
  expect(await isPageServed()).toBe(expected);
  vi.unstubAllGlobals();
});
