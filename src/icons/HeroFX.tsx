/*
 * An X broken into a blue chevron pointing right and two separate green arms.
 */
import { createIcon } from './createIcon';

export const HeroFX = /*#__PURE__*/ createIcon({
  name: 'HeroFX',
  size: 64,
  kind: 'fixed',
  // The arms mirror each other across y 32: the lower one has a corner at (53.5, 45.29), the upper
  // at (53.5, 18.71), so edits must be made to both.
  draw: () => (
    <>
      <path
        d="M12 10.5a4.75 4.75 0 0 0 0 6.71L26.78 32 12 46.79a4.75 4.75 0 0 0 0 6.7v.01a4.75 4.75 0 0 0 6.71 0l17.44-17.43a5.75 5.75 0 0 0 0-8.14L18.71 10.5a4.75 4.75 0 0 0-6.7 0z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M46.79 52 36.33 41.55a1 1 0 0 1 0-1.42l5.3-5.3a1 1 0 0 1 1.42 0L53.5 45.29a4.75 4.75 0 0 1 0 6.7V52a4.75 4.75 0 0 1-6.71 0"
        fill="#38D200"
      />
      <path
        d="M53.5 18.71 43.05 29.17a1 1 0 0 1-1.42 0l-5.3-5.3a1 1 0 0 1 0-1.42L46.79 12a4.75 4.75 0 0 1 6.7 0h.01a4.75 4.75 0 0 1 0 6.71"
        fill="#38D200"
      />
    </>
  ),
});
