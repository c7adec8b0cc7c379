/*
 * Outlines a padlock with its keyhole; the keyhole's stem starts at y 9.75, the bottom of its ring
 * (centre 8.75, radius 1).
 */
import { createIcon } from './createIcon';

export const LockKey = /*#__PURE__*/ createIcon({
  name: 'LockKey',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M7 8.75a1 1 0 1 0 2 0a1 1 0 1 0-2 0Z" {...line} />
      <path d="M8 9.75v1.5" {...line} />
      <path
        d="M3 5.5h10a.5.5 0 0 1 .5.5v7a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5V6a.5.5 0 0 1 .5-.5Z"
        {...line}
      />
      <path d="M5.5 5.5v-2a2.5 2.5 0 0 1 5 0v2" {...line} />
    </>
  ),
});
