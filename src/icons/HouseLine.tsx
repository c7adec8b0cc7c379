/*
 * Outlines a house with a door; walls and door both end at y 13.5, where the ground line runs
 * across.
 */
import { createIcon } from './createIcon';

export const HouseLine = /*#__PURE__*/ createIcon({
  name: 'HouseLine',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M3 13.5V7.3c0-.1.1-.3.2-.4l4.5-4.2a.5.5 0 0 1 .6 0l4.5 4.2c.1.1.2.3.2.4v6.2" {...line} />
      <path d="M6.5 13.5V10a.5.5 0 0 1 .5-.5h2a.5.5 0 0 1 .5.5v3.5" {...line} />
      <path d="M1 13.5h14" {...line} />
    </>
  ),
});
