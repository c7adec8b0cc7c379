import { createIcon } from './createIcon';

export const Remit = /*#__PURE__*/ createIcon({
  name: 'Remit',
  size: 16,
  kind: 'line',
  draw: ({ color, line }) => (
    <>
      <rect
        x="1.5"
        y="6.25"
        width="2.75"
        height="4.25"
        stroke={color}
        strokeWidth={line.strokeWidth}
        strokeLinejoin="round"
      />
      <rect
        x="11.75"
        y="5.5"
        width="2.75"
        height="4.25"
        stroke={color}
        strokeWidth={line.strokeWidth}
        strokeLinejoin="round"
      />
      <path
        d="M3 4.25a6.5 6.5 0 0 1 10.125 1.25M2.875 10.5A6.5 6.5 0 0 0 13 11.75"
        stroke={color}
        strokeWidth={line.strokeWidth}
      />
      <path
        d="M9.4 6.9c-.1-.6-.65-.95-1.4-.95s-1.4.4-1.4 1c0 1.4 2.8.7 2.8 2.1 0 .6-.65 1-1.4 1s-1.3-.35-1.4-.95"
        stroke={color}
        strokeWidth={line.strokeWidth}
        strokeLinecap="round"
      />
      <path d="M2.9 2v2.4h2.4" {...line} />
      <path d="M13.1 14v-2.4h-2.4" {...line} />
      <line
        x1="8"
        y1="5"
        x2="8"
        y2="5.95"
        stroke={color}
        strokeWidth={line.strokeWidth}
        strokeLinecap="round"
      />
      <line
        x1="8"
        y1="10.05"
        x2="8"
        y2="11"
        stroke={color}
        strokeWidth={line.strokeWidth}
        strokeLinecap="round"
      />
    </>
  ),
});
