/*
 * A closed envelope: a body, a V-shaped flap reaching down to (8, 9), and two folds that start on
 * the flap's edges and run to the bottom corners.
 */
import { createIcon } from './createIcon';

export const Envelope = /*#__PURE__*/ createIcon({
  name: 'Envelope',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M14 3.5 8 9 2 3.5" {...line} />
      <path d="M2 3.5h12v8.5a.5.5 0 0 1-.5.5h-11a.5.5 0 0 1-.5-.5Z" {...line} />
      <path d="M6.9 8 2.15 12.35" {...line} />
      <path d="m9.1 8 4.75 4.35" {...line} />
    </>
  ),
});
