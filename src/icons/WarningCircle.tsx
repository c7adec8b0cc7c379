import { createIcon } from './createIcon';

export const WarningCircle = /*#__PURE__*/ createIcon({
  name: 'WarningCircle',
  size: 16,
  kind: 'line',
  draw: ({ color, line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M8 4.9v3.6" {...line} />
      <path d="M7.25 10.85a.75 .75 0 1 0 1.5 0a.75 .75 0 1 0-1.5 0Z" fill={color} />
    </>
  ),
});
