/*
 * A bar chart: a blue L-shaped axis with two green bars.
 */
import { createIcon } from './createIcon';

export const HeroEquities = /*#__PURE__*/ createIcon({
  name: 'HeroEquities',
  size: 64,
  kind: 'fixed',
  // The rotated rect turns about its own corner (33, 46), so it covers x 21 to 33 and y 24 to 46,
  // ending level with the taller bar.
  draw: () => (
    <>
      <path
        d="M10.5 30A3.5 3.5 0 0 0 7 33.5V52a5 5 0 0 0 5 5h42a3.5 3.5 0 1 0 0-7H14V33.5a3.5 3.5 0 0 0-3.5-3.5"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M41 11a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v31a4 4 0 0 1-4 4h-4a4 4 0 0 1-4-4z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <rect x="33" y="46" width="12" height="22" rx="4" transform="rotate(-180 33 46)" fill="#38D200" />
    </>
  ),
});
