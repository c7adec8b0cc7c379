/*
 * Draws a phone with a bell on its screen and two notice cards across it. SVG paints in document
 * order, so the cards come last to lie over the phone.
 */
import { createIcon } from '@/icons/createIcon';

/**
 * Draws inside a shifted group, so its coordinates count from the card's own corner. The card at x
 * 62 ends at 232 and juts out left of the phone, which spans 108 to 242.
 */
const drawNotice = (x: number, y: number, colour: string) => (
  <g transform={`translate(${x} ${y})`}>
    <rect width="170" height="48" rx="12" fill="white" stroke="#C3DEFA" strokeWidth="2" />
    <circle cx="26" cy="24" r="12" fill={colour} />
    <path d="M50 18h74M50 31h100" stroke="#C3DEFA" strokeWidth="6" strokeLinecap="round" />
  </g>
);

/** A phone on which notices arrive. */
export const RegistrationIllustration = /*#__PURE__*/ createIcon({
  name: 'RegistrationIllustration',
  size: 350,
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="175" cy="175" r="150" fill="#ECF5FD" />
      <rect x="108" y="48" width="134" height="254" rx="24" fill="#0A2E51" />
      <rect x="116" y="56" width="118" height="238" rx="17" fill="#0474EC" />
      <path d="M160 68h30" stroke="#0A2E51" strokeWidth="7" strokeLinecap="round" />
      <g strokeWidth="5" strokeLinecap="round" strokeLinejoin="round">
        <path d="M153 133c5-5 6-10 6-17a16 16 0 0 1 32 0c0 7 1 12 6 17Z" stroke="white" />
        <path d="M169 142a6 6 0 0 0 12 0" stroke="#92E773" />
      </g>
      {drawNotice(62, 166, '#38D100')}
      {drawNotice(118, 224, '#0474EC')}
    </>
  ),
});
