/*
 * A face inside four corner brackets on a 40-unit grid, with corner arcs of radius 6.25 and eyes
 * and mouth centred on x 20.
 */
import { createIcon } from './createIcon';

export const FaceIDBigRadius = /*#__PURE__*/ createIcon({
  name: 'FaceIDBigRadius',
  size: 40,
  kind: 'line',
  strokeWidth: 2,
  // Element ids go through the brush's id function instead of being written raw, since ids have to
  // be unique within a page and the same icon can be mounted more than once.
  draw: ({ line, id }) => (
    <>
      <g id={id('FaceID-50px')}>
        <path id={id('Vector 29')} d="M14.5 15.5v3" {...line} />
        <path id={id('Vector 30')} d="M25.5 15.5v3" {...line} />
        <path id={id('Rectangle 28')} d="M5 13.5v-2.25A6.25 6.25 0 0 1 11.25 5h2.25" {...line} />
        <path id={id('Rectangle 29')} d="M26.5 5h2.25A6.25 6.25 0 0 1 35 11.25v2.25" {...line} />
        <path id={id('Rectangle 30')} d="M35 26.5v2.25A6.25 6.25 0 0 1 28.75 35H26.5" {...line} />
        <path id={id('Rectangle 31')} d="M13.5 35h-2.25A6.25 6.25 0 0 1 5 28.75V26.5" {...line} />
        <path
          id={id('Vector 31')}
          d="M14.25 25.75a8.25 8.25 0 0 0 11.5 0"
          {...line}
          strokeLinejoin={undefined}
        />
        <path
          id={id('Vector 32')}
          d="M20.5 15.5v5.25c0 .8-.6 1.4-1.4 1.4h-.85"
          {...line}
          strokeLinejoin={undefined}
        />
      </g>
    </>
  ),
});
