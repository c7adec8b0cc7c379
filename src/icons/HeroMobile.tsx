/*
 * A blue phone in front of a green one.
 */
import { createIcon } from './createIcon';

export const HeroMobile = /*#__PURE__*/ createIcon({
  name: 'HeroMobile',
  size: 64,
  kind: 'fixed',
  // The blue body is two pieces meeting along a zigzag; they overlap by about 0.8 units in the
  // same colour, so no seam shows. The round button is an evenodd hole.
  draw: () => (
    <>
      <path
        d="M46.5 15.5h2a6 6 0 0 1 6 6v31a6 6 0 0 1-6 6h-21a6 6 0 0 1-6-6v-.55c0-.25.2-.45.45-.45H36.5c2.27-.13 4.9-1.17 6.36-2.64 1.47-1.46 2.5-4.09 2.64-6.36v-26a1 1 0 0 1 1-1"
        fill="#38D200"
      />
      <path d="M9.5 11.5a6 6 0 0 1 6-6h21a6 6 0 0 1 6 6v18L30 32.8l-12-6-8.5 1.89z" fill="#0F7AED" />
      <path
        d="M42.5 28.67V42.5a6 6 0 0 1-6 6h-21a6 6 0 0 1-6-6V27.89L18 26l12 6zM26 36.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
