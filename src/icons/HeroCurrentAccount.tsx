/*
 * A blue wallet with a green half-disc rising above it.
 */
import { createIcon } from './createIcon';

export const HeroCurrentAccount = /*#__PURE__*/ createIcon({
  name: 'HeroCurrentAccount',
  size: 64,
  kind: 'fixed',
  // The clasp is a hole cut by evenodd; the half-disc ends at y 23, 3.5 above the wallet.
  draw: () => (
    <>
      <path
        d="M6 33.5a7 7 0 0 1 7-7h38a7 7 0 0 1 7 7V50a7 7 0 0 1-7 7H13a7 7 0 0 1-7-7zM46.5 37a4.75 4.75 0 1 0 0 9.5 4.75 4.75 0 0 0 0-9.5"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M13.05 21.8a15 15 0 0 1 29.9 0c.05.66-.49 1.2-1.15 1.2H14.2c-.66 0-1.2-.54-1.15-1.2"
        fill="#38D200"
      />
    </>
  ),
});
