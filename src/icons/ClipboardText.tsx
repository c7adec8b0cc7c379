/*
 * Draws a clipboard with two lines of text; the board's outline is open between x = 6 and 10,
 * where the clip sits.
 */
import { createIcon } from './createIcon';

export const ClipboardText = /*#__PURE__*/ createIcon({
  name: 'ClipboardText',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M6 1.5h4v2.5H6Z" {...line} />
      <path
        d="M10 2.75h2.5a.5.5 0 0 1 .5.5V13.5a.5.5 0 0 1-.5.5h-9a.5.5 0 0 1-.5-.5V3.25a.5.5 0 0 1 .5-.5H6"
        {...line}
      />
      <path d="M5.75 7.5h4.5" {...line} />
      <path d="M5.75 10h4.5" {...line} />
    </>
  ),
});
