/*
 * A calendar page with a blue frame, five day cells and two green binder rings.
 */
import { createIcon } from './createIcon';

export const HeroEverdayUse = /*#__PURE__*/ createIcon({
  name: 'HeroEverdayUse',
  size: 64,
  kind: 'fixed',
  // The frame breaks at the top around the rings. Turned by -90 about (20, 20.5), the first ring
  // covers x 20 to 25 and y 6 to 20.5, inside the frame gap from 17.25 to 27.75. No sixth cell is
  // drawn, as the frame's lower right corner curves in there.
  draw: () => (
    <>
      <path
        d="M7 19a7 7 0 0 1 7-7h2.25a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H15a2 2 0 0 0-2 2v29c0 1.1.9 2 2 2h24a12 12 0 0 0 12-12V20a2 2 0 0 0-2-2h-1.25a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1H50a7 7 0 0 1 7 7v20a18 18 0 0 1-18 18H14a7 7 0 0 1-7-7zm28.25-1h-6.5a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1h6.5a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <rect x="18" y="26.5" width="6.5" height="6.5" rx="1.5" fill="#0F7AED" />
      <rect x="28.75" y="26.5" width="6.5" height="6.5" rx="1.5" fill="#0F7AED" />
      <rect x="39.5" y="26.5" width="6.5" height="6.5" rx="1.5" fill="#0F7AED" />
      <rect x="18" y="37.5" width="6.5" height="6.5" rx="1.5" fill="#0F7AED" />
      <rect x="28.75" y="37.5" width="6.5" height="6.5" rx="1.5" fill="#0F7AED" />
      <rect x="20" y="20.5" width="14.5" height="5" rx="2.5" transform="rotate(-90 20 20.5)" fill="#38D200" />
      <rect x="39" y="20.5" width="14.5" height="5" rx="2.5" transform="rotate(-90 39 20.5)" fill="#38D200" />
    </>
  ),
});
