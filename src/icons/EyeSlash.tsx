/*
 * An eye crossed by a diagonal from (3, 2.5) to (13, 13.5).
 */
import { createIcon } from './createIcon';

export const EyeSlash = /*#__PURE__*/ createIcon({
  name: 'EyeSlash',
  size: 16,
  kind: 'line',
  // Outline and iris are split in two: the lower-left pieces end on the slash, while the
  // upper-right ones start clear of it, leaving a gap.
  draw: ({ line }) => (
    <>
      <path d="m3 2.5 10 11" {...line} />
      <path d="M6.32 6.15a2.5 2.5 0 0 0 3.36 3.7" {...line} />
      <path d="M4.62 4.28C3.17 5.01 1.93 6.25 1 8c1.6 3 4.1 4.5 7 4.5 1.21 0 2.35-.26 3.38-.78" {...line} />
      <path
        d="M6.25 3.69C6.81 3.56 7.4 3.5 8 3.5c2.9 0 5.4 1.5 7 4.5-.63 1.17-1.39 2.12-2.26 2.83"
        {...line}
      />
      <path d="M7.89 5.5a2.5 2.5 0 0 1 2.59 2.85" {...line} />
    </>
  ),
});
