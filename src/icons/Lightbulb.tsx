/*
 * Outlines a bulb above two base lines, 4 and then 2.5 units wide, both centred on x 8.
 */
import { createIcon } from './createIcon';

export const Lightbulb = /*#__PURE__*/ createIcon({
  name: 'Lightbulb',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M6 12.5h4" {...line} />
      <path d="M6.75 14.5h2.5" {...line} />
      <path d="M6 10.5v-.1c0-.6-.35-1-.8-1.4a4.4 4.4 0 1 1 5.6 0c-.45.4-.8.8-.8 1.4v.1" {...line} />
    </>
  ),
});
