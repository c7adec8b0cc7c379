/*
 * Outlines a scroll with a ring and two short text lines. The sheet's right edge stops at y 9.75,
 * which leaves two units open above the rolled foot at 11.75.
 */
import { createIcon } from './createIcon';

export const NoteScroll = /*#__PURE__*/ createIcon({
  name: 'NoteScroll',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path
        d="M12.5 9.75V3a1 1 0 0 0-1-1h-8a1 1 0 0 0-1 1v9.5A1.5 1.5 0 0 0 4 14h8.5a1.5 1.5 0 0 0 1.5-1.5v-.75H5.5v.75A1.5 1.5 0 0 1 4 14"
        {...line}
      />
      <circle cx="9.75" cy="5" r="1" {...line} />
      <line x1="4.75" y1="4.75" x2="6.75" y2="4.75" {...line} />
      <line x1="4.75" y1="7" x2="6.75" y2="7" {...line} />
    </>
  ),
});
