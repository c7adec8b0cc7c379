/*
 * A blue hexagonal frame holding three green spokes that meet in the middle, one up left, one up
 * right and one down.
 */
import { createIcon } from './createIcon';

export const HeroDigtalService = /*#__PURE__*/ createIcon({
  name: 'HeroDigtalService',
  size: 64,
  kind: 'fixed',
  // The frame's second subpath is the inner hexagon, cut out by evenodd. Each spoke path starts at
  // (32, 32) and has a straight run of 8.5 units with ends of radius 3.
  draw: () => (
    <>
      <path
        d="M29.5 6.44a5 5 0 0 1 5 0l18.38 10.62a5 5 0 0 1 2.5 4.33V42.6a5 5 0 0 1-2.5 4.33L34.5 57.56a5 5 0 0 1-5 0L11.12 46.94a5 5 0 0 1-2.5-4.33V21.4a5 5 0 0 1 2.5-4.33zm3.5 5.84a2 2 0 0 0-2 0l-15.58 9a2 2 0 0 0-1 1.72v18a2 2 0 0 0 1 1.73l15.58 9a2 2 0 0 0 2 0l15.58-9a2 2 0 0 0 1-1.73V23a2 2 0 0 0-1-1.73z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M32 32a3 3 0 0 0-1.1-4.1l-7.36-4.25a3 3 0 1 0-3 5.2l7.36 4.25A3 3 0 0 0 32 32"
        fill="#38D200"
      />
      <path d="M32 32a3 3 0 0 0 4.1 1.1l7.36-4.25a3 3 0 0 0-3-5.2L33.1 27.9A3 3 0 0 0 32 32" fill="#38D200" />
      <path d="M32 32a3 3 0 0 0-3 3v8.5a3 3 0 1 0 6 0V35a3 3 0 0 0-3-3" fill="#38D200" />
    </>
  ),
});
