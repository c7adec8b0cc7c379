/*
 * Draws a round speech bubble with two lines of text and its tail ending at (2, 14).
 */
import { createIcon } from './createIcon';

export const ChatCircleText = /*#__PURE__*/ createIcon({
  name: 'ChatCircleText',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.2 13.3a6 6 0 1 0-2.5-2.5L2 14Z" {...line} />
      <path d="M5.75 7h4.5" {...line} />
      <path d="M5.75 9h4.5" {...line} />
    </>
  ),
});
