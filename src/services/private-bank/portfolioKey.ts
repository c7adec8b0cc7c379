/** Names a portfolio among all CIFs of a client: CIF id and portfolio number, joined by a hyphen. */
export function toPortfolioKey(cifId: number | string, portfolioNo: number | string): string {
  return `${cifId}-${portfolioNo}`;
}

/** Both parts are texts and compared as such: "01" and "1" are two portfolios. */
export function splitPortfolioKey(key = ''): { cifId: string; portfolioNo: string } {
  const [cifId = '', portfolioNo = ''] = key.split('-');
  return { cifId, portfolioNo };
}
