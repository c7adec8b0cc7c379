import { createIcon } from '@/icons/createIcon';

const SIZE = [17, 23] as const;

const line = (colour: string) => ({
  stroke: colour,
  strokeWidth: 1.6,
  strokeLinecap: 'round' as const,
  strokeLinejoin: 'round' as const,
});

/** Two notes, one before the other. */
export const CashGroupIcon = /*#__PURE__*/ createIcon({
  name: 'CashGroupIcon',
  size: SIZE,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M2.500 4h12A1.500 1.500 0 0 1 16 5.500v6a1.500 1.500 0 0 1-1.500 1.500h-12A1.500 1.500 0 0 1 1 11.500v-6A1.500 1.500 0 0 1 2.500 4Z"
        {...line('#0574EA')}
      />
      <circle cx="8.500" cy="8.500" r="2" fill="#0574EA" />
      <rect x="1" y="16.500" width="15" height="3" rx="1.500" fill="#38D200" />
    </>
  ),
});

/** A hand's breadth of coins, lent for a time. */
export const LoanGroupIcon = /*#__PURE__*/ createIcon({
  name: 'LoanGroupIcon',
  size: SIZE,
  kind: 'fixed',
  draw: () => (
    <>
      <circle cx="8.500" cy="8.500" r="6" {...line('#0574EA')} />
      <path d="M8.500 5v3.500l2.500 1.800" {...line('#0574EA')} />
      <rect x="1" y="17.500" width="15" height="3" rx="1.500" fill="#38D200" />
    </>
  ),
});

/** Bars that rise from a base. */
export const InvestGroupIcon = /*#__PURE__*/ createIcon({
  name: 'InvestGroupIcon',
  size: SIZE,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M1.500 17v-3.500a1.500 1.500 0 0 1 3 0V17ZM7 17V9.500a1.500 1.500 0 0 1 3 0V17ZM12.500 17V4.500a1.500 1.500 0 0 1 3 0V17Z"
        fill="#38D200"
      />
      <rect x="0.500" y="18.500" width="16" height="3" rx="1.500" fill="#0F7AED" />
    </>
  ),
});

/** A house with an arched door. */
export const MortgageGroupIcon = /*#__PURE__*/ createIcon({
  name: 'MortgageGroupIcon',
  size: SIZE,
  kind: 'fixed',
  draw: () => (
    <>
      <path d="M2 16V8l6.500-5.500L15 8v8ZM6.500 16v-3.500a2 2 0 0 1 4 0V16" {...line('#0574EA')} />
      <rect x="1" y="18.500" width="15" height="3" rx="1.500" fill="#38D200" />
    </>
  ),
});

/** A promise and what stands behind it. */
export const GuaranteeGroupIcon = /*#__PURE__*/ createIcon({
  name: 'GuaranteeGroupIcon',
  size: SIZE,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M2.500 2h8A1.500 1.500 0 0 1 12 3.500V8H8.500A2.500 2.500 0 0 0 6 10.500V16H2.500A1.500 1.500 0 0 1 1 14.500v-11A1.500 1.500 0 0 1 2.500 2Z"
        fill="#37C901"
      />
      <rect x="7.500" y="9.500" width="8.500" height="11.500" rx="1.500" fill="#0566CC" />
    </>
  ),
});
