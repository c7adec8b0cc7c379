/*
 * Draws the wallet beside the account number. The props come last, so a caller can override the
 * size, and `evenodd` cuts the round clasp out of the body.
 */
import type { SVGProps } from 'react';

export function WealthCardWalletIcon(props: SVGProps<SVGSVGElement>) {
  return (
    <svg width={32} height={32} viewBox="0 0 32 32" fill="none" aria-hidden="true" {...props}>
      <path d="M9.5 11a6.5 6.5 0 0 1 13 0Z" fill="#38D200" />
      <path
        d="M8 12h16a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3Zm14 5.5a2 2 0 1 0 0 4 2 2 0 0 0 0-4Z"
        fill="#0F7AED"
        fillRule="evenodd"
      />
    </svg>
  );
}
