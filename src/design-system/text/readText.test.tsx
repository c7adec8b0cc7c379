import { expect, it } from 'vitest';
import { readText } from './readText';

it.each([
  ['a text', ' Pay  now ', 'Pay now'],
  ['a number', 0, '0'],
  ['parts of a sentence', ['Pay ', <b key="b">now</b>, '!'], 'Pay now!'],
  [
    'blocks, one after the other',
    <div key="d">
      <p>Total</p>
      <p>5</p>
    </div>,
    'Total 5',
  ],
  ['a picture by its description', <img key="i" src="x.png" alt="Card" />, 'Card'],
  [
    'nothing of what is hidden',
    [
      <i key="i" aria-hidden="true">
        x
      </i>,
      'Close',
      null,
      false,
    ],
    'Close',
  ],
])('reads %s', (_, node, text) => {
  expect(readText(node)).toBe(text);
});
