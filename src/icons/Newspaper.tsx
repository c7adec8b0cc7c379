/*
 * Outlines a front page with three text lines and a folded page behind it; both outlines start at
 * 3.25,13, so the bottom edge looks continuous.
 */
import { createIcon } from './createIcon';

export const Newspaper = /*#__PURE__*/ createIcon({
  name: 'Newspaper',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M6.75 6h5" {...line} />
      <path d="M6.75 8h5" {...line} />
      <path d="M6.75 10h5" {...line} />
      <path
        d="M3.25 13H13a1 1 0 0 0 1-1V3.5a.5.5 0 0 0-.5-.5H5a.5.5 0 0 0-.5.5v8.25A1.25 1.25 0 0 1 3.25 13Z"
        {...line}
      />
      <path d="M3.25 13A1.25 1.25 0 0 1 2 11.75V6a.5.5 0 0 1 .5-.5h2" {...line} />
    </>
  ),
});
