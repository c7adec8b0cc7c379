/*
 * An open envelope with its peak at (8, 2); the lower folds start at the two ends of the pocket's
 * flat edge, x 6.6 and 9.4.
 */
import { createIcon } from './createIcon';

export const EnvelopeOpen = /*#__PURE__*/ createIcon({
  name: 'EnvelopeOpen',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="m2 6 6-4 6 4v7a.5.5 0 0 1-.5.5h-11A.5.5 0 0 1 2 13Z" {...line} />
      <path d="m6.6 9.75-4.45 3.6" {...line} />
      <path d="m9.4 9.75 4.45 3.6" {...line} />
      <path d="m2 6 4.6 3.75h2.8L14 6" {...line} />
    </>
  ),
});
