/*
 * Describes a folded paper bird as facets and draws it over a cloud. The cloud is ground and stays
 * within the card, while the bird is a figure and reaches past it to x 386.
 */
import { type CardArt, Cloud, createCardArt, type Facet, fillWith, Origami } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/**
 * Neighbouring facets repeat the same corners, so moving one means changing it in each facet that
 * has it, or a gap opens. A facet with four corners is shaded towards the mean of the last three:
 * the one starting at (300, 33) ends near (305.3, 45).
 */
const CRANE: readonly Facet[] = [
  // Tail
  {
    corners: [
      [386, 18],
      [322, 58],
      [315, 74],
    ],
    shades: ['#FFEEDA', '#E6BE69'],
  },
  {
    corners: [
      [386, 18],
      [315, 74],
      [340, 66],
    ],
    shades: ['#C39E4E', '#9E8754'],
  },
  // Raised wing
  {
    corners: [
      [257, 6],
      [300, 33],
      [290, 52],
    ],
    shades: ['#FFDDB2', '#F7C864'],
  },
  {
    corners: [
      [257, 6],
      [315, 28],
      [300, 33],
    ],
    shades: ['#FFEEDA', '#E9BE60'],
  },
  {
    corners: [
      [300, 33],
      [315, 28],
      [311, 55],
      [290, 52],
    ],
    shades: ['#F5CF7E', '#C1A25F'],
  },
  // Neck, head and beak
  {
    corners: [
      [247, 35],
      [262, 28],
      [264, 33],
    ],
    shades: ['#E2BB89', '#A9915C'],
  },
  {
    corners: [
      [262, 28],
      [281, 37],
      [264, 33],
    ],
    shades: ['#FFDDB2', '#E8C780'],
  },
  {
    corners: [
      [262, 28],
      [290, 52],
      [280, 62],
    ],
    shades: ['#FFEEDA', '#EDCE8B'],
  },
  // Body and lower wing
  {
    corners: [
      [266, 47],
      [290, 52],
      [300, 72],
    ],
    shades: ['#E8C780', '#C39E4E'],
  },
  {
    corners: [
      [290, 52],
      [311, 55],
      [300, 72],
    ],
    shades: ['#FFDDB2', '#E6BE69'],
  },
  {
    corners: [
      [311, 55],
      [322, 58],
      [315, 74],
      [300, 72],
    ],
    shades: ['#E2BB89', '#C1A25F'],
  },
  {
    corners: [
      [300, 72],
      [315, 74],
      [363, 91],
    ],
    shades: ['#FFEEDA', '#F5CF7E'],
  },
  {
    corners: [
      [315, 74],
      [340, 66],
      [363, 91],
    ],
    shades: ['#EDCE8B', '#9E8754'],
  },
];

/** A golden crane, folded of paper, over a cloud. */
const art: CardArt = {
  width: 386,
  drawGround: (brush) => <Cloud brush={brush} />,
  // Flat green copies of all facets go down first. The golden ones have the same outlines and
  // cover them, so green can show only faintly along the blended edges.
  drawFigure: (brush) => (
    <>
      {CRANE.map(({ corners }) => (
        <polygon key={corners.join(' ')} points={corners.join(' ')} {...fillWith('#49EDA9')} />
      ))}
      <Origami brush={brush} facets={CRANE} />
    </>
  ),
};

export const Others = /*#__PURE__*/ createCardArt(art);
/**
 * The 957 is 1343 less 386, the difference between the canvas widths.
 */
export const DesktopOthers = /*#__PURE__*/ createDesktopCardArt(art, { width: 1343, figureShift: [957, 3] });
