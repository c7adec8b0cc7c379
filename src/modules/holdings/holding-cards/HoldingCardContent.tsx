/*
 * Chooses the body of a group's card: a skeleton, an error with a retry, the accounts or
 * investments, or an empty state. Accounts and load status are both read from the product data
 * store, and the checks run from unfinished to finished, so the empty state is reached last. The
 * retry hands no result back to the card, which simply follows the store.
 */
import { useTranslation } from 'react-i18next';
import { EmptyState } from '../common/EmptyState';
import { getEmptyStateContent } from '../common/groupLook';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import type { ProductGroupItem } from '../model/ProductData';
import { isAccountGroup, ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildAccountListRequests } from '../product-data/accountListRequests';
import { useProductGroupDetail } from '../product-data/useProductGroupDetail';
import { AccountListSkeleton } from './AccountListSkeleton';
import { HoldingCardExpandedContent } from './HoldingCardExpandedContent';
import styles from './HoldingProductList.module.css';
import { useGroupAccounts } from './useGroupAccounts';

interface HoldingCardContentProps {
  productGroupItem: ProductGroupItem;
}

/** What a group consists of, once that is known. */
export function HoldingCardContent({ productGroupItem }: HoldingCardContentProps) {
  const { t } = useTranslation();
  const { productGroup, portfolios, errorMessage } = productGroupItem;
  const hasAccounts = useGroupAccounts(productGroup).length > 0;
  const status = useProductDataStore((state) => state.groupDetailStatus[productGroup]);

  // Accounts that are there stay, though a later call for them fails.
  if (isAccountGroup(productGroup) && !hasAccounts) {
    if (status === 'failed') return <AccountListError group={productGroup} />;
    // A status that is still undefined counts as loading, so a group nobody has asked for yet
    // shows the skeleton and not the empty state.
    if (status !== 'loaded') return <AccountListSkeleton />;
  }
  // An error message counts as content here, so an investment group that failed goes on to the
  // investment section instead of looking empty. An empty portfolios array is truthy and counts as
  // well.
  const hasInvestments = productGroup === ProductGroup.INVEST && Boolean(portfolios || errorMessage);
  if (hasAccounts || hasInvestments)
    return <HoldingCardExpandedContent productGroupItem={productGroupItem} />;
  return <EmptyState {...getEmptyStateContent(t, productGroup)} />;
}

/** Asks for the accounts of this group alone. */
function AccountListError({ group }: { group: ProductGroup }) {
  const { getProductGroupDetailData } = useProductGroupDetail();
  const retry = () => {
    // Read at the moment of the click, so the request is built from the holdings as they are then.
    // If they yield none for this group, the click does nothing.
    const requests = buildAccountListRequests(useProductDataStore.getState().productData);
    const request = requests.find(({ classification }) => classification === group);
    // A further failure shows here again.
    if (request) getProductGroupDetailData(request).catch(() => {});
  };
  return (
    <div className={styles.error}>
      <HoldingsErrorInfo errorSource="HoldingCard" onRetry={retry} />
    </div>
  );
}
