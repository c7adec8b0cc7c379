const DESIGN_WIDTH = 402;

/** A length of the 402 px design for an inline style, scaled once for the window's present width. */
export function responsiveUnits(px: number): string {
  const width = typeof window === 'undefined' ? 0 : window.innerWidth;
  return width > DESIGN_WIDTH ? `${px}px` : `${((px / DESIGN_WIDTH) * 100).toFixed(2)}vw`;
}
