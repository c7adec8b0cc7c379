/*
 * Draws two stacked chevrons pointing down, a dark one above a light one. They have the same
 * shape, 7.5 apart in height.
 */
import { createIcon } from './createIcon';

export const CaretDoubleDownColored = /*#__PURE__*/ createIcon({
  name: 'CaretDoubleDownColored',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="m5 12.5 7 7 7-7"
        stroke="#7BB6F5"
        strokeWidth="1.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path
        d="m5 5 7 7 7-7"
        stroke="#0B56A8"
        strokeWidth="1.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
