import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { formatAmount, getAmountSizeClass } from '../model/formatAmount';
import type { InvestmentProduct, ProductGroupItem } from '../model/ProductData';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import { CurrencyFormatter } from './CurrencyFormatter';
import styles from './InvestmentsSubdivisionSection.module.css';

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

  const open = () => {
    const { setProductGroup, setSelectProduct, setL2Page } = useProductDataStore.getState();
    setProductGroup(productGroupItem);
    setSelectProduct(item);
    setL2Page(L2Page.INVEST_DETAIL);
    const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
    if (!commonJourneyContext.otpValidated) setCommonJourneyContext({ showOtpScreen: true });
  };

  return (
    <button type="button" className={styles.row} onClick={open}>
      <span className={styles.bar} style={{ background: productColor }} />
      <span className={styles.content}>
        <span className={styles.name}>{displayAccountName}</span>{' '}
        <span className={styles.line}>
          <span className={styles.label}>{t('pages.investDetail.marketValue')}</span>{' '}
          <span className={joinClasses(styles.amount, styles[getAmountSizeClass(marketValue.amount)])}>
            {isPrivacyMode ? '****' : `${marketValue.currencyCode} ${formatAmount(marketValue.amount)}`}
          </span>
        </span>{' '}
        {Boolean(unrealizedPLValue.amount) && (
          <span className={styles.line}>
            <span className={styles.label}>{t('pages.investDetail.unrealisedPL')}</span>{' '}
            <CurrencyFormatter {...unrealizedPLValue} isPrivacyMode={isPrivacyMode} />
          </span>
        )}
      </span>
      <CaretRight className={styles.arrow} width={16} height={16} aria-hidden />
    </button>
  );
});
