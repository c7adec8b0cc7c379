/*
 * A face inside four corner brackets, drawn as separate open strokes.
 */
import { createIcon } from './createIcon';

export const FaceID = /*#__PURE__*/ createIcon({
  name: 'FaceID',
  size: 16,
  kind: 'line',
  // On the mouth and nose, the undefined strokeLinejoin after the spread cancels any value from
  // line, so the attribute is left out for those two paths.
  draw: ({ line }) => (
    <>
      <path d="M5.5 6v1" {...line} />
      <path d="M10.5 6v1" {...line} />
      <path d="M2.5 5.5v-1a2 2 0 0 1 2-2h1" {...line} />
      <path d="M10.5 2.5h1a2 2 0 0 1 2 2v1" {...line} />
      <path d="M13.5 10.5v1a2 2 0 0 1-2 2h-1" {...line} />
      <path d="M5.5 13.5h-1a2 2 0 0 1-2-2v-1" {...line} />
      <path d="M5.75 10.4a3.3 3.3 0 0 0 4.5 0" {...line} strokeLinejoin={undefined} />
      <path d="M8.15 6v2.1a.6.6 0 0 1-.6.6h-.3" {...line} strokeLinejoin={undefined} />
    </>
  ),
});
