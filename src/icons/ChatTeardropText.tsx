/*
 * Draws a round bubble with one square corner, at (2.5, 13.5), and two lines of text.
 */
import { createIcon } from './createIcon';

export const ChatTeardropText = /*#__PURE__*/ createIcon({
  name: 'ChatTeardropText',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2.5 13.5V7.75a5.75 5.75 0 1 1 5.75 5.75Z" {...line} />
      <path d="M6 6.75h4.5" {...line} />
      <path d="M6 9h4.5" {...line} />
    </>
  ),
});
