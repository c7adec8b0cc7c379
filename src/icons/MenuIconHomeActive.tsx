import { createIcon } from './createIcon';

/** The first tab's mark while it is the active one. */
export const MenuIconHomeActive = /*#__PURE__*/ createIcon({
  name: 'MenuIconHomeActive',
  size: 40,
  kind: 'solid',
  draw: ({ color }) => (
    <path
      d="M18.200 7.700a2.800 2.800 0 0 1 3.600 0l10.200 8.500a2.800 2.800 0 0 1 1 2.200V30a3 3 0 0 1-3 3h-5v-8a2 2 0 0 0-2-2h-6a2 2 0 0 0-2 2v8h-5a3 3 0 0 1-3-3V18.400a2.800 2.800 0 0 1 1-2.200Z"
      fill={color}
    />
  ),
});
