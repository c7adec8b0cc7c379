/*
 * Outlines a plus in a circle; arms of 5.5 units end 3.25 units from the circle's line.
 */
import { createIcon } from './createIcon';

export const PlusCircle = /*#__PURE__*/ createIcon({
  name: 'PlusCircle',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M5.25 8h5.5" {...line} />
      <path d="M8 5.25v5.5" {...line} />
    </>
  ),
});
