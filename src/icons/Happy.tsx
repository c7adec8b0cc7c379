/*
 * A smiling face assembled from two shared helpers plus its own eye dot and mouth.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';

export const Happy = /*#__PURE__*/ createIcon({
  name: 'Happy',
  size: [241, 240],
  kind: 'fixed',
  // Later elements paint over earlier ones, so the frame comes first, beneath the white features.
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1170_62328', { dimmed: true })}
      <circle cx="91.5" cy="100" r="7" fill="white" />
      {dropDrawing(138, 100, 90)}
      <path
        d="M151.5 124.5a31.5 31.5 0 1 1-63 0 3.95 3.95 0 0 1 7.9 0 23.6 23.6 0 0 0 47.2 0 3.95 3.95 0 0 1 7.9 0Z"
        fill="white"
      />
    </>
  ),
});
