/*
 * Pins down the pure rules behind the article lists: date labels, order, modal buttons and the
 * number of tags that fit.
 */
import { expect, it } from 'vitest';
import type { Article } from '../api';
import { buildWebviewModalButtons, getFormattedData, sortNewestFirst } from './articleRules';
import { fitTags } from './fitTags';

// The times are built in local time near both ends of the day, so reading them as UTC would give
// another day for one of them in most zones.
it.each([
  [new Date(2026, 2, 5, 0, 10).getTime() / 1000, '5 Mar 2026'],
  [String(new Date(2026, 2, 5, 23, 50).getTime() / 1000), '5 Mar 2026'],
  [0, ''],
  ['soon', ''],
  [undefined, ''],
])('dates %s as "%s" where the device is', (published, label) => {
  expect(getFormattedData(published)).toBe(label);
});

// Sorted upwards the order is a, c, e, b, d, as an undated article counts as the largest number;
// reversing it also swaps the equal a and c.
it('puts the undated first, then the newest, and equals in reverse', () => {
  const articles = Object.entries({ a: 5, b: '20', c: 5, d: undefined, e: 9 }).map(
    ([article, published]): Article => ({ article, title: '', published }),
  );
  expect(sortNewestFirst(articles).map(({ article }) => article)).toEqual(['d', 'b', 'e', 'c', 'a']);
});

it.each([
  [undefined, []],
  [{ 'primary-cta-label': 'Go', 'primary-cta-url': '' }, []],
  [
    {
      'primary-cta-label': 'Go',
      'primary-cta-url': '/a',
      'secondary-cta-label': 'Or',
      'secondary-cta-url': '/b',
    },
    [
      { style: 'secondary', label: 'Or', result: '/b' },
      { style: 'primary', label: 'Go', result: '/a' },
    ],
  ],
])('gives the modal a button for each address of %j', (cta, buttons) => {
  expect(buildWebviewModalButtons({ title: '', cta })).toEqual(buttons);
});

// In the second case two tags of 50 fill the first line; on the second, 50 + 45 + 20 for the
// marker exceeds 100, so three stay.
it.each([
  ['all that fit', [50, 50, 50, 50], 4],
  ['room for the marker on the last line', [50, 50, 50, 45, 10], 3],
  ['no third line', [60, 60, 60], 2],
  ['only the marker for a wide tag before others', [140, 10], 0],
  ['a wide tag by itself', [140], 1],
])('leaves in two lines %s', (_, widths, count) => {
  expect(fitTags(widths, { width: 100, lines: 2, markerWidth: 20 })).toBe(count);
});
