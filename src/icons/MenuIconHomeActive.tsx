import { createIcon } from './createIcon';

/** The first tab's mark while it is the active one. */
export const MenuIconHomeActive = /*#__PURE__*/ createIcon({
  name: 'MenuIconHomeActive',
  size: 40,
  kind: 'solid',
  draw: ({ color }) => (
    <path
      d="M17.84 5.24a3.36 3.36 0 0 1 4.32 0l12.24 10.2a3.36 3.36 0 0 1 1.2 2.64V32a3.6 3.6 0 0 1-3.6 3.6h-6V26a2.4 2.4 0 0 0-2.4-2.4h-7.2A2.4 2.4 0 0 0 14 26v9.6H8A3.6 3.6 0 0 1 4.4 32V18.08a3.36 3.36 0 0 1 1.2-2.64Z"
      fill={color}
    />
  ),
});
