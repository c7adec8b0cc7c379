/*
 * Puts the allocation chart in a card container under a translated title. The card only passes on
 * colours, loading state and layout; the percentages are read from the store by the chart itself.
 */
import { useTranslation } from 'react-i18next';
import { AssetAllocationChart } from './AssetAllocationChart';
import type { AllocationColors } from './buildAllocationColors';

interface AssetAllocationCardProps extends AllocationColors {
  webLayout?: boolean;
  isLoading?: boolean;
}

export function AssetAllocationCard({
  productColor,
  webLayout = false,
  isLoading = false,
}: AssetAllocationCardProps) {
  const { t } = useTranslation();
  return (
    <div className="investment-allocation-card-container">
      <AssetAllocationChart
        data={{ productColor, isLoading }}
        title={t('pages.product.assetAllocationTitle')}
        webLayout={webLayout}
      />
    </div>
  );
}
