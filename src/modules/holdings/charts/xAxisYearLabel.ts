import type { Plugin } from 'chart.js';
import { CHART_FONT_FAMILY, X_TICK_COLOR } from './chartLook';

/** Where a new year begins among the labels, and which one. */
export function findNewYear(labels: readonly unknown[]): { index: number; year: string } | undefined {
  const index = labels.findIndex(isJanuaryLabel);
  const year = /\b\d{4}\b/.exec(String(labels[index]))?.[0];
  return year ? { index, year } : undefined;
}

function isJanuaryLabel(label: unknown): boolean {
  return typeof label === 'string' && /\bjan\b|^1月/i.test(label);
}

/** Writes the year below the first January. */
export const xAxisYearLabel: Plugin = {
  id: 'xAxisYearLabel',
  afterDraw({ ctx, data, scales: { x } }) {
    const newYear = x && findNewYear(data.labels ?? []);
    if (!newYear) return;
    ctx.save();
    ctx.font = `400 10px ${CHART_FONT_FAMILY}`;
    ctx.fillStyle = X_TICK_COLOR;
    ctx.textAlign = 'center';
    ctx.textBaseline = 'top';
    ctx.fillText(newYear.year, x.getPixelForTick(newYear.index), x.bottom + 2);
    ctx.restore();
  },
};
