/*
 * Draws a green bulb above two blue slanted bars. The bars have round ends of radius 2.5 and the
 * same slope, 1 up for 5 across (2.02 over 10.1, 0.72 over 3.6), which keeps them parallel.
 */
import { createIcon } from './createIcon';

export const Herolightbulb = /*#__PURE__*/ createIcon({
  name: 'Herolightbulb',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M13 24.5A19 19 0 1 1 49 33l-.04.08-.45.83-4.74 8.8a1.5 1.5 0 0 1-1.32.79h-20.9a1.5 1.5 0 0 1-1.32-.79l-4.74-8.8-.45-.83L15 33c-1.28-2.56-2-5.45-2-8.5"
        fill="#38D200"
      />
      <path
        d="M25 50a2.5 2.5 0 0 0 2.94 1.96l10.1-2.02a2.5 2.5 0 0 0-.98-4.9l-10.1 2.02A2.5 2.5 0 0 0 25 50"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M28.5 56.5a2.5 2.5 0 0 0 2.94 1.96l3.6-.72a2.5 2.5 0 0 0-.98-4.9l-3.6.72a2.5 2.5 0 0 0-1.96 2.94"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
