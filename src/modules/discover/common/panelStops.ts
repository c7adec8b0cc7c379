/** Offsets in px from the panel's place in the page; the raised one is the smaller. */
export interface PanelStops {
  topY: number;
  bottomY: number;
}

export const clampOffset = (offset: number, { topY, bottomY }: PanelStops) =>
  Math.min(Math.max(offset, topY), bottomY);

/** The stop that a released panel goes to: the nearer one, and from the very middle the lower. */
export const findNearerStop = (offset: number, { topY, bottomY }: PanelStops): keyof PanelStops =>
  Math.abs(offset - topY) < Math.abs(offset - bottomY) ? 'topY' : 'bottomY';

/** Content that is seen whole at rest has no reason to move. */
export const isDraggable = (contentHeight: number, panelHeight: number, { topY }: PanelStops) =>
  contentHeight >= panelHeight - Math.abs(topY);
