import { createIcon } from './createIcon';

export const Stack = /*#__PURE__*/ createIcon({
  name: 'Stack',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="m2 11 6 3.5 6-3.5" {...line} />
      <path d="m2 8 6 3.5L14 8" {...line} />
      <path d="m8 1.5 6 3.5-6 3.5L2 5Z" {...line} />
    </>
  ),
});
