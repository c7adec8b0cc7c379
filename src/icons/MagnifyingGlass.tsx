/*
 * Outlines a magnifying glass whose handle starts on the lens's rim: 7.25 + 5.25 × 0.707 gives
 * 10.96.
 */
import { createIcon } from './createIcon';

export const MagnifyingGlass = /*#__PURE__*/ createIcon({
  name: 'MagnifyingGlass',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 7.25a5.25 5.25 0 1 0 10.5 0a5.25 5.25 0 1 0-10.5 0Z" {...line} />
      <path d="M10.96 10.96 14 14" {...line} />
    </>
  ),
});
