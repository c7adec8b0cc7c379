/*
 * A green open hand, built from cuff, palm and fingers, beneath a blue coin.
 */
import { createIcon } from './createIcon';

export const HeroLoans2 = /*#__PURE__*/ createIcon({
  name: 'HeroLoans2',
  size: 64,
  kind: 'fixed',
  // Gaps between the hand parts come from the coordinates: the palm ends at x 46.5 and the cuff
  // starts at 49.5. The coin's diamond is wound against its circle, so it stays a hole under the
  // default fill rule.
  draw: () => (
    <>
      <path
        d="M49.5 36c0-1.1.9-2 2-2H56a2 2 0 0 1 2 2v20.5a2 2 0 0 1-2 2h-4.5a2 2 0 0 1-2-2z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M45.5 46a1 1 0 0 1 1 1v7.5a2 2 0 0 1-2 2H26.95a10 10 0 0 1-5.43-1.6L8.1 46.2a3 3 0 0 1-.91-4.12l.63-1a3 3 0 0 1 4.1-.95l8.62 5.27a4 4 0 0 0 2.09.59z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M44.5 36a2 2 0 0 1 2 2v4.5a1 1 0 0 1-1 1h-18a3 3 0 1 1 0-6h5.77a4 4 0 0 0 1.4-.25l2.65-1a4 4 0 0 1 1.4-.25z"
        fill="#38D200"
      />
      <path
        d="M15.5 18a12.5 12.5 0 1 1 25 0 12.5 12.5 0 0 1-25 0m13.07-5.43a.8.8 0 0 0-1.14 0l-4.86 4.86a.8.8 0 0 0 0 1.14l4.86 4.86a.8.8 0 0 0 1.14 0l4.86-4.86a.8.8 0 0 0 0-1.14z"
        fill="#0F7AED"
      />
    </>
  ),
});
