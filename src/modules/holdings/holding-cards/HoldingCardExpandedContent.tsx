/*
 * Draws the inside of a card that has something to show. Investments are handed whole to their own
 * section; other groups get a column with an offline notice, quick actions, the account list, a
 * footer for cash and the suggestions. The accounts come from the store by group, while the rest
 * comes with the group item.
 */
import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { SmartSuggestList } from '@/modules/offers/placements/SmartSuggestList';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { getGroupCardBackground } from '../common/groupLook';
import { InvestSection } from '../investments/InvestSection';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import { getWarningText, WarningType } from '../model/groupTexts';
import type { ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { HoldingsQuickActions } from '../quick-actions/HoldingsQuickActions';
import styles from './HoldingCardExpandedContent.module.css';
import { HoldingProductList } from './HoldingProductList';
import { useGroupAccounts } from './useGroupAccounts';
import { WarningInfo } from './WarningInfo';

interface HoldingCardExpandedContentProps {
  productGroupItem: ProductGroupItem;
}

/** The accounts or investments of a group, with what the bank has to say and to suggest about them. */
export const HoldingCardExpandedContent = memo(function HoldingCardExpandedContent({
  productGroupItem,
}: HoldingCardExpandedContentProps) {
  const { t } = useTranslation();
  const { productGroup, lastUpdatedDate, quickActions, smartSuggest } = productGroupItem;
  const accounts = useGroupAccounts(productGroup);
  // Each offer is copied with the group's background added, so the records in the store stay
  // untouched. The memo keeps the same array until the offers or the group change; without offers
  // the result is undefined, and the list is still drawn with that.
  const suggestions = useMemo(
    () => smartSuggest?.map((offer) => ({ ...offer, background: getGroupCardBackground(productGroup) })),
    [smartSuggest, productGroup],
  );

  // This return has to stay below the hooks, since React needs them to run in the same order at
  // each render, whatever the group.
  if (productGroup === ProductGroup.INVEST) return <InvestSection productGroupItem={productGroupItem} />;
  return (
    <div className={styles.content}>
      {lastUpdatedDate && (
        <WarningInfo warningMsg={getWarningText(t, WarningType.OFFLINEDB, lastUpdatedDate)} />
      )}
      {quickActions && (
        <HoldingsQuickActions
          actionList={quickActions}
          isButton={false}
          align="left"
          analyticsInfo={{ position: productGroup }}
        />
      )}
      <HoldingProductList productGroupItem={productGroupItem} productList={accounts} />
      {productGroup === ProductGroup.CASH && <CashFooter />}
      <SmartSuggestList data={suggestions} />
    </div>
  );
});

function CashFooter() {
  const { t } = useTranslation();
  // The date belongs to the selected portfolio, not to the group. The selector picks out just this
  // value, so other changes in the store do not redraw the footer.
  const viewDate = useProductDataStore(
    ({ productData }) => getSelectedPortfolio(productData)?.portfolioViewDate,
  );
  // If no text comes out of this, the line with the date is left out and the disclaimer stands
  // alone.
  const date = formatDateByPattern(viewDate, t, 'MMMMDDYYYY');
  return (
    <ul className={styles.footer}>
      {date && <li>{t('pages.detail.cashFooterDate', { date })}</li>}
      <li>{t('pages.detail.cashFooterDisclaimer')}</li>
    </ul>
  );
}
