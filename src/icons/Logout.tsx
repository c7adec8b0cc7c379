/*
 * Builds an open door from back to front: floor shadow, frame, opening, door leaf and knob, with a
 * green arrow leading out. The order matters because the leaf must cover part of the opening and
 * the knob must lie on the leaf.
 */
import { createIcon } from './createIcon';

export const Logout = /*#__PURE__*/ createIcon({
  name: 'Logout',
  size: [248, 141],
  kind: 'fixed',
  draw: () => (
    <>
      <ellipse cx="124" cy="130" rx="104" ry="6" fill="#E7F1FC" />
      <path d="M58 130V24a8 8 0 0 1 8-8h64a8 8 0 0 1 8 8v106Z" fill="#0B56A8" />
      <path d="M67 130V31a6 6 0 0 1 6-6h50a6 6 0 0 1 6 6v99Z" fill="#C3DEFA" />
      <path d="M67 130V27l39 12a6 6 0 0 1 4 5.7V130Z" fill="#0F7AED" />
      <circle cx="100" cy="86" r="4" fill="white" />
      <path
        d="M154 78h40m-16-16 16 16-16 16"
        stroke="#92E773"
        strokeWidth="9"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
