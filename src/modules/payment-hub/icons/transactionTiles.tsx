/*
 * Makes the tiles that stand beside payments: a bordered rounded square, a diagonal gradient
 * inside it and a line motif on top. One factory draws them all, and each tile gives its name, its
 * outline and, where it differs, a palette or stroke width. All outlines are made on a square of
 * 36.
 */
import { createIcon } from '@/icons/createIcon';

const BLUE = { base: '#fff', light: '#F7FBFF', deep: '#A9C7E9', motif: '#2772C7', height: 36 };
/**
 * With a base of 'none' the rim between the border and the gradient stays transparent. The icon is
 * 37 high, while the tile itself stays at 36.
 */
const TEAL = { base: 'none', light: '#D0F6F2', deep: '#9FCED4', motif: '#0083B3', height: 37 };

/**
 * The last argument and each of its fields have defaults, so a caller names only what differs.
 */
function createTile(name: string, outline: string, { palette = BLUE, strokeWidth = 1.5 } = {}) {
  return createIcon({
    name,
    size: [36, palette.height],
    kind: 'fixed',
    strokeWidth,
    // The shift centres the tile in a taller icon: (37 - 36) / 2 = 0.5 for TEAL and 0 for BLUE.
    // The border's half-unit inset keeps its stroke of 1 wholly within the square of 36.
    draw: ({ id, url, line }) => (
      <g transform={`translate(0 ${(palette.height - 36) / 2})`}>
        <linearGradient id={id('tile')} x2="1" y2="1">
          <stop stopColor={palette.light} />
          <stop offset="1" stopColor={palette.deep} />
        </linearGradient>
        <rect
          x="0.5"
          y="0.5"
          width="35"
          height="35"
          rx="9.5"
          fill={palette.base}
          stroke="#EEEEEE"
          strokeWidth="1"
        />
        <rect x="2" y="2" width="32" height="32" rx="8" fill={url('tile')} />
        <path d={outline} {...line} stroke={palette.motif} />
      </g>
    ),
  });
}

export const SvgArrowUpRight = createTile('SvgArrowUpRight', 'M12.5 23.5l11-11M15 12.5h8.5V21');

export const SvgBillPaymentBorder = createTile(
  'SvgBillPaymentBorder',
  'M16 26h-5V10h13v8M14.5 14h6m-6 4h4M19.5 24h7M24 21.5l2.5 2.5-2.5 2.5',
);

export const SvgCardPaymentBorder = createTile(
  'SvgCardPaymentBorder',
  'M16 23.5H9.5v-12h17V17M9.5 15.5h17M19.5 23h7M24 20.5l2.5 2.5-2.5 2.5',
  { strokeWidth: 1.36364 },
);

export const SvgGlobeArrowDownLeft = createTile(
  'SvgGlobeArrowDownLeft',
  'M18 26a8 8 0 1 1 8-8H10m8 8c-4.5-4-4.5-12 0-16 2.5 2.5 3.3 5 3.3 8M26.5 21.5l-5 5m0-4v4h4',
);

/**
 * The one tile with the TEAL palette, and so the one with a height of 37.
 */
export const SvgArrowsLeftRight = createTile('SvgArrowsLeftRight', 'M12 18l8-8m-5 0h5v5M24 18l-8 8m0-5v5h5', {
  palette: TEAL,
  strokeWidth: 1.51626,
});
