/*
 * Outlines a pencil lying on the diagonal; the second stroke runs across the shaft near its upper
 * end.
 */
import { createIcon } from './createIcon';

export const PencilSimple = /*#__PURE__*/ createIcon({
  name: 'PencilSimple',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.2 13.5H2.5v-2.7l7.95-7.95a.5.5 0 0 1 .7 0l2 2a.5.5 0 0 1 0 .7Z" {...line} />
      <path d="m8.5 4.8 2.7 2.7" {...line} />
    </>
  ),
});
