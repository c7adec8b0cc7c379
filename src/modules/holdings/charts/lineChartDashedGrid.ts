/*
 * A Chart.js plugin that draws a dashed line across the chart at each tick of the vertical axis.
 */
import type { Chart, Plugin } from 'chart.js';
import { GRID_DASH, GRID_LINE_COLOR } from './chartLook';

/**
 * A chart configuration may lack a type of its own, hence the check before reading it.
 */
const isLineChart = (chart: Chart) => 'type' in chart.config && chart.config.type === 'line';

/** Draws the horizontal lines of line charts, above the filled area and below the tooltip. */
export const lineChartDashedGrid: Plugin = {
  id: 'lineChartDashedGrid',
  afterDatasetsDraw(chart) {
    const { ctx, chartArea, scales } = chart;
    if (!isLineChart(chart) || !chartArea || !scales.y) return;
    const { left, right, top, bottom } = chartArea;
    // Without saving and restoring, the dashes would carry over to what is drawn next, such as the
    // tooltip.
    ctx.save();
    ctx.lineWidth = 1;
    ctx.strokeStyle = GRID_LINE_COLOR;
    ctx.setLineDash(GRID_DASH);
    for (let index = 0; index < scales.y.ticks.length; index++) {
      const y = scales.y.getPixelForTick(index);
      // Ticks outside the chart area get no line.
      if (y < top || y > bottom) continue;
      ctx.beginPath();
      ctx.moveTo(left, y);
      ctx.lineTo(right, y);
      ctx.stroke();
    }
    ctx.restore();
  },
};
