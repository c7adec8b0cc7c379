/*
 * Renders the groups of products as sections of cards and handles the tap on a card. A tap stores
 * the product as the selected one, reports it, and then either follows an app link or opens the
 * product's page. The store links this to `useProductDetailDrawer`, which reads the selected
 * product there to report an application.
 */
import { useTranslation } from 'react-i18next';
import { useAnalytics } from '@/analytics/AnalyticsContext';
import { createProductCtaPayload } from '../analytics/payloads';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import { isAppLink } from '../common/appLink';
import { withKeys } from '../common/withKeys';
import { toProductPage } from '../product-detail/productPage';
import { useProductDetailDrawer } from '../product-detail/useProductDetailDrawer';
import { useProductModal } from '../product-detail/useProductModal';
import type { DiscoverProduct } from '../records/postLoginRecords';
import { useProductStore } from '../stores/useProductStore';
import { handleCardMode } from './cards/cardRules';
import { DiscoverProductCard } from './cards/DiscoverProductCard';
import type { ProductGroup } from './groupProducts';
import styles from './ProductGroups.module.css';

interface ProductGroupsProps {
  groups: readonly ProductGroup[];
  /** The names of the selected tabs. */
  primaryCategory: string | undefined;
  subCategory: string | undefined;
}

/** The cards of the list. A tap opens the product's page. */
export function ProductGroups({ groups, ...names }: ProductGroupsProps) {
  const { t } = useTranslation();
  const { getCtaPosition } = useAnalytics();
  const report = useDiscoverAnalyticsEventHandler();
  // Only the link handling is taken from here. The modal is shown by `useProductDetailDrawer`,
  // which has its own `useProductModal` and thus its own guard against a second one.
  const { followLink } = useProductModal();
  const { openProductDetailDrawer } = useProductDetailDrawer();
  const setSelectedProduct = useProductStore((state) => state.setSelectedProduct);

  const openProduct = (item: DiscoverProduct, analyticsId: string) => {
    // Must come before the page is opened: with `isSelectedProduct`, the drawer hook takes the
    // product from the store at the start of its call, and would otherwise report an application
    // for the card tapped earlier.
    setSelectedProduct(item);
    report(
      createProductCtaPayload({
        item,
        productPosition: getCtaPosition?.(analyticsId),
        fromApplyNow: false,
        ...names,
      }),
    );
    // An app link as the product's address wins over its button. A product with neither an app
    // link nor a button address is selected and reported, but its tap opens nothing.
    if (isAppLink(item['product-url'])) {
      followLink(item['product-url']);
    } else if (item.cta?.url) {
      void openProductDetailDrawer({
        ...toProductPage(item),
        currentCategory: names.primaryCategory,
        currentSubCategory: names.subCategory,
        isSelectedProduct: true,
      });
    }
  };

  // Reached only when there are no groups at all. The caller has to hold this component back until
  // the products are loaded, or the text would show too early.
  if (groups.length === 0) return <p className={styles.empty}>{t('pages.product-list-in.empty')}</p>;
  // A group without a label gets no heading, only its cards.
  return withKeys(groups).map(({ entry: { label, products }, key }) => (
    <section key={key} className={styles.group}>
      {label && <h2 className={styles.subCategoryLabel}>{label}</h2>}
      {withKeys(products).map(({ entry: product, key: index }) => {
        const mode = handleCardMode(product);
        // Joins card mode, product code and the key within the group. The same id goes to the card
        // and to `openProduct`, so the position is looked up for the element that was tapped.
        const analyticsId = `${mode}${product['product-code']}_${index}`;
        return (
          <DiscoverProductCard
            key={index}
            data={product}
            mode={mode}
            productAnalyticsId={analyticsId}
            onClick={() => openProduct(product, analyticsId)}
          />
        );
      })}
    </section>
  ));
}
