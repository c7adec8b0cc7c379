/*
 * Draws a blue ring with a green clock in its open quarter. The hands wind against the clock face,
 * which makes them a hole under the default nonzero fill rule; reversing either outline would fill
 * them in.
 */
import { createIcon } from './createIcon';

export const HeroTimeDeposit = /*#__PURE__*/ createIcon({
  name: 'HeroTimeDeposit',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M53.97 35.2A24 24 0 1 1 28.8 10.03c.66-.03 1.2.5 1.2 1.17v7.6c0 .66-.54 1.2-1.2 1.25A14 14 0 1 0 43.95 35.2c.06-.66.59-1.2 1.25-1.2h7.6c.66 0 1.2.54 1.17 1.2"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M33.5 18a12.5 12.5 0 1 1 25 0 12.5 12.5 0 0 1-25 0M46 10.5c-.97 0-1.75.78-1.75 1.75v7.25c0 .97.78 1.75 1.75 1.75h4.75a1.75 1.75 0 1 0 0-3.5h-3v-5.5c0-.97-.78-1.75-1.75-1.75"
        fill="#38D200"
      />
    </>
  ),
});
