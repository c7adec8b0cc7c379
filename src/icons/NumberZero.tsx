/*
 * Draws a 0 as one closed curve, 8 by 12.5 units, centred on 8,8.
 */
import { createIcon } from './createIcon';

export const NumberZero = /*#__PURE__*/ createIcon({
  name: 'NumberZero',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <path d="M4 8c0-3.9 1.4-6.25 4-6.25S12 4.1 12 8s-1.4 6.25-4 6.25S4 11.9 4 8Z" {...line} />
  ),
});
