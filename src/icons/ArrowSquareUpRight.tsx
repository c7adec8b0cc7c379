/*
 * Draws a rounded square around an arrow to the upper right, whose shaft starts at the head's
 * corner (10, 6).
 */
import { createIcon } from './createIcon';

export const ArrowSquareUpRight = /*#__PURE__*/ createIcon({
  name: 'ArrowSquareUpRight',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path
        d="M3 2.5h10a.5.5 0 0 1 .5.5v10a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5V3a.5.5 0 0 1 .5-.5Z"
        {...line}
      />
      <path d="M6.5 6H10v3.5" {...line} />
      <path d="m10 6-4 4" {...line} />
    </>
  ),
});
