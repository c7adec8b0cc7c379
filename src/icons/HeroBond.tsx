/*
 * A blue document with a green ribbon badge over its lower right corner.
 */
import { createIcon } from './createIcon';

export const HeroBond = /*#__PURE__*/ createIcon({
  name: 'HeroBond',
  size: 64,
  kind: 'fixed',
  // The page is cut back by a 12.5 arc around the badge centre (45, 42), leaving 3.5 units around
  // its radius of 9.
  draw: () => (
    <>
      <path
        d="M10 9h42a4 4 0 0 1 4 4v23.06A12.5 12.5 0 0 0 33.16 46H10a4 4 0 0 1-4-4V13a4 4 0 0 1 4-4ZM16 18h26a2 2 0 0 1 0 4h-26a2 2 0 0 1 0-4ZM16 27h14a2 2 0 0 1 0 4h-14a2 2 0 0 1 0-4Z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path d="M45 33a9 9 0 0 1 6 15.7V59l-6-3.5L39 59V48.7A9 9 0 0 1 45 33Z" fill="#38D200" />
    </>
  ),
});
