/*
 * A blue leaning shape with a rounded head beside a green disc; draw ignores the brush, so both
 * colours are fixed here.
 */
import { createIcon } from './createIcon';

export const HeroAlternativeInvestments = /*#__PURE__*/ createIcon({
  name: 'HeroAlternativeInvestments',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M21.5 22.43A7 7 0 1 1 33.93 16l20.1 38.81c.5 1-.22 2.19-1.34 2.19H40.3a1.5 1.5 0 0 1-1.33-.81z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <circle cx="18" cy="45.5" r="11.5" fill="#38D200" />
    </>
  ),
});
