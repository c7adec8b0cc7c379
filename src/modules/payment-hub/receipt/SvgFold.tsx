/*
 * Draws a white strip with a half-round notch at either end and a dashed line between them.
 */
import { createIcon } from '@/icons/createIcon';

/** The receipt's tear line. */
export const SvgFold = createIcon({
  name: 'SvgFold',
  size: [335, 33],
  kind: 'fixed',
  // Each notch is 30 high with 1.5 above and below, which adds up to the height of 33.
  draw: () => (
    <>
      <path d="M0 0h335v1.5a15 15 0 0 0 0 30V33H0v-1.5a15 15 0 0 0 0-30z" fill="#fff" />
      <path d="M35 15h265" stroke="#dfe1e4" strokeWidth="2" strokeDasharray="6 6" />
    </>
  ),
});
