/*
 * Checks where splitHtml cuts, with a ruler that counts characters instead of laying out text.
 */
import { expect, it } from 'vitest';
import { readWords } from '@/design-system/text/SafeHtml';
import { splitHtml } from './splitHtml';

/** Ten characters a line. */
const ruler = {
  lineHeight: 20,
  // An empty line still takes one. "Alpha beta" has 10 characters and measures 20, while "Alpha
  // beta gamma" has 16 and measures 40.
  measure: (html: string) =>
    html
      .split('<br>')
      .reduce((sum, line) => sum + Math.max(Math.ceil(readWords(line).length / 10), 1) * 20, 0),
};

it.each([
  ['fits above', 2, 'fits above', ''],
  ['<b>all</b> of it', 1, '', '<b>all</b> of it'],
  [
    '<p>Alpha <b title="&quot;">beta gamma</b> delta</p>',
    2,
    '<p>Alpha <b title="&quot;">beta</b></p>',
    '<p><b title="&quot;">gamma</b> delta</p>',
  ],
  ['<b>One</b> two three', 2, '<b>One</b> two', 'three'],
  ['一二三四五六七八九十百千', 2, '一二三四五六七八九十', '百千'],
  ['<img src="a">one<br>two<br>three<br>four', 3, 'one<br/>two<br/>', 'three<br/>four'],
  ['a &lt;b&gt; is 1 &lt; 2', 2, 'a &lt;b&gt; is 1', '&lt; 2'],
])('splits %s for %d rows', (source, rows, html, remainingHtml) => {
  expect(splitHtml(source, rows, ruler)).toEqual({ html, remainingHtml });
});
