/*
 * Holds two large pictures in fixed colours and one small line icon, which takes its stroke from
 * createIcon instead.
 */
import { createIcon } from '@/icons/createIcon';

/** A pile of documents under a magnifying glass. */
export const DisclosureIllustration = createIcon({
  name: 'DisclosureIllustration',
  size: 240,
  kind: 'fixed',
  // Both sheets have the same size, and the front one is moved 18 left and 16 down. The lens is
  // filled with white to hide the sheets beneath it, and its handle starts within the ring so that
  // no gap shows.
  draw: () => (
    <>
      <circle cx="120" cy="120" r="92" fill="#ECF5FD" />
      <rect x="88" y="56" width="84" height="108" rx="10" fill="#C3DEFA" />
      <rect x="70" y="72" width="84" height="108" rx="10" fill="#0F7AED" />
      <path d="M86 98h52M86 116h52M86 134h28" stroke="#fff" strokeWidth="6" strokeLinecap="round" />
      <circle cx="154" cy="156" r="22" fill="#fff" stroke="#38D200" strokeWidth="8" />
      <path d="m171 173 15 15" stroke="#38D200" strokeWidth="9" strokeLinecap="round" />
    </>
  ),
});

/** A globe with places that belong together. */
export const LinkedMarketsIllustration = createIcon({
  name: 'LinkedMarketsIllustration',
  size: [278, 240],
  kind: 'fixed',
  // Dashes of one unit with round caps look like dots, ten units apart. The dotted line starts and
  // ends at the centres of two of the places, which are painted last to cover its ends.
  draw: () => (
    <>
      <circle cx="139" cy="120" r="112" fill="#ECF5FD" />
      <circle cx="139" cy="120" r="76" fill="#0F7AED" />
      <g stroke="#C3DEFA" strokeWidth="2">
        <ellipse cx="139" cy="120" rx="36" ry="76" />
        <path d="M139 44v152M63 120h152M75 80h128M75 160h128" />
      </g>
      <path
        d="M52 150C60 60 150 20 214 62c28 20 30 76 2 120"
        stroke="#0C3A66"
        strokeWidth="3"
        strokeDasharray="1 9"
        strokeLinecap="round"
      />
      <g fill="#38D200" stroke="#fff" strokeWidth="5">
        <circle cx="52" cy="150" r="15" />
        <circle cx="200" cy="54" r="15" />
        <circle cx="216" cy="182" r="15" />
      </g>
    </>
  ),
});

/** A frame with the line of a price in it. */
export const AppIcon = createIcon({
  name: 'AppIcon',
  size: 24,
  kind: 'line',
  strokeWidth: 1.5,
  // The props in line come from createIcon and are spread on the path, so this icon names no
  // colour of its own.
  draw: ({ line }) => <path d="M3.5 3.5h17v17h-17zM3.5 17l5-4.5 4 3.5 8-6" {...line} />,
});
