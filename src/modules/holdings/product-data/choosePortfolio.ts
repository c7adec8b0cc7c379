import { splitPortfolioKey, toPortfolioKey } from '@/services/private-bank/portfolioKey';
import type { CifRecord, CifViewResponse } from '../api';

interface PortfolioChoice {
  /** The first one is the chosen CIF. */
  selectedCif: readonly CifRecord[];
  portfolioKey: string;
}

const hasPortfolio = ({ portfolioVOList = [] }: CifRecord) => portfolioVOList.length > 0;

/**
 * The portfolio that the client chose before, while he still has it; else the first one of his primary CIF, or of the
 * first CIF that has any.
 */
export function choosePortfolio(
  { cifsVOList: cifs = [] }: CifViewResponse,
  earlierKey?: string,
): PortfolioChoice | undefined {
  const earlier = splitPortfolioKey(earlierKey);
  const keptCif = cifs.find(
    ({ cifId, portfolioVOList = [] }) =>
      String(cifId) === earlier.cifId &&
      portfolioVOList.some(({ portfolioNo }) => String(portfolioNo) === earlier.portfolioNo),
  );
  if (keptCif && earlierKey) return { selectedCif: [keptCif], portfolioKey: earlierKey };

  const primaryCifs = cifs.filter(({ primaryCif }) => primaryCif);
  const selectedCif = [primaryCifs, cifs.slice(0, 1), cifs.filter(hasPortfolio).slice(0, 1)].find(
    ([first]) => first && hasPortfolio(first),
  );
  const [portfolio] = selectedCif?.[0]?.portfolioVOList ?? [];
  return (
    selectedCif?.[0] &&
    portfolio && { selectedCif, portfolioKey: toPortfolioKey(selectedCif[0].cifId, portfolio.portfolioNo) }
  );
}
