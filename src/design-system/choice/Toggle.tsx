import { createIcon } from '@/icons/createIcon';

/** The thumb of a switch. */
export const Toggle = /*#__PURE__*/ createIcon({
  name: 'Toggle',
  size: 18,
  kind: 'solid',
  draw: ({ color }) => <circle cx="9" cy="9" r="9" fill={color} />,
});
