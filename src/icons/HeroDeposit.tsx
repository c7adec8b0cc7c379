/*
 * A three-quarter blue ring with a green L-shaped piece in the open quarter.
 */
import { createIcon } from './createIcon';

export const HeroDeposit = /*#__PURE__*/ createIcon({
  name: 'HeroDeposit',
  size: 64,
  kind: 'fixed',
  // The ring is centred on (30, 34) with radii 24 and 14; the L starts at x 34 and ends at y 30, 4
  // units clear.
  draw: () => (
    <>
      <path
        d="M53.97 35.2A24 24 0 1 1 28.8 10.03c.66-.03 1.2.5 1.2 1.17v7.6c0 .66-.54 1.2-1.2 1.25A14 14 0 1 0 43.95 35.2c.06-.66.59-1.2 1.25-1.2h7.6c.66 0 1.2.54 1.17 1.2"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M37.5 6A3.5 3.5 0 0 0 34 9.5v16a4.5 4.5 0 0 0 4.5 4.5h16a3.5 3.5 0 1 0 0-7H41V9.5A3.5 3.5 0 0 0 37.5 6"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
