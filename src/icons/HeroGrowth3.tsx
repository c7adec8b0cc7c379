/*
 * A green two-leaved seedling above a blue base; the stem ends at y 45 and the base starts at 48.
 */
import { createIcon } from './createIcon';

export const HeroGrowth3 = /*#__PURE__*/ createIcon({
  name: 'HeroGrowth3',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M30 45v-4C18.5 40.5 10 33.5 8.5 21 22 20.5 30 26.5 32 36c.5-14.5 8.5-24 24-26 1 15-7 25.5-22 26.5V45Z"
        fill="#38D200"
      />
      <path d="M12 48h40a4 4 0 0 1 4 4v3a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2v-3a4 4 0 0 1 4-4Z" fill="#0F7AED" />
    </>
  ),
});
