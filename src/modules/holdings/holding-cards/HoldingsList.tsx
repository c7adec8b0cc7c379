/*
 * Shows the holdings as two blocks, assets and liabilities, each headed by its total and left out
 * when its list is empty. The lists and the loading and error flags come from the parent, while
 * the totals and the loaded flag are read from the store. On phones the performance card sits
 * between the assets' total and their cards.
 */
import { type ComponentProps, memo } from 'react';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { PortfolioPerformanceCard } from '../charts/PortfolioPerformanceCard';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import type { ProductGroupItem } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import { HoldingsListSkeleton } from '../net-worth/HoldingsListSkeleton';
import { TotalNetPositionCard } from '../net-worth/TotalNetPositionCard';
import { HoldingCard } from './HoldingCard';
import styles from './HoldingsList.module.css';

/**
 * Taken from the card itself, so the two props passed through below follow its types without being
 * declared twice.
 */
type PerformanceProps = ComponentProps<typeof PortfolioPerformanceCard>;

interface HoldingsListProps {
  isLoading: boolean;
  isError?: boolean;
  errorMsg?: string;
  totalAssetsList: readonly ProductGroupItem[];
  totalLiabilitiesList: readonly ProductGroupItem[];
  /** Of the performance card, which phones show among the assets. */
  investAllocationList: PerformanceProps['currentList'];
  portfolioPerformanceData: PerformanceProps['portfolioPerformanceData'];
}

/** What the client owns, then what he owes: each with its total and a card for each group. */
export const HoldingsList = memo(function HoldingsList({
  isLoading,
  isError = false,
  errorMsg = '',
  totalAssetsList,
  totalLiabilitiesList,
  investAllocationList,
  portfolioPerformanceData,
}: HoldingsListProps) {
  // Anything below tablet width counts as a phone. The home draws the performance card itself from
  // tablet width on, by the same hook, so the two places must keep to opposite conditions or the
  // card appears twice or not at all.
  const isPhone = !useIsTablet();
  const isLoaded = useProductDataStore((state) => state.productDataLoaded);
  const assets = useProductDataStore((state) => state.productData.totalAssetsBalance);
  const liabilities = useProductDataStore((state) => state.productData.totalLiabilitiesBalance);

  // The order matters: loading hides an earlier error, and an error shows even when nothing has
  // been loaded.
  if (isLoading) return <HoldingsListSkeleton />;
  if (isError) return <HoldingsErrorInfo errorMsg={errorMsg} errorSource="HoldingsList" />;
  // Without this, a store that has been emptied could show totals that no longer belong to the
  // lists.
  if (!isLoaded) return null;
  return (
    <div className={styles.list}>
      {totalAssetsList.length > 0 && (
        <div className={styles.block}>
          <TotalNetPositionCard displayBalance={assets} holdingType="assets" />
          {isPhone && (
            <PortfolioPerformanceCard
              portfolioPerformanceData={portfolioPerformanceData}
              currentList={investAllocationList}
              isLoading={isLoading}
            />
          )}
          <HoldingCards groups={totalAssetsList} />
        </div>
      )}
      {totalLiabilitiesList.length > 0 && (
        <div className={styles.block}>
          <TotalNetPositionCard displayBalance={liabilities} holdingType="liabilities" />
          <HoldingCards groups={totalLiabilitiesList} />
        </div>
      )}
    </div>
  );
});

/**
 * The product group is the key, so a group may occur once in a list.
 */
function HoldingCards({ groups }: { groups: readonly ProductGroupItem[] }) {
  return groups.map((group) => <HoldingCard key={group.productGroup} productGroupItem={group} />);
}
