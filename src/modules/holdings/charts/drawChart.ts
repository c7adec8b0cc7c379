/*
 * Registers what the charts need from Chart.js when the module loads, and wraps a chart in two
 * functions that redraw and remove it. Callers thus never hold the chart itself.
 */
import {
  ArcElement,
  BarController,
  BarElement,
  CategoryScale,
  Chart,
  type ChartData,
  type ChartOptions,
  type ChartType,
  DoughnutController,
  Filler,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  Tooltip,
} from 'chart.js';
import { prefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { lineChartDashedGrid } from './lineChartDashedGrid';
import { xAxisYearLabel } from './xAxisYearLabel';

// Chart.js can draw only with registered parts, so a new chart type needs its controller, elements
// and scales here. Registered plugins run for all charts and must pick theirs themselves.
Chart.register(
  ArcElement,
  BarController,
  BarElement,
  CategoryScale,
  DoughnutController,
  Filler,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  Tooltip,
  lineChartDashedGrid,
  xAxisYearLabel,
);

export interface DrawnChart {
  show: (data: unknown, options: unknown) => void;
  remove: () => void;
}

export function drawChart<Type extends ChartType>(
  canvas: HTMLCanvasElement,
  type: Type,
  data: ChartData<Type>,
  options: ChartOptions<Type>,
): DrawnChart {
  // Must come before the chart is built, which reads the defaults.
  if (prefersReducedMotion()) Chart.defaults.animation = false;
  const chart = new Chart<ChartType>(canvas, { type, data, options: options as ChartOptions });
  return {
    show: (newData, newOptions) => {
      // Compares by identity: data changed in place is not redrawn.
      if (chart.config.data === newData && chart.config.options === newOptions) return;
      chart.data = newData as ChartData;
      chart.options = newOptions as ChartOptions;
      chart.update();
    },
    // Frees the canvas, which Chart.js refuses to use for a second chart before that.
    remove: () => chart.destroy(),
  };
}
