/*
 * Two overlapping squares; the rear one is just a top and right edge, so nothing shows through the
 * front.
 */
import { createIcon } from './createIcon';

export const CopySimple = /*#__PURE__*/ createIcon({
  name: 'CopySimple',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.5 2.5h8v8" {...line} />
      <path d="M2.5 5.5h8v8h-8Z" {...line} />
    </>
  ),
});
