import { createIcon } from './createIcon';

export const UnmutePretty = /*#__PURE__*/ createIcon({
  name: 'UnmutePretty',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M13 4.5a5.4 5.4 0 0 1 0 7" {...line} style={{ strokeOpacity: 1 }} />
      <path
        d="M4.75 10.25h-2.5a.5.5 0 0 1-.5-.5v-3.5a.5.5 0 0 1 .5-.5h2.5L8.9 2.6v10.8Z"
        {...line}
        style={{ strokeOpacity: 1 }}
      />
      <path d="M4.75 5.75v4.5" {...line} style={{ strokeOpacity: 1 }} />
      <path d="M11 6.5a2.5 2.5 0 0 1 0 3" {...line} style={{ strokeOpacity: 1 }} />
    </>
  ),
});
