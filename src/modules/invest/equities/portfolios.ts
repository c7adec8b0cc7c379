export interface PortfolioEntry {
  /** As the back end names it. */
  id: string;
  investmentCenter: string;
  number: string;
}

/** Those whose identifier holds the text, in the order received. */
export function findPortfolios(identifiers: readonly string[], searchText: string): PortfolioEntry[] {
  return identifiers
    .filter((id) => id.toLowerCase().includes(searchText.toLowerCase()))
    .map((id) => ({ id, investmentCenter: id.slice(0, 2).toUpperCase(), number: id.slice(2) }));
}
