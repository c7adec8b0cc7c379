/*
 * A right-pointing arrow whose shaft ends exactly at the head's tip, (13.5, 8).
 */
import { createIcon } from './createIcon';

export const EmptyStateAction = /*#__PURE__*/ createIcon({
  name: 'EmptyStateAction',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2.5 8h11" {...line} />
      <path d="m9 3.5 4.5 4.5L9 12.5" {...line} />
    </>
  ),
});
