/** "118091-1 (SN)" as its two parts; any other label stays whole. */
export function parsePortfolioLabel(label: string): { portfolioNo: string; investmentCenter: string } {
  const [, portfolioNo = label, centre = ''] = /^([^\s(]+)\s*\(([^)]+)\)$/.exec(label) ?? [];
  return { portfolioNo, investmentCenter: centre.trim() };
}
