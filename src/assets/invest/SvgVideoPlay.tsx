/*
 * Draws a white play triangle on a half transparent dark disc, whose corner radius is half its
 * height.
 */
import { createIcon } from '@/icons/createIcon';

export const SvgVideoPlay = /*#__PURE__*/ createIcon({
  name: 'SvgVideoPlay',
  size: [30, 29],
  kind: 'fixed',
  draw: () => (
    <>
      <rect width="30" height="29" rx="14.5" fill="black" fillOpacity="0.5" />
      <path d="M12 9v11l9-5.5z" fill="white" />
    </>
  ),
});
