/*
 * Draws a white tick on a dark blue disc in flat colours.
 */
import { createIcon } from '@/icons/createIcon';

/** A ticked badge: the client's wish is fulfilled. */
export const UnsubscribeSuccessIcon = /*#__PURE__*/ createIcon({
  name: 'UnsubscribeSuccessIcon',
  size: 164,
  kind: 'fixed',
  // The pale ring lies inside the disc, whose radius is 76. The green dot's centre is about 75
  // from the middle, so it straddles the disc's edge.
  draw: () => (
    <>
      <circle cx="82" cy="82" r="76" fill="#0B56A8" />
      <circle cx="82" cy="82" r="64" stroke="#C3DEFA" strokeWidth="4" />
      <path
        d="m54 84 20 20 38-42"
        stroke="white"
        strokeWidth="10"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <circle cx="136" cy="30" r="10" fill="#92E773" />
    </>
  ),
});
