/*
 * Outlines a struck-through speaker with two sound waves. Its lower part ends on the slash while
 * the upper part stops short, leaving a gap there. The strokeOpacity in style overrides a
 * stroke-opacity attribute that line may carry.
 */
import { createIcon } from './createIcon';

export const MutePretty = /*#__PURE__*/ createIcon({
  name: 'MutePretty',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M13 4.5a5.4 5.4 0 0 1 0 7" {...line} style={{ strokeOpacity: 1 }} />
      <path d="M4.75 5.75v4.5" {...line} style={{ strokeOpacity: 1 }} />
      <path d="M11 6.5a2.5 2.5 0 0 1 0 3" {...line} style={{ strokeOpacity: 1 }} />
      <path d="m2.75 2 9.5 12.25" {...line} style={{ strokeOpacity: 1 }} />
      <path
        d="M8.9 9.93v3.47l-4.15-3.15h-2.5a.5.5 0 0 1-.5-.5v-3.5a.5.5 0 0 1 .5-.5h2.5l.57-.43"
        {...line}
        style={{ strokeOpacity: 1 }}
      />
      <path d="M6.52 4.41 8.9 2.6v4.88" {...line} style={{ strokeOpacity: 1 }} />
    </>
  ),
});
