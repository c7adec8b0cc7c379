import { createIcon } from './createIcon';

export const Question = /*#__PURE__*/ createIcon({
  name: 'Question',
  size: 16,
  kind: 'line',
  strokeWidth: 1.03125,
  draw: ({ color, line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M6.3 6.4a1.75 1.75 0 1 1 2.6 1.53c-.55.32-.85.67-.85 1.17v.2" {...line} />
      <path d="M7.35 11.1a.7 .7 0 1 0 1.4 0a.7 .7 0 1 0-1.4 0Z" fill={color} />
    </>
  ),
});
