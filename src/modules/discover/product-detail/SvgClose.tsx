/*
 * Draws a close mark in fixed colours, a white cross on a dark disc.
 */
import { createIcon } from '@/icons/createIcon';

export const SvgClose = createIcon({
  name: 'SvgClose',
  size: 24,
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="12" cy="12" r="12" fill="#191919" />
      <path d="m8 8 8 8m0-8-8 8" stroke="#fff" strokeWidth="1.8" strokeLinecap="round" />
    </>
  ),
});
