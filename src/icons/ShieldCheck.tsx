import { createIcon } from './createIcon';

export const ShieldCheck = /*#__PURE__*/ createIcon({
  name: 'ShieldCheck',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path
        d="M3 2.5h10a.5.5 0 0 1 .5.5v4c0 3.8-2.3 6-5.5 7-3.2-1-5.5-3.2-5.5-7V3a.5.5 0 0 1 .5-.5Z"
        {...line}
      />
      <path d="m5.4 7.9 1.9 1.9 3.4-3.8" {...line} />
    </>
  ),
});
