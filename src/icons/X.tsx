import { createIcon } from './createIcon';

export const X = /*#__PURE__*/ createIcon({
  name: 'X',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="m12.5 3.5-9 9" {...line} />
      <path d="m12.5 12.5-9-9" {...line} />
    </>
  ),
});
