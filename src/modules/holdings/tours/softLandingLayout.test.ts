/*
 * Checks the pixel arithmetic of getSoftLandingLayout for both placements, in a window held at
 * 1280 by 800 so that the clamped results can be foretold.
 */
import { beforeEach, expect, it } from 'vitest';
import { getSoftLandingLayout, type PanelSize, type Rect } from './softLandingLayout';

beforeEach(() => {
  window.innerWidth = 1280;
  window.innerHeight = 800;
});

const rect = (left: number, top: number, width: number, height: number): Rect => ({
  left,
  top,
  width,
  height,
});
const size = (width: number, height: number): PanelSize => ({ width, height });

// In the second case the target's middle, 20, is pushed to 166 (half the panel plus the margin),
// so the arrow would fall at 150 + 20 - 166 = 4 and is held at 11. In the third the top, 100 - 200
// - 42 = -142, becomes 16, and the line gets height 0 instead of a negative one.
it.each([
  {
    place: 'above its target',
    target: rect(600, 500, 200, 100),
    panelPositionStyle: { left: 700, top: 258, '--panel-arrow-left': '150px' },
    connectorStyle: { left: 701, top: 469, height: 27 },
    anchorBallStyle: { left: 701, top: 500 },
  },
  {
    place: 'within the left edge of the window',
    target: rect(0, 500, 40, 100),
    panelPositionStyle: { left: 166, top: 258, '--panel-arrow-left': '11px' },
    connectorStyle: { left: 28, top: 469, height: 27 },
    anchorBallStyle: { left: 28, top: 500 },
  },
  {
    place: 'over a target that leaves no room above it',
    target: rect(600, 100, 200, 100),
    panelPositionStyle: { top: 16 },
    connectorStyle: { top: 227, height: 0 },
    anchorBallStyle: { top: 100 },
  },
])('places the panel $place', ({ target, place: _, ...expected }) => {
  // Compares just the keys a case names, so the third case can leave out the horizontal values.
  expect(getSoftLandingLayout(target, size(300, 200), 'top')).toMatchObject(expected);
});

it('places the panel beside an entry of the menu', () => {
  expect(getSoftLandingLayout(rect(0, 300, 88, 78), size(300, 180), 'left')).toMatchObject({
    panelPositionStyle: { left: 130, top: 249, '--panel-arrow-top': '90px' },
    panelArrowClassName: 'arrowLeft',
    connectorStyle: { left: 92, top: 340, width: 27 },
    anchorBallStyle: { left: 88, top: 340 },
  });
});
