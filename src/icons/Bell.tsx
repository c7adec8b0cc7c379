/*
 * Draws a bell in fixed black. `draw` takes no brush, so both paths state their own stroke, the
 * body 2 wide and the clapper 1.5.
 */
import { createIcon } from './createIcon';

export const Bell = /*#__PURE__*/ createIcon({
  name: 'Bell',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M5.5 9.75a6.5 6.5 0 0 1 13 0c0 3 .7 4.8 1.75 6.2.4.6 0 1.3-.65 1.3H4.4c-.65 0-1.05-.7-.65-1.3 1.05-1.4 1.75-3.2 1.75-6.2Z"
        stroke="black"
        strokeWidth="2"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path
        d="M9.5 20.25c.7.75 1.5 1.1 2.5 1.1s1.8-.35 2.5-1.1"
        stroke="black"
        strokeWidth="1.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
