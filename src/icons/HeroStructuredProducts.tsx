/*
 * Draws two interlocking corner brackets, blue at the top right and green at the bottom left,
 * around a green dot.
 */
import { createIcon } from './createIcon';

export const HeroStructuredProducts = /*#__PURE__*/ createIcon({
  name: 'HeroStructuredProducts',
  size: 64,
  kind: 'fixed',
  // The rect is really a circle, 9 wide with rx 4.5. Its half turn about 42,36.5 moves it up and
  // left, so its centre is at 37.5,32.
  draw: () => (
    <>
      <path
        d="M8 13.75c0 .83.67 1.5 1.5 1.5h39.25V42.5c0 .83.67 1.5 1.5 1.5h4.5c.83 0 1.5-.67 1.5-1.5V13c0-2.9-2.35-5.25-5.25-5.25H9.5c-.83 0-1.5.67-1.5 1.5z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M9.25 20c-.83 0-1.5.67-1.5 1.5V51c0 2.9 2.35 5.25 5.25 5.25h41.5c.83 0 1.5-.67 1.5-1.5v-4.5c0-.83-.67-1.5-1.5-1.5H15.25V21.5c0-.83-.67-1.5-1.5-1.5z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <rect x="42" y="36.5" width="9" height="9" rx="4.5" transform="rotate(-180 42 36.5)" fill="#38D200" />
    </>
  ),
});
