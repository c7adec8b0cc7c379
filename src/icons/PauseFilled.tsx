/*
 * Fills two rounded bars, each 3 units wide with a gap of 3 between them, which centres the pair
 * on x 8.
 */
import { createIcon } from './createIcon';

export const PauseFilled = /*#__PURE__*/ createIcon({
  name: 'PauseFilled',
  size: 16,
  kind: 'solid',
  draw: ({ color }) => (
    <>
      <path
        d="M10 2.5h2a.5.5 0 0 1 .5.5v10a.5.5 0 0 1-.5.5h-2a.5.5 0 0 1-.5-.5V3a.5.5 0 0 1 .5-.5Z"
        fill={color}
      />
      <path
        d="M4 2.5h2a.5.5 0 0 1 .5.5v10a.5.5 0 0 1-.5.5h-2a.5.5 0 0 1-.5-.5V3a.5.5 0 0 1 .5-.5Z"
        fill={color}
      />
    </>
  ),
});
