/*
 * Defines a fixed-size logo of 180 by 56 from two filled shapes and two stroked letters. The pure
 * annotation lets a bundler drop the `createIcon` call where the icon is not imported.
 */
import { brandMark } from '@/icons/brandMark';
import { createIcon } from '@/icons/createIcon';

/** The brand's mark and initials, for dark surfaces. */
export const ZIDevuRerur = /*#__PURE__*/ createIcon({
  name: 'ZIDevuRerur',
  size: [180, 56],
  kind: 'fixed',
  // Both filled paths use the same transform, so they must be moved or scaled together to stay
  // aligned.
  draw: () => (
    <>
      <path d={brandMark.sail} transform="translate(-17.2 -5) scale(3.5)" fill="#92E773" />
      <path d={brandMark.reflection} transform="translate(-17.2 -5) scale(3.5)" fill="white" />
      <g stroke="white" strokeWidth="5" strokeLinecap="round" strokeLinejoin="round">
        <path d="M72 15h22L72 41h22" />
        <path d="m106 15 12 26 12-26" />
      </g>
    </>
  ),
});
