/*
 * Outlines a folded map in three panels; the outer two stay open where the middle one draws the
 * fold.
 */
import { createIcon } from './createIcon';

export const MapTrifold = /*#__PURE__*/ createIcon({
  name: 'MapTrifold',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M6 2.75 2 4.25v9l4-1.5" {...line} />
      <path d="m6 2.75 4 1.5v9l-4-1.5Z" {...line} />
      <path d="m10 4.25 4-1.5v9l-4 1.5" {...line} />
    </>
  ),
});
