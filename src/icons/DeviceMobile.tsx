/*
 * Outlines a phone 8 wide and 13.5 tall, with crossbars 2.5 units in from its top and bottom
 * edges.
 */
import { createIcon } from './createIcon';

export const DeviceMobile = /*#__PURE__*/ createIcon({
  name: 'DeviceMobile',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5 1.25h6a1 1 0 0 1 1 1v11.5a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V2.25a1 1 0 0 1 1-1Z" {...line} />
      <path d="M4 3.75h8" {...line} />
      <path d="M4 12.25h8" {...line} />
    </>
  ),
});
