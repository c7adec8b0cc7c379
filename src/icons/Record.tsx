import { createIcon } from './createIcon';

export const Record = /*#__PURE__*/ createIcon({
  name: 'Record',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M5.5 8a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0Z" {...line} />
    </>
  ),
});
