/*
 * Draws a blue wallet with a green coin in fixed colours. The even-odd rule turns the clasp circle
 * into a hole, and the wallet's curved bite, of radius 14.5, leaves about 3 units clear around the
 * coin of radius 11.5.
 */
import { createIcon } from './createIcon';

export const HeroSavingsAccount = /*#__PURE__*/ createIcon({
  name: 'HeroSavingsAccount',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M7 11.75A3.75 3.75 0 0 1 10.75 8h38.5A3.75 3.75 0 0 1 53 11.75v2.75a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1z"
        fill="#0F7AED"
      />
      <path
        d="M7 20c0-.83.67-1.5 1.5-1.5H52a6 6 0 0 1 6 6v24a6 6 0 0 1-6 6H31.2c-.8 0-1.3-.94-.91-1.66a14.5 14.5 0 0 0-21.42-18.5c-.72.54-1.87.06-1.87-.84zm40.5 12a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <circle cx="17.5" cy="46" r="11.5" fill="#38D200" />
    </>
  ),
});
