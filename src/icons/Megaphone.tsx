/*
 * Outlines a megaphone; one stroke forms both the line that divides the horn from its rounded back
 * and the grip below.
 */
import { createIcon } from './createIcon';

export const Megaphone = /*#__PURE__*/ createIcon({
  name: 'Megaphone',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M9.5 5.25v7.55a.5.5 0 0 0 .2.4l.7.45a.5.5 0 0 0 .75-.3l.75-3.1" {...line} />
      <path
        d="M2.5 3.15c0-.4.5-.65.8-.4 1.9 1.7 4 2.5 6.2 2.5H11a2.5 2.5 0 0 1 0 5H9.5c-2.2 0-4.3.8-6.2 2.5-.3.25-.8 0-.8-.4Z"
        {...line}
      />
    </>
  ),
});
