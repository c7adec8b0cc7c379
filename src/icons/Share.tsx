import { createIcon } from './createIcon';

export const Share = /*#__PURE__*/ createIcon({
  name: 'Share',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M10.5 2.5 14 6l-3.5 3.5" {...line} />
      <path d="M2 5v8a.5.5 0 0 0 .5.5H12" {...line} />
      <path d="M5 10.5C5.5 7.9 7.5 6 10.5 6H14" {...line} />
    </>
  ),
});
