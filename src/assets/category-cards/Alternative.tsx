/*
 * Describes a folded paper figure as flat facets and makes a card image of it in two widths.
 * Origami shades each facet from its first corner, so the order of corners matters as well as
 * their places.
 */
import { type CardArt, createCardArt, type Facet, Origami } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/**
 * The first facet is shaded from (331, 17) to (316, 56), the mean of its other two corners.
 */
const FORTUNE_TELLER: readonly Facet[] = [
  {
    corners: [
      [331, 17],
      [301, 45],
      [331, 67],
    ],
    shades: ['#DDC19E', '#B59F70'],
  },
  {
    corners: [
      [331, 17],
      [362, 44],
      [331, 67],
    ],
    shades: ['#FCE0BD', '#D2B26D'],
  },
  {
    corners: [
      [284, 39],
      [331, 67],
      [303, 84],
    ],
    shades: ['#E2BB89', '#9C8655'],
  },
  {
    corners: [
      [379.8, 37],
      [331, 67],
      [360, 83],
    ],
    shades: ['#E9CAA4', '#9C8655'],
    end: 0.859,
  },
  {
    corners: [
      [284, 39],
      [303, 84],
      [291, 73],
    ],
    shades: ['#FFEEDA', '#F5CF7E'],
  },
  {
    corners: [
      [379.8, 37],
      [360, 83],
      [373, 71],
    ],
    shades: ['#DDC19E', '#B59F70'],
  },
  {
    corners: [
      [331, 67],
      [303, 84],
      [331, 114],
    ],
    shades: ['#F3CF82', '#FCE0BD'],
  },
  {
    corners: [
      [331, 67],
      [360, 83],
      [331, 114],
    ],
    shades: ['#F0CDA1', '#D7AE57'],
  },
];

/** A golden fortune teller, folded of paper. */
const art: CardArt = {
  width: 380,
  divider: 'solid',
  // Drawn outside the card's clip, so the corner at 379.8 can reach past the card's edge at 372.
  drawFigure: (brush) => <Origami brush={brush} facets={FORTUNE_TELLER} />,
};

export const Alternative = /*#__PURE__*/ createCardArt(art);
/**
 * The shift of 959 is 1339 less 380, the difference between the two canvas widths.
 */
export const DesktopAlternative = /*#__PURE__*/ createDesktopCardArt(art, {
  width: 1339,
  figureShift: [959, 0],
});
