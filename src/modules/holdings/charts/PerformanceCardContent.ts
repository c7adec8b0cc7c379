import type { InvestmentProduct } from '../model/ProductData';
import type { PortfolioPerformanceData } from './buildPerformanceChartData';
import type { PerformancePeriod } from './periodPerformance';

/** What both layouts of the card show. */
export interface PerformanceCardContent {
  data: PortfolioPerformanceData;
  currentList: readonly InvestmentProduct[] | undefined;
  isPrivacyMode: boolean;
  isExpanded: boolean;
  onToggle: () => void;
  /** The bank may not show how the portfolio did. */
  isUnavailable: boolean;
  period: PerformancePeriod;
  subtitle: string;
}
