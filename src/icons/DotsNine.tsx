/*
 * A three by three grid of filled dots, coloured from the brush.
 */
import { createIcon } from './createIcon';

export const DotsNine = /*#__PURE__*/ createIcon({
  name: 'DotsNine',
  size: 24,
  kind: 'solid',
  // Centres sit at 5.5, 12 and 18.5 on both axes, a step of 6.5 around the middle of the 24 grid;
  // radius 1.6 leaves 3.3 between neighbours.
  draw: ({ color }) => (
    <>
      <circle cx="5.5" cy="5.5" r="1.6" fill={color} />
      <circle cx="12" cy="5.5" r="1.6" fill={color} />
      <circle cx="18.5" cy="5.5" r="1.6" fill={color} />
      <circle cx="5.5" cy="12" r="1.6" fill={color} />
      <circle cx="12" cy="12" r="1.6" fill={color} />
      <circle cx="18.5" cy="12" r="1.6" fill={color} />
      <circle cx="5.5" cy="18.5" r="1.6" fill={color} />
      <circle cx="12" cy="18.5" r="1.6" fill={color} />
      <circle cx="18.5" cy="18.5" r="1.6" fill={color} />
    </>
  ),
});
