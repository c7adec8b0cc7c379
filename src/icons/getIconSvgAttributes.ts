/** The attributes that every icon's svg element starts from. */
export function getIconSvgAttributes(name: string) {
  return {
    xmlns: 'http://www.w3.org/2000/svg',
    preserveAspectRatio: 'xMidYMid meet',
    shapeRendering: 'geometricPrecision',
    textRendering: 'geometricPrecision',
    imageRendering: 'crisp-edges',
    'aria-label': name,
  } as const;
}
