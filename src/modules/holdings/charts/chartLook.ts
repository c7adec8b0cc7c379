export const CHART_FONT_FAMILY = 'ZVOstrelSans, "ZV Ostrel Sans", sans-serif';
export const X_TICK_COLOR = '#669BD7';
export const Y_TICK_COLOR = '#6D6A6A';
export const GRID_LINE_COLOR = '#BBDBFF';
export const GRID_DASH = [1, 1];
/** Stands in place of each figure that the client has hidden. */
export const PRIVACY_MASK_TEXT = '✱✱✱✱';

/** Room for the year below the months. */
const BOTTOM_PADDING = 28;
const tickFont = (size: number, weight: number) => ({
  family: CHART_FONT_FAMILY,
  size,
  weight,
  lineHeight: 1,
});

/** What the charts of months have in common. */
export const monthChartLook = {
  responsive: true,
  maintainAspectRatio: false,
  layout: { padding: { bottom: BOTTOM_PADDING } },
  xTicks: { color: X_TICK_COLOR, font: tickFont(10, 400), padding: 8, maxRotation: 0, autoSkip: false },
  tickFont,
  tooltip: {
    enabled: true,
    intersect: false,
    yAlign: 'bottom',
    backgroundColor: '#fff',
    cornerRadius: 4,
    caretSize: 5,
    displayColors: false,
    bodyFont: { size: 10, weight: 700 },
  },
} as const;
