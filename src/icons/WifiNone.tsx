import { createIcon } from './createIcon';

export const WifiNone = /*#__PURE__*/ createIcon({
  name: 'WifiNone',
  size: 16,
  kind: 'solid',
  draw: ({ color }) => <path d="M7 13a1 1 0 1 0 2 0a1 1 0 1 0-2 0Z" fill={color} />,
});
