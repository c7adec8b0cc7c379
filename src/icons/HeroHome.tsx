/*
 * A blue house body under a separate green roof band.
 */
import { createIcon } from './createIcon';

export const HeroHome = /*#__PURE__*/ createIcon({
  name: 'HeroHome',
  size: 64,
  kind: 'fixed',
  // The doorway, x 26 to 38, is part of the body's outline and not a hole, so it stays open at the
  // bottom without a fill rule.
  draw: () => (
    <>
      <path
        d="M50.5 36.64V54a3.5 3.5 0 0 1-3.5 3.5h-7.8a1.2 1.2 0 0 1-1.2-1.2V46a6 6 0 0 0-12 0v10.3c0 .66-.54 1.2-1.2 1.2H17a3.5 3.5 0 0 1-3.5-3.5V36.64c0-.35.16-.69.42-.92l17.3-14.66a1.2 1.2 0 0 1 1.56 0l17.3 14.66c.26.23.42.57.42.92"
        fill="#0F7AED"
      />
      <path
        d="M9 29.5a3.75 3.75 0 0 0 5.28.44L32 14.92l17.72 15.02a3.75 3.75 0 0 0 4.85-5.72L35.72 8.24a5.75 5.75 0 0 0-7.44 0L9.43 24.22A3.75 3.75 0 0 0 9 29.5"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
