/*
 * Two interlocking swirls around a blue disc.
 */
import { createIcon } from './createIcon';

export const HeroPortfolio2 = /*#__PURE__*/ createIcon({
  name: 'HeroPortfolio2',
  size: 64,
  kind: 'fixed',
  // The blue swirl is the green one turned half round about (32, 32), so (8.98, 40.38) becomes
  // (55.02, 23.62); keep them in step.
  draw: () => (
    <>
      <path
        d="M8.98 40.38A24.5 24.5 0 0 1 45.3 11.42q1.05-.46 2.26-.48a5.5 5.5 0 1 1-5.4 4.42 19.5 19.5 0 0 0-28.48 23.3 2.5 2.5 0 1 1-4.7 1.72"
        fill="#38D200"
      />
      <path
        d="M55.02 23.62A24.5 24.5 0 0 1 18.7 52.58q-1.05.46-2.26.48a5.5 5.5 0 1 1 5.4-4.42 19.5 19.5 0 0 0 28.48-23.3 2.5 2.5 0 1 1 4.7-1.72"
        fill="#0F7AED"
      />
      <circle cx="32" cy="32" r="9" fill="#0F7AED" />
    </>
  ),
});
