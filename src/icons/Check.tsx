/*
 * Draws a tick whose strokes meet at (6, 12).
 */
import { createIcon } from './createIcon';

export const Check = /*#__PURE__*/ createIcon({
  name: 'Check',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="M2.5 8.6 6 12l7.5-7.75" {...line} />,
});
