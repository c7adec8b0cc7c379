/*
 * Draws a grey ring as one dashed circle, so its three parts need no paths of their own.
 */
import { createIcon } from '@/icons/createIcon';

/** An open ring of three grey parts. */
export const AllocationEmptyRingImage = /*#__PURE__*/ createIcon({
  name: 'AllocationEmptyRingImage',
  size: 119,
  kind: 'fixed',
  // The dashes and gaps add up to the pathLength of 100, giving parts of 42, 28 and 24 with gaps
  // of 2. The quarter turn starts them at the top and also turns the gradient, which then runs
  // from left to right.
  draw: ({ id, url }) => (
    <>
      <defs>
        <linearGradient id={id('grey')} x1="0" y1="0" x2="0" y2="119" gradientUnits="userSpaceOnUse">
          <stop stopColor="#DEDEDE" />
          <stop offset="1" stopColor="white" />
        </linearGradient>
      </defs>
      <circle
        cx="59.5"
        cy="59.5"
        r="46"
        stroke={url('grey')}
        strokeWidth="26"
        pathLength="100"
        strokeDasharray="42 2 28 2 24 2"
        transform="rotate(-90 59.5 59.5)"
      />
    </>
  ),
});
