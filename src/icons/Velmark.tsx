import { brandMark } from './brandMark';
import { createIcon } from './createIcon';

export const Velmark = /*#__PURE__*/ createIcon({
  name: 'Velmark',
  size: 19,
  kind: 'solid',
  draw: ({ color }) => (
    <path d={brandMark.sail + brandMark.reflection} fill={color} fillRule="evenodd" clipRule="evenodd" />
  ),
});
