/*
 * Draws a tick inside a ring of radius 6 centred on (8, 8).
 */
import { createIcon } from './createIcon';

export const CheckCircle = /*#__PURE__*/ createIcon({
  name: 'CheckCircle',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="m5.25 8.3 2 2 3.6-4" {...line} />
    </>
  ),
});
