import { createIcon } from '@/icons/createIcon';

/** Points up. */
export const TrendTriangle = /*#__PURE__*/ createIcon({
  name: 'TrendTriangle',
  size: [10, 8],
  kind: 'solid',
  draw: ({ color }) => <path d="M5 0.500 9.500 7.500H.5Z" fill={color} />,
});
