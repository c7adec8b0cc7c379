/*
 * Draws a wallet and a coin in flat colours.
 */
import { createIcon } from '@/icons/createIcon';

/** A wallet with a coin rising from it. */
export const PortfolioIcon = /*#__PURE__*/ createIcon({
  name: 'PortfolioIcon',
  size: 32,
  kind: 'fixed',
  // The coin comes first, so that the wallet, which starts at y = 11, hides its lower part and it
  // seems to rise.
  draw: () => (
    <>
      <circle cx="15" cy="10" r="7" fill="#38D200" />
      <circle cx="15" cy="10" r="4" stroke="white" strokeWidth="1.2" />
      <rect x="3" y="11" width="26" height="18" rx="4" fill="#0F7AED" />
      <path d="M29 16.5h-6a3.5 3.5 0 0 0 0 7h6z" fill="#044385" />
      <circle cx="23.5" cy="20" r="1.3" fill="white" />
    </>
  ),
});
