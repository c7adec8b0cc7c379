// The pictures of the mock catalogues are drawn here and travel in their addresses, so that they need no network.

const toAddress = (width: number, height: number, drawing: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${drawing}</svg>`,
  )}`;

/**
 * Line drawings as SVG path data on a 40 by 40 grid. They are stroked, not filled, and the offsets
 * and scales used below count on that grid.
 */
const GLYPHS = {
  account: 'M7 17 20 8l13 9zM11 17v11m6-11v11m6-11v11m6-11v11M7 32h26',
  card: 'M9 11h22a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V14a3 3 0 0 1 3-3zM6 17h28m-23 7h6',
  loan: 'M20 7a13 13 0 1 0 .01 0zM15 25l10-10m-9.5.5h.01m9 9h.01',
  invest: 'M8 8v24h25M13 25l6-7 5 4 8-10m-5 0h5v5',
  insurance: 'm20 7 11 4v9c0 7-5 11-11 14-6-3-11-7-11-14v-9zm-5 13 4 4 7-8',
  home: 'm7 19 13-11 13 11M11 17v15h18V17M17 32v-9h6v9',
  business: 'M7 14h26v17H7zm8 0V9h10v5M7 22h26m-13-2v5',
  gift: 'M8 15h24v6H8zm2 6v11h20V21M20 15v17m0-17c-9 0-6-12 0 0 6-12 9 0 0 0',
};
export type Glyph = keyof typeof GLYPHS;

/**
 * Gradient ends, lighter colour first, picked by number. The number wraps round, so callers can
 * pass a plain list index.
 */
const SHADES = [
  ['#0b56a8', '#061f4a'],
  ['#0f7f7a', '#073a44'],
  ['#a9853f', '#56401a'],
  ['#55606e', '#1b222c'],
  ['#7a3e6d', '#2f1a3d'],
  ['#2c8bd8', '#0c3a66'],
  ['#a4493d', '#4a1d22'],
];

/**
 * The place is an SVG transform. It scales the stroke as well, so at scale 3.2 the line of 1.8
 * comes out 5.76 wide.
 */
const drawGlyph = (glyph: Glyph, colour: string, place = '') =>
  `<path d="${GLYPHS[glyph]}" transform="${place}" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The ground has to come first in a drawing, since SVG paints later shapes on top. The fixed
 * gradient id does not clash, because each picture is a document of its own.
 */
function drawGround(width: number, height: number, shade: number, radius = 0) {
  // With seven shades, 9 becomes 9 % 7 = 2, the third pair.
  const [from, to] = SHADES[shade % SHADES.length] ?? [];
  return (
    `<linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    `<rect width="${width}" height="${height}" rx="${radius}" fill="url(#g)"/>` +
    `<circle cx="${width * 0.85}" cy="${height}" r="${height * 0.7}" fill="#fff" opacity=".08"/>`
  );
}

/**
 * Scaled by .85 the grid takes 34 units, which leaves 3 on each side.
 */
export const icon = (glyph: Glyph) =>
  toAddress(40, 40, drawGlyph(glyph, '#0b56a8', 'translate(3 3) scale(.85)'));

export const cardPicture = (shade: number) =>
  toAddress(
    80,
    50,
    `${drawGround(80, 50, shade, 5)}<rect x="9" y="17" width="12" height="9" rx="2" fill="#ecd9a0"/><path d="M9 38h26" stroke="#fff" stroke-width="2" opacity=".6"/>`,
  );

/**
 * The grid takes 40 × 1.4 = 56 units, so the offset of 12 centres it in 80.
 */
export const tilePicture = (glyph: Glyph, shade: number) =>
  toAddress(80, 80, drawGround(80, 80, shade, 8) + drawGlyph(glyph, '#fff', 'translate(12 12) scale(1.4)'));

export const widgetPicture = toAddress(
  100,
  90,
  `<circle cx="76" cy="70" r="56" fill="#ecf5fd"/>${drawGlyph('invest', '#0b56a8', 'translate(32 26) scale(1.4)')}`,
);

/**
 * The texts go into the markup as they are, so they must hold no ampersand or angle bracket. SVG
 * text does not wrap either: a line has to end before the glyph, which starts at 570.
 */
export const stripPicture = (headline: string, line: string) =>
  toAddress(
    740,
    220,
    `${drawGround(740, 220, 1)}${drawGlyph('insurance', '#fff', 'translate(570 45) scale(3.2)')}` +
      `<g fill="#fff"><text x="32" y="100" font-size="36" font-weight="600">${headline}</text><text x="32" y="146" font-size="25">${line}</text></g>`,
  );

/**
 * The glyph starts at 126 from the top, below both lines of text, so a long line does not run into
 * it.
 */
export const bannerPicture = (headline: string, line: string, glyph: Glyph, shade: number) =>
  toAddress(
    340,
    238,
    `${drawGround(340, 238, shade)}${drawGlyph(glyph, '#fff', 'translate(224 126) scale(2.4)')}` +
      `<g fill="#fff"><text x="24" y="60" font-size="23" font-weight="600">${headline}</text><text x="24" y="88" font-size="15">${line}</text></g>`,
  );
