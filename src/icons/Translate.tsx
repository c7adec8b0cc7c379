import { createIcon } from './createIcon';

export const Translate = /*#__PURE__*/ createIcon({
  name: 'Translate',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="m8 14 3-6.5 3 6.5" {...line} />
      <path d="M8.9 12h4.2" {...line} />
      <path d="M5.5 1.75V3.5" {...line} />
      <path d="M2 3.5h7" {...line} />
      <path d="M7.5 3.5C7.1 6.5 5 8.75 2 9.75" {...line} />
      <path d="M3.75 5.75c.6 1.7 1.9 3.1 3.65 3.9" {...line} />
    </>
  ),
});
