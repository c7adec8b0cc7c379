/*
 * Fills the place of the allocation chart with an empty ring and a translated text when there is
 * nothing to chart. The look comes from the shared EmptyState, which is given the investment group
 * as its holding type and the chart's own classes for image, text and border.
 */
import { useTranslation } from 'react-i18next';
import { AllocationEmptyRingImage } from '@/assets/holdings/AllocationEmptyRingImage';
import { EmptyState } from '../common/EmptyState';
import { ProductGroup } from '../model/ProductGroup';

export function AllocationChartEmptyPlaceholder() {
  const { t } = useTranslation();
  return (
    <div
      className="pie-chart-content__empty-content-wrapper"
      data-testid="allocation-chart-empty-placeholder"
    >
      <EmptyState
        holdingType={ProductGroup.INVEST}
        EmptyImage={AllocationEmptyRingImage}
        emptyText={t('pages.product.investmentAllocationLabels.chartEmptyText')}
        customImageStyle="pie-chart-content__empty-image"
        customerClass="pie-chart-content__empty-state-no-border"
        customTextStyle="pie-chart-content__empty-text"
      />
    </div>
  );
}
