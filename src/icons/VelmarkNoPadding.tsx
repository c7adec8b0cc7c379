import { brandMark } from './brandMark';
import { createIcon } from './createIcon';

export const VelmarkNoPadding = /*#__PURE__*/ createIcon({
  name: 'VelmarkNoPadding',
  size: [27, 20],
  kind: 'solid',
  draw: ({ color }) => (
    <path
      d={brandMark.sail + brandMark.reflection}
      transform="translate(-.287 -4.615) scale(1.43617 1.53846)"
      fill={color}
      fillRule="evenodd"
      clipRule="evenodd"
    />
  ),
});
