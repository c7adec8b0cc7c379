/*
 * Draws a rectangular speech bubble with two lines of text and its tail at the lower left.
 */
import { createIcon } from './createIcon';

export const ChatText = /*#__PURE__*/ createIcon({
  name: 'ChatText',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2.5 14V3.5A.5.5 0 0 1 3 3h10a.5.5 0 0 1 .5.5V11a.5.5 0 0 1-.5.5H5.5Z" {...line} />
      <path d="M5.5 6.25h5" {...line} />
      <path d="M5.5 8.5h5" {...line} />
    </>
  ),
});
