/*
 * Draws a simple landscape on a rounded tile; shapes paint in order, so the background comes
 * first.
 */
import { createIcon } from '@/icons/createIcon';

export const SvgPlaceholder = createIcon({
  name: 'SvgPlaceholder',
  size: 56,
  kind: 'fixed',
  draw: () => (
    <>
      <rect width="56" height="56" rx="12" fill="#ECF5FD" />
      <circle cx="38" cy="19" r="5" fill="#AEF1EA" />
      <path d="m10 42 12-17 9 12 5-6 10 11z" fill="#C3DEFA" />
    </>
  ),
});
