/*
 * A green shopping bag with a blue handle.
 */
import { createIcon } from './createIcon';

export const HeroMall = /*#__PURE__*/ createIcon({
  name: 'HeroMall',
  size: 64,
  kind: 'fixed',
  // The handle is a 6.5-unit band that ends at y 22, 3 units above the bag.
  draw: () => (
    <>
      <path
        d="M11.48 28.4a4 4 0 0 1 3.96-3.4h33.12a4 4 0 0 1 3.96 3.4l3.26 21.55A7 7 0 0 1 48.86 58H15.14a7 7 0 0 1-6.92-8.05z"
        fill="#38D200"
      />
      <path
        d="M18 20a14 14 0 1 1 28 0v2h-6.5v-2a7.5 7.5 0 0 0-15 0v2H18z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
