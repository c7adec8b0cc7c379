/*
 * Draws the picture of the lost-connection dialog, 241 by 240 in size, in layers where later
 * shapes lie over earlier ones: the disc first, then white arcs with a green cross, then a green
 * drop.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

/**
 * The PURE mark tells a bundler that this call has no side effects, so the icon can be dropped
 * from a bundle that never uses it.
 */
export const SvgInternetError = /*#__PURE__*/ createIcon({
  name: 'SvgInternetError',
  size: [241, 240],
  kind: 'fixed',
  // The group gives its stroke width and round ends to the arcs and the cross; the drop stands
  // outside it because it is filled and takes no outline.
  draw: (brush) => (
    <>
      {discFrame(brush, 'internet_error_disc')}
      <g strokeWidth="8" strokeLinecap="round" strokeLinejoin="round">
        <path
          d="M84.6 114.6A50 50 0 0 1 137.1 103M96 126a34 34 0 0 1 35.6-8M107.3 137.3a18 18 0 0 1 25.4 0"
          stroke="white"
        />
        <path d="m145 107 14 14m0-14-14 14" stroke="#92E773" />
      </g>
      <path d="M120 145c2.6 3.7 6.5 6.3 6.5 10.5a6.5 6.5 0 0 1-13 0c0-4.2 3.9-6.8 6.5-10.5Z" fill="#92E773" />
    </>
  ),
});
