/*
 * Shows the tooltip of the doughnut charts as an element of the page instead of on the canvas. For
 * each tooltip event the handler finds the item under the pointer, fills the shared element,
 * measures it and then places it; with no item it hides the element. The items must be in the
 * order of the slices, because they are found by index.
 */
import type { Chart, TooltipModel } from 'chart.js';
import { PRIVACY_MASK_TEXT } from './chartLook';

const TOOLTIP_ID = 'pie-chart-tooltip';
const TOOLTIP_VIEWPORT_MARGIN = 8;
const TOOLTIP_ANCHOR_GAP = 10;

export interface PieTooltipItem {
  label: string;
  percentage: number;
  color: string;
}

/** One element serves all allocation charts of the page. */
function ensurePieTooltipElement(): HTMLElement {
  // Looked up by id each time, so there is no reference to keep and no second element.
  const present = document.getElementById(TOOLTIP_ID);
  if (present) return present;
  const element = document.createElement('div');
  element.id = TOOLTIP_ID;
  element.ariaHidden = 'true';
  Object.assign(element.style, {
    position: 'fixed',
    top: '0',
    left: '0',
    zIndex: '10010',
    display: 'flex',
    alignItems: 'center',
    gap: '6px',
    padding: '6px 10px',
    borderRadius: '6px',
    background: '#000',
    color: '#fff',
    fontSize: '12px',
    fontWeight: '500',
    whiteSpace: 'nowrap',
    pointerEvents: 'none',
    opacity: '0',
    visibility: 'hidden',
  });
  // The handler finds these three by position, so their order must not change.
  const [swatch, label, value] = ['swatch', 'label', 'value'].map((part) => {
    const span = document.createElement('span');
    span.className = `pie-chart-tooltip__${part}`;
    return span;
  }) as [HTMLElement, HTMLElement, HTMLElement];
  Object.assign(swatch.style, { width: '8px', height: '8px', borderRadius: '20%', flexShrink: '0' });
  value.style.fontWeight = '700';
  element.append(swatch, label, value);
  document.body.append(element);
  return element;
}

export function hidePieTooltip(): void {
  const element = document.getElementById(TOOLTIP_ID);
  // Does nothing if no tooltip has been shown yet. The element hangs on the body, so it does not
  // go away with a chart.
  if (element) Object.assign(element.style, { opacity: '0', visibility: 'hidden' });
}

/** Shows the class under the pointer in the tooltip of the page. */
export function createPieTooltipHandler(items: readonly PieTooltipItem[], isPrivacyMode: boolean) {
  return ({ chart, tooltip }: { chart: Chart; tooltip: TooltipModel<'doughnut'> }) => {
    // Without a data point the index is -1, which finds no item and leads to hiding.
    const item = items[tooltip.dataPoints?.[0]?.dataIndex ?? -1];
    if (tooltip.opacity === 0 || !item) {
      hidePieTooltip();
      return;
    }
    const element = ensurePieTooltipElement();
    const [swatch, label, value] = element.children as unknown as HTMLElement[];
    if (swatch) swatch.style.background = item.color;
    if (label) label.textContent = item.label;
    // Only the figure is masked; the name and the colour of the class stay visible.
    if (value) value.textContent = isPrivacyMode ? PRIVACY_MASK_TEXT : `${item.percentage}%`;
    Object.assign(element.style, { opacity: '1', visibility: 'visible' });

    // The caret is measured from the canvas and the element is fixed to the viewport, so the
    // canvas's own place has to be added.
    const canvas = chart.canvas.getBoundingClientRect();
    // The size must be read after the texts are set, since the width follows from them.
    const place = positionPieTooltip(
      { x: canvas.left + tooltip.caretX, y: canvas.top + tooltip.caretY },
      { width: element.offsetWidth, height: element.offsetHeight },
      { width: window.innerWidth, height: window.innerHeight },
    );
    Object.assign(element.style, { left: `${place.left}px`, top: `${place.top}px` });
  };
}

interface Size {
  width: number;
  height: number;
}

/** Above the anchor, or below it where there is no room, and always inside the viewport. */
export function positionPieTooltip(anchor: { x: number; y: number }, tooltip: Size, viewport: Size) {
  const margin = TOOLTIP_VIEWPORT_MARGIN;
  // Caps the far edge: with 400 of room and a size of 100, the place is at most 292. If the
  // tooltip is larger than the room, the cap is the margin.
  const limit = (place: number, size: number, room: number) =>
    Math.min(place, Math.max(room - size - margin, margin));
  // With the anchor at 30 and a height of 28 this gives -8, which is less than the margin, so the
  // tooltip goes below, to 40.
  const above = anchor.y - tooltip.height - TOOLTIP_ANCHOR_GAP;
  return {
    left: limit(Math.max(anchor.x - tooltip.width / 2, margin), tooltip.width, viewport.width),
    top: limit(above < margin ? anchor.y + TOOLTIP_ANCHOR_GAP : above, tooltip.height, viewport.height),
  };
}
