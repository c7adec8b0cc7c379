/*
 * Seven open strokes forming nested ridges. The arches are arcs of radius 6, 4 and 2 around the
 * common centre (8, 7.75), broken at different places, and the innermost stroke starts at that
 * centre.
 */
import { createIcon } from './createIcon';

export const Fingerprint = /*#__PURE__*/ createIcon({
  name: 'Fingerprint',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2 8.6v-.85a6 6 0 0 1 2.2-4.65" {...line} />
      <path d="M6 2.1a6 6 0 0 1 8 5.65c0 1.3-.1 2.5-.3 3.6" {...line} />
      <path d="M3.2 11.1c.5-1 .8-2.1.8-3.35a4 4 0 0 1 5.6-3.66" {...line} />
      <path d="M11.6 6a4 4 0 0 1 .4 1.75c0 2-.25 3.8-.8 5.4" {...line} />
      <path d="M4.6 12.6c.9-1.3 1.4-2.9 1.4-4.85a2 2 0 0 1 4 0c0 .6 0 1.2-.1 1.75" {...line} />
      <path d="M9.5 11.6c-.3 1-.6 1.9-1.1 2.75" {...line} />
      <path d="M8 7.75c0 2.6-.7 4.6-2 6.2" {...line} />
    </>
  ),
});
