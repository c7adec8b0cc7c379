import { createIcon } from './createIcon';

export const Remit = /*#__PURE__*/ createIcon({
  name: 'Remit',
  size: 16,
  kind: 'line',
  draw: ({ stroke, line }) => (
    <>
      <rect x="1.25" y="6.25" width="2.5" height="4" {...stroke} strokeLinejoin="round" />
      <rect x="12.25" y="5.75" width="2.5" height="4" {...stroke} strokeLinejoin="round" />
      <path d="M2.5 4.25A6.5 6.5 0 0 1 13.5 5.25M2.5 10.75a6.5 6.5 0 0 0 11 1" {...stroke} />
      <path
        d="M9.1 7.1c-.1-.5-.5-.8-1.1-.8s-1.1.3-1.1.85c0 1.15 2.2.55 2.2 1.7 0 .55-.5.85-1.1.85s-1-.3-1.1-.8"
        {...stroke}
        strokeLinecap="round"
      />
      <path d="M2.5 2.25v2h2" {...line} />
      <path d="M13.5 13.75v-2h-2" {...line} />
      <line x1="8" y1="5.5" x2="8" y2="6.25" {...stroke} strokeLinecap="round" />
      <line x1="8" y1="9.75" x2="8" y2="10.5" {...stroke} strokeLinecap="round" />
    </>
  ),
});
