/*
 * A blue data sheet with a detached green folded corner.
 */
import { createIcon } from './createIcon';

export const HeroFinancedata2 = /*#__PURE__*/ createIcon({
  name: 'HeroFinancedata2',
  size: 64,
  kind: 'fixed',
  // Text bars and the round chart are holes cut by evenodd. The sheet's notch runs along x 36.5
  // and y 23, 3 units from the corner piece at 39.5 and 20.
  draw: () => (
    <>
      <path
        d="M39.5 8.4a1.2 1.2 0 0 1 2.05-.85l10.4 10.4A1.2 1.2 0 0 1 51.1 20H42a2.5 2.5 0 0 1-2.5-2.5z"
        fill="#38D200"
      />
      <path
        d="M10 11.5a6 6 0 0 1 6-6h19c.83 0 1.5.67 1.5 1.5v12a4 4 0 0 0 4 4h12c.83 0 1.5.67 1.5 1.5v28a6 6 0 0 1-6 6H16a6 6 0 0 1-6-6zM27.5 14H19a2 2 0 1 0 0 4h8.5a2 2 0 1 0 0-4m0 9H19a2 2 0 1 0 0 4h8.5a2 2 0 1 0 0-4M24 37.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13m21 1h-7.5a2 2 0 1 0 0 4H45a2 2 0 1 0 0-4m0 7.5h-7.5a2 2 0 1 0 0 4H45a2 2 0 1 0 0-4"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
