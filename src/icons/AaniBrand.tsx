/*
 * Draws a brand mark from an inlined bitmap, which reaches the rectangle through a pattern and is
 * blended with what lies behind it.
 */
import picture from './aani-brand.png?inline';
import { createIcon } from './createIcon';

export const AaniBrand = /*#__PURE__*/ createIcon({
  name: 'AaniBrand',
  size: [81, 38],
  kind: 'fixed',
  attributes: { xmlnsXlink: 'http://www.w3.org/1999/xlink' },
  // Each reference must name the id its target defines. The matrix scales 297 px to about 1.06 of
  // the box width and shifts it by -0.03, which centres the picture and crops both sides evenly.
  draw: ({ id, url }) => (
    <>
      <g clipPath={url('clip0_24851_6035')}>
        <g style={{ mixBlendMode: 'multiply' }}>
          <rect x="0.159424" y="0.489258" width="80.624" height="37.392" fill={url('pattern0_24851_6035')} />
        </g>
      </g>
      <defs>
        <pattern id={id('pattern0_24851_6035')} patternContentUnits="objectBoundingBox" width="1" height="1">
          <use
            xlinkHref={`#${id('image0_24851_6035')}`}
            transform="matrix(0.00356756 0 0 0.00769231 -0.0297821 0)"
          />
        </pattern>
        <clipPath id={id('clip0_24851_6035')}>
          <rect width="81" height="37.6299" fill="white" transform="translate(0 0.370117)" />
        </clipPath>
        <image
          id={id('image0_24851_6035')}
          width="297"
          height="130"
          preserveAspectRatio="none"
          xlinkHref={picture}
        />
      </defs>
    </>
  ),
});
