/*
 * Gathers what both layouts of the performance card need and picks the layout by screen width.
 * Privacy mode and the expanded state come from the product store, the period from a hook, and the
 * names of the months from the date of the last update. Both layouts get the same card object, so
 * they agree on period, subtitle and availability.
 */
import dayjs from 'dayjs';
import type { TFunction } from 'i18next';
import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { readDay } from '@/services/formatting/readDay';
import type { InvestmentProduct } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import type { PortfolioPerformanceData } from './buildPerformanceChartData';
import { PortfolioPerformanceMobileCard } from './PortfolioPerformanceMobileCard';
import { PortfolioPerformanceWebCard } from './PortfolioPerformanceWebCard';
import { getPeriodName, type PeriodMonths } from './periodPerformance';
import { usePerformancePeriod } from './usePerformancePeriod';

const GROUP = 'portfolioPerformance';
/**
 * One shared object, so that the default keeps its identity between renders and memos depending on
 * the data aren't recomputed.
 */
const noData: PortfolioPerformanceData = {};

interface PortfolioPerformanceCardProps {
  portfolioPerformanceData?: PortfolioPerformanceData | undefined;
  /** What the selected portfolio is invested in. */
  currentList?: readonly InvestmentProduct[] | undefined;
  isLoading?: boolean;
}

/** How the selected portfolio did, as one figure, and behind it the charts. */
export const PortfolioPerformanceCard = memo(function PortfolioPerformanceCard({
  portfolioPerformanceData = noData,
  currentList,
  isLoading = false,
}: PortfolioPerformanceCardProps) {
  const { t } = useTranslation();
  const isWide = useIsTablet();
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  // Open until the user closes it: only a missing entry falls back to true, a stored false is
  // kept.
  const isExpanded = useProductDataStore((state) => state.groupExpanded[GROUP] ?? true);
  const setGroupExpanded = useProductDataStore((state) => state.setGroupExpanded);
  const period = usePerformancePeriod(isExpanded);
  const { lastUpdate, performance } = portfolioPerformanceData;
  const months = useMemo(() => nameMonths(lastUpdate, t), [lastUpdate, t]);

  // Only an explicit isRestricted of true makes the card unavailable; missing performance data
  // doesn't.
  const card = {
    data: portfolioPerformanceData,
    currentList,
    isPrivacyMode,
    isExpanded,
    onToggle: () => setGroupExpanded(GROUP, !isExpanded),
    isUnavailable: performance?.isRestricted === true,
    period,
    subtitle: getPeriodName(t, period, months),
  };
  return isWide ? (
    <PortfolioPerformanceWebCard {...card} months={months} isLoading={isLoading} />
  ) : (
    <PortfolioPerformanceMobileCard {...card} />
  );
});

/**
 * Names the month of the last update and the one before it: a day in January 2025 gives January
 * 2025 and December 2024. Without a day both become '-'; the check on asOf matters, as
 * dayjs(undefined) would mean today.
 */
function nameMonths(lastUpdate: string | undefined, t: TFunction): PeriodMonths {
  const asOf = readDay(lastUpdate);
  const name = (date?: Date) => formatDateByPattern(date, t, 'MMMYYYY') || '-';
  return {
    asOfMonth: name(asOf),
    lastMonth: name(asOf && dayjs(asOf).subtract(1, 'month').toDate()),
  };
}
