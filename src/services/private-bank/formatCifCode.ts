/** A CIF code or account number as clients know it, without the booking centre's two letters: "SN102319-1" is "102319-1". */
export function formatCifCode(code = ''): string {
  return code.replace(/^[A-Za-z]{2}/, '');
}
