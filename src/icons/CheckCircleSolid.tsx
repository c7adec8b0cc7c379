/*
 * Draws a white tick on a dark disc. The disc comes first, as later shapes paint over earlier
 * ones.
 */
import { createIcon } from './createIcon';

export const CheckCircleSolid = /*#__PURE__*/ createIcon({
  name: 'CheckCircleSolid',
  size: 16,
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="8" cy="8" r="6" fill="#191919" stroke="black" strokeWidth="1.2" />
      <path
        d="m5.25 8.2 2 2 3.5-4"
        stroke="white"
        strokeWidth="1.2"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
