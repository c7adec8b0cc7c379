import type { ReactNode } from 'react';
import type { Brush } from './createIcon';

/**
 * Gradients for the parts of a drawing, each from one colour at the part's top to another at its bottom:
 * the paints in the order of the spans, and the definitions that go after the drawing.
 */
export function shadeDown(
  { id, url }: Brush,
  idSuffix: string,
  [topColor, bottomColor]: readonly [string, string],
  spans: ReadonlyArray<readonly [top: number, bottom: number]>,
  otherDefinitions?: ReactNode,
) {
  const gradients = spans.map(([top, bottom], index) => ({
    fixedId: `paint${index}_linear_${idSuffix}`,
    top,
    bottom,
  }));
  return {
    paints: gradients.map(({ fixedId }) => url(fixedId)),
    defs: (
      <defs>
        {gradients.map(({ fixedId, top, bottom }) => (
          <linearGradient
            key={fixedId}
            id={id(fixedId)}
            x1="12"
            y1={top}
            x2="12"
            y2={bottom}
            gradientUnits="userSpaceOnUse"
          >
            <stop stopColor={topColor} />
            <stop offset="1" stopColor={bottomColor} />
          </linearGradient>
        ))}
        {otherDefinitions}
      </defs>
    ),
  };
}
