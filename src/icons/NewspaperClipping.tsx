/*
 * Outlines a clipping with a torn lower edge: five zigzag steps run from x 14 to 4, and Z draws
 * the sixth.
 */
import { createIcon } from './createIcon';

export const NewspaperClipping = /*#__PURE__*/ createIcon({
  name: 'NewspaperClipping',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 13V3.5a.5.5 0 0 1 .5-.5h11a.5.5 0 0 1 .5.5V13l-2-1-2 1-2-1-2 1-2-1Z" {...line} />
      <path d="M9.25 6.5h2.5" {...line} />
      <path d="M9.25 8.75h2.5" {...line} />
      <path d="M4.25 6.25h3v2.75h-3Z" {...line} />
    </>
  ),
});
