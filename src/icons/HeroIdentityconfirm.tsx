/*
 * A blue person with a green tick at the lower right.
 */
import { createIcon } from './createIcon';

export const HeroIdentityconfirm = /*#__PURE__*/ createIcon({
  name: 'HeroIdentityconfirm',
  size: 64,
  kind: 'fixed',
  // Head and shoulders are two subpaths of one path, 4 units apart; the shoulders' right side
  // curves inwards to make room for the tick.
  draw: () => (
    <>
      <path
        d="M16 17a11 11 0 1 1 22 0 11 11 0 0 1-22 0M6.07 54.5C6.87 40.07 14.69 32 27 32q5.37.01 9.51 2c.66.3.7 1.2.15 1.68a15 15 0 0 0-2.7 19.55c.47.72-.01 1.77-.88 1.77H8.5a2.4 2.4 0 0 1-2.43-2.5"
        fill="#0F7AED"
      />
      <path
        d="M36 47.5a3.25 3.25 0 0 0 0 4.6l4.32 4.31a3.75 3.75 0 0 0 5.52-.24l10.56-12.6a3.25 3.25 0 1 0-4.98-4.18L42.8 49.7l-2.2-2.2a3.25 3.25 0 0 0-4.59 0z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
