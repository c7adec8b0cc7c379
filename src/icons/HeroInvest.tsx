/*
 * Three bars rising from left to right on a shared baseline at y 57, the middle one blue.
 */
import { createIcon } from './createIcon';

export const HeroInvest = /*#__PURE__*/ createIcon({
  name: 'HeroInvest',
  size: 64,
  kind: 'fixed',
  // Tops are at y 35, 21 and 7, steps of 14; bars are 13.5 wide with 4.75 between them.
  draw: () => (
    <>
      <path
        d="M43.5 13a6 6 0 0 1 6-6H51a6 6 0 0 1 6 6v42.5c0 .83-.67 1.5-1.5 1.5H45a1.5 1.5 0 0 1-1.5-1.5z"
        fill="#38D200"
      />
      <path
        d="M25.25 27a6 6 0 0 1 6-6h1.5a6 6 0 0 1 6 6v28.5c0 .83-.67 1.5-1.5 1.5h-10.5a1.5 1.5 0 0 1-1.5-1.5z"
        fill="#0473EA"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M7 41a6 6 0 0 1 6-6h1.5a6 6 0 0 1 6 6v14.5c0 .83-.67 1.5-1.5 1.5H8.5A1.5 1.5 0 0 1 7 55.5z"
        fill="#38D200"
      />
    </>
  ),
});
