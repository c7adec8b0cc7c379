import { createIcon } from './createIcon';

export const Power = /*#__PURE__*/ createIcon({
  name: 'Power',
  size: 24,
  kind: 'line',
  strokeWidth: 2,
  draw: ({ line }) => (
    <>
      <path d="M12 3v9" {...line} />
      <path d="M17 6a8 8 0 1 1-10 0" {...line} />
    </>
  ),
});
