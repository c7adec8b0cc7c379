/*
 * Draws a red block arrow pointing down, with a bar above it.
 */
import { createIcon } from './createIcon';
import { wideGamutStroke } from './wideGamut';

export const ArrowDecreasing = /*#__PURE__*/ createIcon({
  name: 'ArrowDecreasing',
  size: 16,
  kind: 'fixed',
  // The colour stands in both the attribute and the `wideGamutStroke` call, so change them
  // together.
  draw: () => (
    <>
      <path
        d="M5.5 5v3.5H2.75L8 14l5.25-5.5H10.5V5Z"
        stroke="#C30303"
        strokeLinecap="round"
        strokeLinejoin="round"
        style={wideGamutStroke('#C30303')}
      />
      <path
        d="M5.5 2.5h5"
        stroke="#C30303"
        strokeLinecap="round"
        strokeLinejoin="round"
        style={wideGamutStroke('#C30303')}
      />
    </>
  ),
});
