/**
 * Holds the two-coloured drawings as ready elements, built from two kinds of path: filled areas
 * and thick rounded strokes. Outlines are plain strings, so shapes used more than once are shared
 * and several can be joined into one path. The elements carry no size of their own; whoever places
 * them scales the square of 48.
 */
export const BLUE = '#0F7AED';
export const GREEN = '#38D200';
const SECOND_BLUE = '#0473EA';

/**
 * Under the even-odd rule, overlapping outlines in one path would leave a hole where they cross.
 * The shapes joined here lie apart, so they are filled whole.
 */
const area = (outline: string, color: string) => <path d={outline} fill={color} fillRule="evenodd" />;

/**
 * Sets no fill, so a closed band takes the fill it inherits from the icon around it. The round
 * caps matter: the calendar's zero-length strokes (h0) show as dots of the stroke's width, and
 * with SVG's default caps they would not show. Round joins also give the wallet its soft corners,
 * where a band and an area share one outline.
 */
const band = (outline: string, color: string, width = 4) => (
  <path d={outline} stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
);

/**
 * A circle as two half arcs, since one SVG arc cannot end where it starts. disc(24, 24, 13) starts
 * at the left edge, x = 11, goes to x = 37 and comes back. It opens with an absolute M and closes
 * with z, so it can be joined before or after another closed outline.
 */
const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/**
 * From x = 13 to 35, with a torn lower edge: four steps of 5.5 run back along the 22 units,
 * between y = 39 and 36.
 */
const BILL = 'M16 9h16a3 3 0 0 1 3 3v27l-5.5-3-5.5 3-5.5-3-5.5 3V12a3 3 0 0 1 3-3z';
/**
 * Its top lies at y = 26. A head joined to it must end above that, as disc(22, 17, 6) does at 23.
 */
const SHOULDERS = 'M11 36c0-6 5-10 12-10s12 4 12 10a2 2 0 0 1-2 2H13a2 2 0 0 1-2-2z';
/**
 * Starts with a small m, which SVG reads as absolute only at the start of a path. It must
 * therefore come first when joined, as it does in bank; after another outline it would shift.
 */
const ROOF = 'm10 20 14-10 14 10';

/** The blue and green drawings, each on a square of 48 with room for a round frame. */
export const filled = {
  exchange: (
    <>
      {band('m13 21 7-7', BLUE, 8)}
      {area('M27 10a12 12 0 0 1 12 12H27z', BLUE)}
      {area('M17 26h22v1a11 11 0 0 1-22 0z', GREEN)}
    </>
  ),
  arrows: (
    <>
      {band('M13 17h22m-6-6 6 6-6 6', GREEN)}
      {band('M35 31H13m6-6-6 6 6 6', BLUE)}
    </>
  ),
  scan: (
    <>
      {band('M12 17v-5h6m12 0h6v5m0 14v5h-6m-12 0h-6v-5', BLUE)}
      {band('M9.75 24h28.5', GREEN, 4.5)}
    </>
  ),
  hand: (
    <>
      {area('M9 29c5-3 9-3 13-1h5a2 2 0 0 1 1 4l8-4c3-1 4 2 2 4l-11 7-18-3z', BLUE)}
      {band('m17 13 7 7 7-7', GREEN)}
    </>
  ),
  calendar: (
    <>
      {band('M15 14h18a4 4 0 0 1 4 4v15a4 4 0 0 1-4 4H15a4 4 0 0 1-4-4V18a4 4 0 0 1 4-4z', BLUE, 3)}
      {band('M18 24h0m6 0h0m6 0h0M18 30h0m6 0h0', BLUE, 3.5)}
      {band('M18 10v7m12-7v7', GREEN)}
    </>
  ),
  ring: (
    <>
      {band(disc(21, 24, 10), SECOND_BLUE, 5)}
      {area(disc(35, 24, 5), GREEN)}
    </>
  ),
  cards: (
    <>
      {band('m11 17 18-5 3 11-18 5z', BLUE, 5)}
      {band('M18 24h19v11H18z', GREEN, 5)}
    </>
  ),
  house: (
    <>
      {area('m24 17 11 8v14h-8v-8h-6v8h-8V25z', BLUE)}
      {band(ROOF, GREEN)}
    </>
  ),
  houseOnBar: (
    <>
      {area('m24 8 14 11v14H27v-9h-6v9H10V19z', BLUE)}
      {band('M12 38h24', GREEN)}
    </>
  ),
  bank: (
    <>
      {band(`${ROOF}M14 26v11m20-11v11`, GREEN)}
      {band('M24 24v13', SECOND_BLUE)}
    </>
  ),
  person: (
    <>
      {area(SHOULDERS, BLUE)}
      {area(disc(23, 16, 7), GREEN)}
    </>
  ),
  addPerson: (
    <>
      {area(SHOULDERS + disc(22, 17, 6), BLUE)}
      {band('M35 14v8m-4-4h8', GREEN, 3)}
    </>
  ),
  globe: (
    <>
      {band(`${disc(24, 24, 13)}M24 11c-8 7-8 19 0 26 8-7 8-19 0-26`, BLUE, 3)}
      {band('M10 24h28', GREEN)}
    </>
  ),
  paperPlane: (
    <>
      {area('M37 11 8 22l11 5z', GREEN)}
      {area('M38 12 21 29l6 11z', BLUE)}
    </>
  ),
  wallet: (
    <>
      {band('M13 16h22v17H13z', BLUE, 6)}
      {area('M13 16h22v17H13z', BLUE)}
      {band('M31 25h7', GREEN, 7)}
    </>
  ),
  links: (
    <>
      {band(disc(18, 24, 8), BLUE)}
      {band(disc(30, 24, 8), GREEN)}
    </>
  ),
  bill: (
    <>
      {area(BILL, BLUE)}
      {band('M19 18h10m-10 7h6', GREEN, 3)}
    </>
  ),
  addBill: (
    <>
      {area(BILL, BLUE)}
      {band('M24 17v10m-5-5h10', GREEN, 3)}
    </>
  ),
  percent: (
    <>
      {band('M34 13 14 35', BLUE)}
      {area(disc(16, 16, 5) + disc(32, 32, 5), GREEN)}
    </>
  ),
  phone: (
    <>
      {band('M15 10h18v28H15z', BLUE)}
      {band('M22 32h4', GREEN)}
    </>
  ),
  clock: (
    <>
      {band(disc(24, 24, 13), BLUE)}
      {band('M24 17v7l5 4', GREEN)}
    </>
  ),
  repeat: (
    <>
      {band('M35 30a12.5 12.5 0 1 1 0-12', BLUE)}
      {band('M37 11v8h-8', GREEN)}
    </>
  ),
  cancel: (
    <>
      {band(disc(24, 24, 13), BLUE)}
      {band('m19 19 10 10m0-10L19 29', GREEN)}
    </>
  ),
};
