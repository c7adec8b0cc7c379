import type { GroupProduct } from '../model/ProductData';

/** An account's name and the end of its number; nothing unless both are known. */
export function formatAccountLabel({
  displayAccountName,
  decryptedAccountNumber,
}: GroupProduct): string | undefined {
  if (!displayAccountName || !decryptedAccountNumber) return undefined;
  return `${displayAccountName}*${decryptedAccountNumber.slice(-4)}`;
}
