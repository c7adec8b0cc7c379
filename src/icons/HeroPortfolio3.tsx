/*
 * A briefcase with a green handle and a blue body split by a 4-unit gap.
 */
import { createIcon } from './createIcon';

/**
 * Paths use a 64-unit grid although size is 17, hence the explicit viewBox.
 */
export const HeroPortfolio3 = /*#__PURE__*/ createIcon({
  name: 'HeroPortfolio3',
  size: 17,
  kind: 'fixed',
  viewBox: '0 0 64 64',
  draw: () => (
    <>
      <path
        d="M26 6h12a8 8 0 0 1 8 8v3h-6v-3a2 2 0 0 0-2-2H26a2 2 0 0 0-2 2v3h-6v-3a8 8 0 0 1 8-8Z"
        fill="#38D200"
      />
      <path d="M11 20h42a6 6 0 0 1 6 6v9H37a5 5 0 0 0-10 0H5v-9a6 6 0 0 1 6-6Z" fill="#0F7AED" />
      <path d="M5 39h23a5 5 0 0 0 8 0h23v13a6 6 0 0 1-6 6H11a6 6 0 0 1-6-6Z" fill="#0F7AED" />
    </>
  ),
});
