/** "*" and the last four characters. */
export function maskAccountNumber(value: string | number): string {
  return value ? `*${String(value).slice(-4)}` : 'na';
}
