/*
 * Draws a bell with a dome of radius 4.5 and a short flat line below for the clapper.
 */
import { createIcon } from './createIcon';

export const BellSimple = /*#__PURE__*/ createIcon({
  name: 'BellSimple',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M6.25 14h3.5" {...line} />
      <path
        d="M3.5 6.5a4.5 4.5 0 0 1 9 0c0 2.2.5 3.6 1.3 4.7.2.4 0 .8-.4.8H2.6c-.4 0-.6-.4-.4-.8.8-1.1 1.3-2.5 1.3-4.7Z"
        {...line}
      />
    </>
  ),
});
