import { createIcon } from './createIcon';

export const ShieldVertHalfFill1 = /*#__PURE__*/ createIcon({
  name: 'ShieldVertHalfFill1',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path
        d="M3 2.5h10a.5.5 0 0 1 .5.5v4c0 3.8-2.3 6-5.5 7-3.2-1-5.5-3.2-5.5-7V3a.5.5 0 0 1 .5-.5Z"
        {...line}
      />
      <path d="M8 2.5V14" {...line} />
      <path d="m8 6.25 3.75-3.75" {...line} />
      <path d="m8 9.25 5.5-5.5" {...line} />
      <path d="m8 12.25 5.4-5.4" {...line} />
    </>
  ),
});
