/*
 * Describes a paper plane as shaded facets and draws it over the cloud, in both card widths.
 */
import { type CardArt, Cloud, createCardArt, type Facet, Origami } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/**
 * Facets that meet at the nose list (239, 23.9) first, so their shading starts there. Later facets
 * are painted over earlier ones.
 */
const PLANE: readonly Facet[] = [
  {
    corners: [
      [239, 23.9],
      [377.7, 17.6],
      [338, 58.5],
    ],
    shades: ['#FFF0DD', '#E6BE69'],
  },
  {
    corners: [
      [239, 23.9],
      [338, 58.5],
      [341, 81],
      [326, 68],
    ],
    shades: ['#FFDDB2', '#C39E4E'],
  },
  {
    corners: [
      [359.5, 58.5],
      [341, 81],
      [338, 58.5],
      [346, 50.2],
    ],
    shades: ['#FFDDB2', '#A9915C'],
  },
  {
    corners: [
      [239, 23.9],
      [326, 68],
      [323, 100.3],
    ],
    shades: ['#FFF0DD', '#E6BE69'],
  },
];

/** A golden paper plane over a cloud. */
const art: CardArt = {
  width: 378,
  drawGround: (brush) => <Cloud brush={brush} />,
  drawFigure: (brush) => <Origami brush={brush} facets={PLANE} />,
};

export const ShortTerm = /*#__PURE__*/ createCardArt(art);
/**
 * The 963 is 1341 less 378, the difference between the canvas widths.
 */
export const DesktopShortTerm = /*#__PURE__*/ createDesktopCardArt(art, {
  width: 1341,
  figureShift: [963, 3],
});
