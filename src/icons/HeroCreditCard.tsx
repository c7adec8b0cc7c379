/*
 * Two cards, a tilted blue one behind an upright green one.
 */
import { createIcon } from './createIcon';

export const HeroCreditCard = /*#__PURE__*/ createIcon({
  name: 'HeroCreditCard',
  size: 64,
  kind: 'fixed',
  // The blue outline stops at x 27 and the green begins at 30, so the gap comes from the path
  // itself.
  draw: () => (
    <>
      <path d="M30 24a5 5 0 0 1 5-5h17a5 5 0 0 1 5 5v29a5 5 0 0 1-5 5H35a5 5 0 0 1-5-5z" fill="#38D200" />
      <path
        d="M5.9 16.7a5 5 0 0 1 3.63-6.06l16.5-4.12a5 5 0 0 1 6.06 3.64l1.26 5.06c.14.54-.2 1.09-.74 1.26a8.5 8.5 0 0 0-3.27 1.86c-1.28 1.29-2.2 3.67-2.34 5.66v21.7a1 1 0 0 1-.76.96l-7.27 1.82a5 5 0 0 1-6.06-3.64z"
        fill="#0F7AED"
      />
    </>
  ),
});
