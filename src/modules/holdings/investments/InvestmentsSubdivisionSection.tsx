/*
 * Shows the classes of the portfolio that the investment store has selected. An error comes first,
 * then a missing or zero portfolio, and only then the list. The risk profile box goes with the
 * error, and with the empty state for priority clients. Group data arrives as a prop; the selected
 * index and the client's segment come from outside.
 */
import { useTranslation } from 'react-i18next';
import { InvestOverviewEmptyImage } from '@/assets/holdings/InvestOverviewEmptyImage';
import { safeSessionStorage } from '@/services/browserStorage';
import { EmptyState } from '../common/EmptyState';
import { getEmptyStateContent } from '../common/groupLook';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import type { InvestmentProduct, ProductGroupItem } from '../model/ProductData';
import { useInvestmentStore } from '../model/useInvestmentStore';
import { CustomerSegment } from '../model/vocabulary';
import { InvestmentsSubdivisionItem } from './InvestmentsSubdivisionItem';
import styles from './InvestmentsSubdivisionSection.module.css';
import { InvestmentsWqm } from './InvestmentsWqm';

interface InvestmentsSubdivisionSectionProps {
  productGroupItem: ProductGroupItem;
}

/** The selected portfolio by investment class. */
export function InvestmentsSubdivisionSection({ productGroupItem }: InvestmentsSubdivisionSectionProps) {
  const { errorMessage, portfolios = [] } = productGroupItem;
  // An index beyond the list gives undefined, which is handled as an empty portfolio below. The
  // hook runs before any return, as React requires.
  const portfolio = portfolios[useInvestmentStore((state) => state.portfoliosSelectedIndex)];
  // Must come before the empty test: a failed group without portfolios would otherwise look like a
  // client with no investments.
  if (errorMessage) {
    return (
      <>
        <HoldingsErrorInfo errorMsg={errorMessage} errorSource="InvestSection" />
        <InvestmentsWqm />
      </>
    );
  }
  if (!portfolio || portfolio.totalPortfolioValueWithOutCash.amount === 0) {
    return <InvestmentsSubdivisionEmpty productGroupItem={productGroupItem} />;
  }
  return (
    <InvestmentsSubdivisionList productGroupItem={productGroupItem} currentList={portfolio.productList} />
  );
}

/**
 * Reached without a portfolio or with one whose total is 0; the wording depends on the product
 * group.
 */
function InvestmentsSubdivisionEmpty({ productGroupItem }: InvestmentsSubdivisionSectionProps) {
  const { t } = useTranslation();
  // Written by the phone app.
  const isPriorityClient = safeSessionStorage.getItem('customerSegment') === CustomerSegment.PRIORITY;
  return (
    <>
      <EmptyState {...getEmptyStateContent(t, productGroupItem.productGroup)} />
      {isPriorityClient && <InvestmentsWqm />}
    </>
  );
}

interface InvestmentsSubdivisionListProps extends InvestmentsSubdivisionSectionProps {
  /**
   * The product category is the key of each row, so a category may occur only once in this list.
   */
  currentList: readonly InvestmentProduct[];
}

/**
 * A portfolio can have a total and still list no classes, so emptiness is tested again here. That
 * case has its own picture, given after the spread so that it wins over one from the shared
 * content. The note below appears either way.
 */
function InvestmentsSubdivisionList({ productGroupItem, currentList }: InvestmentsSubdivisionListProps) {
  const { t } = useTranslation();
  return (
    <>
      {currentList.length > 0 ? (
        <ul>
          {currentList.map((item) => (
            <li key={item.productCategory}>
              <InvestmentsSubdivisionItem item={item} productGroupItem={productGroupItem} />
            </li>
          ))}
        </ul>
      ) : (
        <EmptyState
          {...getEmptyStateContent(t, productGroupItem.productGroup)}
          EmptyImage={InvestOverviewEmptyImage}
        />
      )}
      <ol className={styles.notes}>
        <li>{t('pages.product.investDisclaimer3')}</li>
      </ol>
    </>
  );
}
