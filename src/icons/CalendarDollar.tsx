/*
 * Draws a calendar with a dollar coin over its lower right corner.
 */
import { createIcon } from './createIcon';

export const CalendarDollar = /*#__PURE__*/ createIcon({
  name: 'CalendarDollar',
  size: 16,
  kind: 'line',
  // The page outline breaks off before the coin so that the two don't cross. The dollar sign is a
  // filled shape and takes `color` directly, not a stroke.
  draw: ({ color, stroke, line }) => (
    <>
      <path d="M13.5 6.5V4.5a1 1 0 0 0-1-1h-9a1 1 0 0 0-1 1v8a1 1 0 0 0 1 1h3.25M2.5 6.5h11" {...line} />
      <circle cx="11.25" cy="11.25" r="3" {...stroke} />
      <path d="M5 2v2.5" {...stroke} strokeLinecap="round" />
      <path d="M11 2v2.5" {...stroke} strokeLinecap="round" />
      <path
        d="M12.12 10.63a.87 .87 0 1 0-.87 .87a.37 .37 0 1 1-.37 .37h-.5a.87 .87 0 1 0 .87-.87a.37 .37 0 1 1 .37-.37ZM11 9.4h.5V9.8h-.5ZM11 12.7h.5v.4h-.5Z"
        fill={color}
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
