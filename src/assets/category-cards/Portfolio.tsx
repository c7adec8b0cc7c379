/*
 * Describes a paper boat as four shaded facets and draws it over the cloud, in both card widths.
 */
import { type CardArt, Cloud, createCardArt, type Facet, Origami } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/**
 * The left half of the hull is shaded from (254, 78) to about (297.3, 94), the mean of its other
 * corners.
 */
const BOAT: readonly Facet[] = [
  // Sails
  {
    corners: [
      [312, 14],
      [312, 74],
      [272, 74],
    ],
    shades: ['#FFEEDA', '#E6BE69'],
  },
  {
    corners: [
      [316, 22],
      [316, 74],
      [352, 74],
    ],
    shades: ['#E9BE60', '#9E8754'],
  },
  // Hull
  {
    corners: [
      [254, 78],
      [316, 78],
      [300, 102],
      [276, 102],
    ],
    shades: ['#FFDDB2', '#C39E4E'],
  },
  {
    corners: [
      [316, 78],
      [374, 78],
      [350, 102],
      [300, 102],
    ],
    shades: ['#F5CF7E', '#A9915C'],
  },
];

/** A golden paper boat over a cloud. */
const art: CardArt = {
  width: 378,
  drawGround: (brush) => <Cloud brush={brush} />,
  // As a figure it isn't clipped, so the hull's tip at 374 shows past the card's edge.
  drawFigure: (brush) => <Origami brush={brush} facets={BOAT} />,
};

export const Portfolio = /*#__PURE__*/ createCardArt(art);
export const DesktopPortfolio = /*#__PURE__*/ createDesktopCardArt(art, { width: 1341 });
