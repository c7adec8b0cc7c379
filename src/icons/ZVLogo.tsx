import { brandMark } from './brandMark';
import { createIcon } from './createIcon';

export const ZVLogo = /*#__PURE__*/ createIcon({
  name: 'ZVLogo',
  size: [76, 32],
  kind: 'solid',
  draw: ({ color }) => (
    <>
      <path d={brandMark.sail} transform="translate(-9.8 -3) scale(2)" fill="#38D200" />
      <path d={brandMark.reflection} transform="translate(-9.8 -3) scale(2)" fill="#0473EA" />
      <path
        d="M38 8h14L38 24h14"
        stroke={color}
        strokeWidth="3.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path
        d="m59 8 7.5 16L74 8"
        stroke={color}
        strokeWidth="3.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
