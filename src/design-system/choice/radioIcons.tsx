/*
 * Defines three icons as descriptions for `createIcon`, whose `draw` functions return the SVG
 * shapes; the ticked radio takes its colour from the argument of `draw`, while the empty one keeps
 * a fixed grey.
 */
import { brandMark } from '@/icons/brandMark';
import { createIcon } from '@/icons/createIcon';

export const CircularRadio = /*#__PURE__*/ createIcon({
  name: 'CircularRadio',
  size: 24,
  kind: 'fixed',
  draw: () => <circle cx="12" cy="12" r="9" stroke="#b2b2b2" strokeWidth="2" />,
});

export const RadioCircularChecked = /*#__PURE__*/ createIcon({
  name: 'RadioCircularChecked',
  size: 24,
  kind: 'solid',
  draw: ({ color }) => (
    <>
      <circle cx="12" cy="12" r="9" stroke={color} strokeWidth="2" />
      <circle cx="12" cy="12" r="5" fill={color} />
    </>
  ),
});

export const VelmarkOutlined = /*#__PURE__*/ createIcon({
  name: 'VelmarkOutlined',
  size: [24, 19],
  kind: 'line',
  // Both strings form one path, so the shift by 2.5 moves them together.
  draw: ({ line }) => <path d={brandMark.sail + brandMark.reflection} transform="translate(2.5)" {...line} />,
});
