/*
 * Outlines a card with a short bar to its left and half a cogwheel on its right edge. Card, bar,
 * cog and hub are all centred on y 15.5, so a vertical move has to shift the four together.
 */
import { createIcon } from './createIcon';

export const MenuIconServices = /*#__PURE__*/ createIcon({
  name: 'MenuIconServices',
  size: 30,
  kind: 'line',
  strokeWidth: 1.4,
  draw: ({ stroke, line }) => (
    <>
      <path d="M8.5 8h16a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2V10a2 2 0 0 1 2-2Z" {...line} />
      <path d="M3.5 13v5" {...line} />
      <path
        d="M26.50 9.90L25.53 9.99L25.39 11.35L24.35 11.78L23.29 10.91L21.91 12.29L22.78 13.35L22.35 14.39L20.99 14.53L20.99 16.47L22.35 16.61L22.78 17.65L21.91 18.71L23.29 20.09L24.35 19.22L25.39 19.65L25.53 21.01L26.50 21.10"
        {...stroke}
        strokeLinejoin="round"
      />
      <path d="M26.5 13.4a2.1 2.1 0 0 0 0 4.2" {...stroke} strokeLinejoin="round" />
    </>
  ),
});
