/*
 * Checks the line count and the cut against a measure that needs no layout: four characters fill a
 * line of 20 px, so five lines hold 20 characters.
 */
import { expect, it } from 'vitest';
import { readWords } from '@/design-system/text/SafeHtml';
import { clampDescription } from './clampDescription';

/** Four characters a line. */
const measure = (html: string) => Math.ceil([...readWords(html)].length / 4) * 20;

// A cut text keeps 17 characters, as the three dots take the rest of the 20. An entity such as
// &amp; counts as one character, and so does a letter outside the basic plane, which must not be
// split.
it.each([
  ['short', 3, 'short'],
  ['<b>four lines in</b>', 4, '<b>four lines in</b>'],
  ['exactly five lines!!', 5, 'exactly five lines!!'],
  ['cut inside <b class="a">the bold</b> words<img>', 5, 'cut inside <b class="a">the bo...</b>'],
  ['bonds and shares&amp;&lt;more', 5, 'bonds and shares&amp;...'],
  ['sixteen letters 𠮷𠮷𠮷𠮷𠮷', 5, 'sixteen letters 𠮷...'],
])('gives "%s" %d lines', (description, lineCount, html) => {
  expect(clampDescription(description, { lineHeight: 20, measure })).toEqual({ lineCount, html });
});

it('cuts nothing without a line height', () => {
  const html = 'far too long for five lines of four';
  expect(clampDescription(html, { lineHeight: Number.NaN, measure })).toEqual({ lineCount: 3, html });
});
