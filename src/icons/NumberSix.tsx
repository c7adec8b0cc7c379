/*
 * Draws a 6 that is NumberNine turned by 180 degrees about 8,8, so change both together.
 */
import { createIcon } from './createIcon';

export const NumberSix = /*#__PURE__*/ createIcon({
  name: 'NumberSix',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M4.71 7.98 9 1.75" {...line} />
      <path d="M4 10.25a4 4 0 1 0 8 0a4 4 0 1 0-8 0Z" {...line} />
    </>
  ),
});
