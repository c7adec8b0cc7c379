import type { CSSProperties } from 'react';

const SIDES = ['top', 'bottom', 'left', 'right'] as const;

export type SafePadding = Partial<Record<(typeof SIDES)[number], number>>;

/** The padding that keeps a page clear of notches and bars, as style variables; a side not honoured gets none. */
export function createSafeAreaVars(
  top: boolean,
  bottom: boolean,
  left: boolean,
  right: boolean,
  hasMinimum: boolean,
  minimum?: number | SafePadding,
): CSSProperties {
  const honoured = { top, bottom, left, right };
  const entries = SIDES.map((side) => {
    const least = typeof minimum === 'number' ? minimum : (minimum?.[side] ?? 0);
    const inset = `var(--zv-safe-area-inset-${side}, 0px)`;
    const padding = hasMinimum ? `max(${least}px, ${inset})` : inset;
    return [`--safe-area-${side}`, honoured[side] ? padding : '0px'];
  });
  return Object.fromEntries(entries);
}
