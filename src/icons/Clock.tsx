/*
 * Draws a clock face with its hands at three o'clock.
 */
import { createIcon } from './createIcon';

export const Clock = /*#__PURE__*/ createIcon({
  name: 'Clock',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M8 4.5V8h3.5" {...line} />
    </>
  ),
});
