import { createIcon } from '@/icons/createIcon';

/** The thumb of a switch. */
export const Toggle = /*#__PURE__*/ createIcon({
  name: 'Toggle',
  size: 18,
  // It lies on a ground that keeps its colour too where the system forces its own upon the page.
  kind: 'fixed',
  draw: ({ color }) => <circle cx="9" cy="9" r="9" fill={color} />,
});
