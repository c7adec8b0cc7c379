/*
 * Draws a fixed decorative picture, hidden from screen readers; the caller's props are spread
 * last, so they can override its size and the other defaults.
 */
import type { SVGProps } from 'react';

/** A coin under a shield. */
export function SvgDepositInsurance(props: SVGProps<SVGSVGElement>) {
  return (
    <svg width="72" height="48" viewBox="0 0 72 48" fill="none" aria-hidden="true" {...props}>
      <rect width="72" height="48" rx="6.4" fill="#fff" />
      <path d="m36 7 14 5v11c0 9-6 15-14 18-8-3-14-9-14-18V12z" fill="#0b56a8" />
      <circle cx="36" cy="23" r="8" fill="#92e773" />
      <path d="M33.5 20.5h5v5h-5z" fill="#0b56a8" />
    </svg>
  );
}
