/*
 * Turns a table of currency codes into round icons: a coloured disc, a slanting shadow and a mark
 * on top. A mark is either a row of glyphs, which Mark scales and centres from the widths in
 * GLYPHS, or a ready drawing such as ETHER. The table is read once, while the module loads, and
 * each row goes through createBadge, whose draw function keeps that row's values. A new sign needs
 * its entry in GLYPHS before a row can use it.
 */
import type { ReactNode } from 'react';
import { createIcon } from '@/icons/createIcon';

/** Signs and letters drawn with one line, ten units high: their width and their path. */
const GLYPHS = {
  $: [
    6,
    'M6 2.300C5.600 1 4.500.600 3 .600 1.300.600.200 1.500.200 2.800.200 5.700 6 4.300 6 7.200 6 8.500 4.700 9.400 3 9.400 1.400 9.400.300 8.800 0 7.600M3-1v12',
  ],
  S: [
    6,
    'M6 2C5.600.700 4.500 0 3 0 1.300 0 .200 1.100.200 2.500.200 5.700 6 4.300 6 7.500 6 9 4.700 10 3 10 1.400 10 .300 9.200 0 7.900',
  ],
  '€': [7, 'M7 1.200A4.600 4.600 0 0 0 1.500 5 4.600 4.600 0 0 0 7 8.800M0 4h5M0 6h5'],
  '£': [
    6,
    'M6 2C5.500.600 4.600 0 3.600 0 2 0 1.400 1.200 1.600 2.800L2 6C2.200 8 1.500 9.400 0 10h6M0 5.500h4.500',
  ],
  '¥': [7, 'M0 0l3.500 5L7 0M3.500 5v5M1 5.500h5M1 7.700h5'],
  '₹': [6, 'M0 0h6M0 2.600h6M0 0h2C5.500 0 5.500 5.200 2 5.200H0L5 10'],
  '₿': [
    6,
    'M0 0v10M0 0h3C6.500 0 6.500 4.800 3 4.800H0M3 4.800C7 4.800 7 10 3 10H0M1.500-1.500V0M3.500-1.500V0M1.500 10v1.500M3.500 10v1.500',
  ],
  A: [7, 'M0 10 3.500 0 7 10M1.200 6.500h4.600'],
  C: [6.5, 'M6.500 1.800A4.200 5 0 1 0 6.500 8.200'],
  D: [6, 'M0 0v10h2C7.300 10 7.300 0 2 0Z'],
  F: [5, 'M5 0H0v10M0 4.800h4'],
  H: [6, 'M0 0v10M6 0v10M0 5h6'],
  K: [5, 'M0 0v10M5 0 0 6M1.800 4 5 10'],
  N: [6, 'M0 10V0l6 10V0'],
  R: [5.5, 'M0 10V0h2.500C6 0 6 5.300 2.500 5.300H0M2.800 5.300 5.500 10'],
  Z: [6, 'M0 0h6L0 10h6'],
  h: [4.5, 'M0 0v10M0 6.500C.800 3.300 4.500 3 4.500 6.200V10'],
  r: [3, 'M0 3.500V10M0 6.300C.500 4.300 1.600 3.500 3 3.700'],
  u: [4.5, 'M0 3.500v3.800C0 10.600 4.500 10.600 4.500 7.300V3.500M4.500 7V10'],
} as const;
type Glyph = keyof typeof GLYPHS;

interface Badge {
  disc: string;
  /** Signs and letters from left to right, or a drawing of its own. */
  mark: readonly Glyph[] | ReactNode;
  markColour?: string;
  size?: number;
  /**
   * The ring is drawn inside the disc's edge, so a wider rim covers more of the disc instead of
   * making the badge larger.
   */
  rim?: { colour: string; width: number };
}

const GREEN = '#00A546';
const BLUE = '#2772C7';
const RED = '#F33838';
const ORANGE = '#FF9500';

/**
 * Its coordinates are absolute and centred on x = 12.5, so it fits the default size of 25 and
 * would sit off centre in another. It brings its own fills, so markColour has no effect on it.
 */
const ETHER = (
  <>
    <path d="M12.500 4.500 7.500 12.800l5 3Z" fill="white" />
    <path d="m12.500 4.500 5 8.300-5 3Z" fill="#C8D2F8" />
    <path d="m12.500 10.500-5 2.300 5 3Z" fill="#C4CCF6" />
    <path d="m12.500 10.500 5 2.300-5 3Z" fill="#8097ED" />
    <path d="m7.500 14 5 7v-4Z" fill="white" />
    <path d="m17.500 14-5 7v-4Z" fill="#C8D2F8" />
  </>
);

const createBadge = (code: string, { disc, mark, markColour = 'white', size = 25, rim }: Badge) =>
  createIcon({
    name: code,
    size,
    kind: 'fixed',
    // The shadow's far corners lie outside the disc, so it needs the clip path to end at the round
    // edge. The names given to id and url must match, or the reference finds nothing.
    draw: ({ id, url }) => {
      const middle = size / 2;
      // Size 24 fills its whole canvas, while other sizes keep half a unit free around the disc:
      // 24 and 25 both give a radius of 12, and 26 gives 12.5.
      const radius = size === 24 ? middle : middle - 0.5;
      return (
        <>
          <defs>
            <clipPath id={id('disc')}>
              <circle cx={middle} cy={middle} r={radius} />
            </clipPath>
            <linearGradient id={id('shadow')} x1="0.2" y1="0.2" x2="0.8" y2="0.8">
              <stop stopOpacity="0.35" />
              <stop offset="1" stopOpacity="0" />
            </linearGradient>
          </defs>
          <circle cx={middle} cy={middle} r={radius} fill={disc} />
          <path
            d={`M${middle - 5} ${middle + 5.5} ${middle + 5} ${middle - 5.5}l14 14-10 11Z`}
            fill={url('shadow')}
            clipPath={url('disc')}
          />
          {rim && (
            <circle
              cx={middle}
              cy={middle}
              r={radius - rim.width / 2}
              stroke={rim.colour}
              strokeWidth={rim.width}
            />
          )}
          {isGlyphs(mark) ? <Mark glyphs={mark} middle={middle} colour={markColour} /> : mark}
        </>
      );
    },
  });

/**
 * Any array counts as glyphs, so a drawing of its own has to be a single element or fragment, as
 * ETHER is, and not an array of elements.
 */
const isGlyphs = (mark: Badge['mark']): mark is readonly Glyph[] => Array.isArray(mark);

/** The heights of one, two and three signs that fit the disc. */
const HEIGHTS = [11, 8, 6.5];
const GAP = 1.5;

function Mark({ glyphs, middle, colour }: { glyphs: readonly Glyph[]; middle: number; colour: string }) {
  // Glyphs are ten units high, so one sign is scaled by 1.1, two by 0.8 and three by 0.65; a
  // longer row falls back to 0.6.
  const scale = (HEIGHTS[glyphs.length - 1] ?? 6) / 10;
  const widths = glyphs.map((glyph) => GLYPHS[glyph][0]);
  // Adds a gap after each width, which suits the start of the next glyph; the full row has to take
  // the last gap off again.
  const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number + GAP, 0);
  // For H, K and $ the widths 6, 5 and 6 with two gaps make 20, scaled to 13, so on a middle of
  // 12.5 the row starts at 6 and ends at 19.
  const left = middle - ((sum(widths) - GAP) * scale) / 2;
  // The glyph itself is the key, so a mark must not repeat one. The stroke is divided by the scale
  // to stay 1.5 wide after scaling, whatever the number of signs.
  return glyphs.map((glyph, place) => (
    <path
      key={glyph}
      d={GLYPHS[glyph][1]}
      transform={`translate(${left + sum(widths.slice(0, place)) * scale} ${middle - 5 * scale}) scale(${scale})`}
      stroke={colour}
      strokeWidth={1.5 / scale}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ));
}

/**
 * Each key becomes both the icon's name and its key in currencyFlagIcons. The satisfies check
 * rejects a sign that GLYPHS lacks.
 */
const BADGES = {
  AED: { disc: GREEN, mark: ['D', 'h'] },
  AUD: { disc: BLUE, mark: ['A', '$'] },
  BTC: { disc: ORANGE, mark: ['₿'] },
  CAD: { disc: RED, mark: ['C', '$'] },
  CHF: { disc: RED, mark: ['F', 'r'] },
  CNH: { disc: RED, mark: ['¥'] },
  DKK: { disc: RED, mark: ['K', 'r'] },
  ETH: { disc: '#647FEC', mark: ETHER },
  EUR: { disc: BLUE, mark: ['€'] },
  GBP: { disc: BLUE, mark: ['£'] },
  HKD: { disc: RED, mark: ['H', 'K', '$'] },
  JPY: { disc: 'white', mark: ['¥'], markColour: '#BC002D', rim: { colour: '#CCCCCC', width: 0.75 } },
  NOK: { disc: '#F9A195', mark: ['K', 'r'], markColour: '#0B56A8' },
  NZD: { disc: BLUE, mark: ['N', 'Z', '$'] },
  SEK: { disc: BLUE, mark: ['K', 'r'], markColour: '#F4E46F' },
  SGD: { disc: RED, mark: ['S', '$'] },
  USD: { disc: GREEN, mark: ['$'] },
  ZAR: { disc: GREEN, mark: ['R'] },
  INR: { disc: ORANGE, mark: ['₹'] },
  CNY: { disc: RED, mark: ['¥'], size: 26, rim: { colour: 'white', width: 1 } },
  XAU: { disc: ORANGE, mark: ['A', 'u'], size: 24 },
} satisfies Record<string, Badge>;

/** Round badges by currency code. */
export const currencyFlagIcons = Object.fromEntries(
  Object.entries(BADGES).map(([code, badge]) => [code, createBadge(code, badge)]),
);
