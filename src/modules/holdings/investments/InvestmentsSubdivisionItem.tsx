/*
 * Draws one investment class as a row with its market value and its unrealised profit or loss. A
 * click stores the group, the class and the page to open in the product store, then turns to the
 * login store for the password step. The row is memoised, so drawing the list again skips rows
 * whose props are unchanged.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { HoldingFigure, HoldingRow } from '../common/HoldingRow';
import { formatAmount } from '../model/formatAmount';
import type { InvestmentProduct, ProductGroupItem } from '../model/ProductData';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import { CurrencyFormatter } from './CurrencyFormatter';

interface InvestmentsSubdivisionItemProps {
  productGroupItem: ProductGroupItem;
  item: InvestmentProduct;
}

/** One investment class; opens its page, which asks for the one-time password first where it is still due. */
export const InvestmentsSubdivisionItem = memo(function InvestmentsSubdivisionItem({
  productGroupItem,
  item,
}: InvestmentsSubdivisionItemProps) {
  const { t } = useTranslation();
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  const { displayAccountName, productColor, marketValue, unrealizedPLValue } = item;

  // Both stores are read at the click, so the handler sees the current otpValidated and not the
  // one from the last render. The group and the class are stored before the page is switched, so
  // that the page finds them in place.
  const open = () => {
    const { setProductGroup, setSelectProduct, setL2Page } = useProductDataStore.getState();
    setProductGroup(productGroupItem);
    setSelectProduct(item);
    setL2Page(L2Page.INVEST_DETAIL);
    const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
    if (!commonJourneyContext.otpValidated) setCommonJourneyContext({ showOtpScreen: true });
  };

  // Boolean is needed around the profit or loss: an amount of 0 would otherwise be handed to React
  // as a number and drawn as a stray 0. In privacy mode the market value is masked together with
  // its currency.
  return (
    <HoldingRow product={item} color={productColor} name={displayAccountName} onClick={open}>
      <HoldingFigure label={t('pages.investDetail.marketValue')} amount={marketValue.amount}>
        {isPrivacyMode ? '****' : `${marketValue.currencyCode} ${formatAmount(marketValue.amount)}`}
      </HoldingFigure>{' '}
      {Boolean(unrealizedPLValue.amount) && (
        <HoldingFigure label={t('pages.investDetail.unrealisedPL')} amount={unrealizedPLValue.amount}>
          <CurrencyFormatter {...unrealizedPLValue} isPrivacyMode={isPrivacyMode} />
        </HoldingFigure>
      )}
    </HoldingRow>
  );
});
