/*
 * Runs the rewriting of font sizes in markup at screen widths below and at the design's 402 px.
 * For 18 px the sum is 18 / 402 = 4.48 % of the width.
 */
import { expect, it, vi } from 'vitest';
import { getResponsiveHtml } from './getResponsiveHtml';

it.each([
  [390, 'font-size:18px', 'font-size: 4.48vw'],
  [390, 'font-size : 20.1px; font-size: 2px', 'font-size: 5vw; font-size: 0.5vw'],
  [390, 'FONT-SIZE: 1px', 'font-size: 1px'],
  [390, 'font-size: .5px; font-size: 2em; width: 9px', 'font-size: .5px; font-size: 2em; width: 9px'],
  [402, 'font-size:18px', 'font-size:18px'],
])('on a screen of %d px writes "%s" as "%s"', (width, html, expected) => {
  vi.stubGlobal('innerWidth', width);
  expect(getResponsiveHtml(html)).toBe(expected);
});
