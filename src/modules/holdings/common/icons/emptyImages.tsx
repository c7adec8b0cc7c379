import type { ReactNode } from 'react';
import { createIcon } from '@/icons/createIcon';

const BLUE = '#0574EA';
const GREEN = '#38D200';
const PALE = '#DCEBFC';

/** A figure on a pale ground, as empty groups show it. */
const createEmptyImage = (name: string, figure: ReactNode) =>
  createIcon({
    name,
    size: [120, 88],
    kind: 'fixed',
    draw: () => (
      <>
        <ellipse cx="60" cy="76" rx="46" ry="8" fill={PALE} />
        <circle cx="60" cy="40" r="34" fill={PALE} fillOpacity="0.6" />
        <g strokeWidth="3" strokeLinecap="round" strokeLinejoin="round">
          {figure}
        </g>
      </>
    ),
  });

export const EmptyInvestImage = /*#__PURE__*/ createEmptyImage(
  'EmptyInvestImage',
  <>
    <path d="M38 72V54h10v18M55 72V42h10v30M72 72V30h10v42" fill="white" stroke={BLUE} />
    <path d="m36 40 16-12 10 6 20-18M74 16h8v8" stroke={GREEN} />
  </>,
);

export const EmptyCashImage = /*#__PURE__*/ createEmptyImage(
  'EmptyCashImage',
  <>
    <rect x="32" y="34" width="56" height="38" rx="6" fill="white" stroke={BLUE} />
    <path d="M88 46H74a7 7 0 0 0 0 14h14" stroke={BLUE} />
    <path d="M42 34V22h34v12M50 28h18" stroke={GREEN} />
  </>,
);

export const EmptyLoanImage = /*#__PURE__*/ createEmptyImage(
  'EmptyLoanImage',
  <>
    <path d="M42 14h26l12 12v46H42ZM68 14v12h12" fill="white" stroke={BLUE} />
    <path d="M50 38h20M50 48h20M50 58h10" stroke={GREEN} />
  </>,
);

export const EmptyMortgagesImage = /*#__PURE__*/ createEmptyImage(
  'EmptyMortgagesImage',
  <>
    <path d="M38 72V42l22-20 22 20v30Z" fill="white" stroke={BLUE} />
    <path d="M53 72V58a7 7 0 0 1 14 0v14" stroke={GREEN} />
  </>,
);

export const EmptyGuaranteesImage = /*#__PURE__*/ createEmptyImage(
  'EmptyGuaranteesImage',
  <>
    <path d="M60 16 36 24v18c0 15 10 25 24 30 14-5 24-15 24-30V24Z" fill="white" stroke={BLUE} />
    <path d="m49 43 8 8 14-16" stroke={GREEN} />
  </>,
);
