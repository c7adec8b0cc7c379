import { createIcon } from './createIcon';

export const UserSquare = /*#__PURE__*/ createIcon({
  name: 'UserSquare',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.9 7a2.1 2.1 0 1 0 4.2 0a2.1 2.1 0 1 0-4.2 0Z" {...line} />
      <path
        d="M3 2.5h10a.5.5 0 0 1 .5.5v10a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5V3a.5.5 0 0 1 .5-.5Z"
        {...line}
      />
      <path d="M4.4 13.5a3.8 3.8 0 0 1 7.2 0" {...line} />
    </>
  ),
});
