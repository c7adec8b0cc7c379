import type { CSSProperties } from 'react';

export const normalizeEmptyString = (text: string | null | undefined) => text || undefined;

export const hasValidImage = (address: string | null | undefined) => Boolean(address?.trim());

/** The style that puts a picture behind an element; none without an address. */
export function toBackground(address: string | undefined): CSSProperties | undefined {
  return address ? { backgroundImage: `url(${JSON.stringify(address)})` } : undefined;
}
