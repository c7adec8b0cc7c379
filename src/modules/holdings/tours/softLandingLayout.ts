import type { CSSProperties } from 'react';

export interface Rect {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface PanelSize {
  width: number;
  height: number;
}

/** "left": the target lies in the menu at the left edge, and the panel beside it. "top": the panel stands above it. */
export type SoftLandingPlacement = 'left' | 'top';

/** Where the panel stands, and the line with a ball that joins its arrow to the target. */
export interface SoftLandingLayout {
  panelPositionStyle?: CSSProperties;
  panelArrowClassName: 'arrowBottom' | 'arrowLeft';
  connectorStyle?: CSSProperties;
  anchorBallStyle?: CSSProperties;
}

/** In pixels of the screen; the style sheet draws arrow, border, line and ball to them. */
const SOFT_LANDING_LAYOUT = {
  panelGap: 42,
  viewportMargin: 16,
  arrowDepth: 12,
  ballRadius: 5,
  arrowInset: 11,
  border: 1,
  /** By how much the line runs into the arrow and into the ball. */
  overlap: 1,
} as const;

const { panelGap, viewportMargin, arrowDepth, ballRadius, arrowInset, border, overlap } = SOFT_LANDING_LAYOUT;

/** Where there is no room, the low end wins. */
const clampToRange = (value: number, low: number, high: number): number =>
  Math.min(Math.max(value, low), Math.max(low, high));

const clampToWindow = (value: number, size: number, windowSize: number): number =>
  Math.round(clampToRange(value, viewportMargin, windowSize - size - viewportMargin));

/** Without a target the panel stands in the middle of the window. */
export function getSoftLandingLayout(
  target: Rect | undefined,
  panel: PanelSize,
  placement: SoftLandingPlacement,
): SoftLandingLayout {
  if (!target) return { panelArrowClassName: 'arrowBottom' };
  return placement === 'left' ? placePanelRight(target, panel) : placePanelAbove(target, panel);
}

function placePanelAbove(target: Rect, { width, height }: PanelSize): SoftLandingLayout {
  const middle = target.left + target.width / 2;
  const targetTop = Math.round(target.top);
  const centre = Math.round(
    clampToRange(middle, width / 2 + viewportMargin, window.innerWidth - width / 2 - viewportMargin),
  );
  const top = clampToWindow(target.top - height - panelGap, height, window.innerHeight);
  const arrow = Math.round(
    clampToRange(width / 2 + Math.round(middle) - centre, arrowInset, width - arrowInset),
  );

  const lineLeft = centre - width / 2 + border + arrow;
  const lineTop = top + height + arrowDepth - overlap;
  const lineHeight = Math.max(targetTop - ballRadius - lineTop + overlap, 0);
  return {
    panelPositionStyle: {
      left: centre,
      top,
      transform: 'translateX(-50%)',
      '--panel-arrow-left': `${arrow}px`,
    } as CSSProperties,
    panelArrowClassName: 'arrowBottom',
    connectorStyle: { left: lineLeft, top: lineTop, width: 1, height: lineHeight },
    anchorBallStyle: { left: lineLeft, top: targetTop },
  };
}

function placePanelRight(target: Rect, { width, height }: PanelSize): SoftLandingLayout {
  const middle = Math.round(target.top + target.height / 2);
  const targetRight = Math.round(target.left + target.width);
  const top = clampToWindow(middle - height / 2, height, window.innerHeight);
  const left = clampToWindow(targetRight + panelGap, width, window.innerWidth);
  const arrow = Math.round(clampToRange(middle - top, arrowInset, height - arrowInset));

  const lineTop = top + border + arrow;
  const lineLeft = targetRight + ballRadius - overlap;
  const lineWidth = Math.max(left - arrowDepth + overlap - lineLeft, 0);
  return {
    panelPositionStyle: { left, top, '--panel-arrow-top': `${arrow}px` } as CSSProperties,
    panelArrowClassName: 'arrowLeft',
    connectorStyle: { left: lineLeft, top: lineTop, width: lineWidth, height: 1 },
    anchorBallStyle: { left: targetRight, top: lineTop },
  };
}
