/*
 * A leaf in one closed path, notched from the lower left to a point at (9.3, 6.7).
 */
import { createIcon } from './createIcon';

export const ESG = /*#__PURE__*/ createIcon({
  name: 'ESG',
  size: 16,
  kind: 'line',
  draw: ({ stroke }) => (
    <path d="M13.75 2.25C14 8.6 11.4 13.2 5.2 12.9L9.3 6.7 3.1 10.8C2.8 4.6 7.4 2 13.75 2.25Z" {...stroke} />
  ),
});
