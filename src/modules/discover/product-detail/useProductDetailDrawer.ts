import { toWebAddress } from '@/services/bridge/openableAddress';
import { CTA_POSITION } from '../analytics/discoverEvents';
import { createProductCtaPayload } from '../analytics/payloads';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import { isAppLink } from '../common/appLink';
import { queryPreLoginProductByCode, queryProductByCode } from '../records/productLookup';
import { usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';
import { useProductStore } from '../stores/useProductStore';
import { MethodType } from './drawerMessages';
import { parseProductDetailParams } from './parseProductDetailParams';
import {
  BLANK_TITLE,
  type ProductDetailParams,
  type ProductPage,
  toPreLoginProductPage,
  toProductPage,
} from './productPage';
import { useProductModal } from './useProductModal';

interface OpenRequest extends ProductPage {
  /** The names that the screen shows. */
  currentCategory?: string | undefined;
  currentSubCategory?: string | undefined;
  /** The card of the store's `selectedProduct` opens the page, so an application is reported as one for it. */
  isSelectedProduct?: boolean;
}

const readParams = (link: string): ProductDetailParams =>
  isAppLink(link) ? parseProductDetailParams(link) : {};

/** How the screens open a product page: in the phone app's modal, else in the `DiscoverDrawer` that they host. */
export function useProductDetailDrawer() {
  const { showModal, followLink } = useProductModal();
  const report = useDiscoverAnalyticsEventHandler();

  const openProductDetailDrawer = async (request: OpenRequest): Promise<void> => {
    const { currentCategory, currentSubCategory, isSelectedProduct, ...page } = request;
    if (!toWebAddress(page.pdpUrl)) return;
    const item = isSelectedProduct ? useProductStore.getState().selectedProduct : undefined;
    const outcome = await showModal(page, { target: page.ssoUrl, currentCategory, currentSubCategory });

    if (outcome === 'unavailable') {
      const data = { ...page, show: true, pdpTitle: page.pdpTitle || BLANK_TITLE };
      // "/" is the page's own origin, also where it was opened from a file and that has no name.
      window.postMessage({ type: MethodType.SHOW_PDP_PAGE, data }, '/');
    } else if (outcome === 'applied') {
      const names = { primaryCategory: currentCategory, subCategory: currentSubCategory };
      if (item)
        report(
          createProductCtaPayload({ item, productPosition: CTA_POSITION, fromApplyNow: true, ...names }),
          true,
        );
      followLink(page.ssoUrl);
    }
  };

  /** For the links of widgets and offers. */
  const handleProductClick = (link: string): void => {
    const { productCode, pdpUrl, ssoUrl, ctaLabel } = readParams(link);
    if (productCode) {
      const product = queryProductByCode(useProductStore.getState().productData, productCode);
      if (product) void openProductDetailDrawer(toProductPage(product));
    } else if (pdpUrl && ssoUrl) {
      void openProductDetailDrawer({ pdpUrl, ssoUrl, ctaLabel });
    } else {
      followLink(link);
    }
  };

  /** For the links that visitors see. */
  const handlePreLoginProductClick = (
    link: string,
    currentCategory = '',
    currentSubCategory = '',
    pdpTitle = '',
  ): void => {
    const { productCode, ...page } = readParams(link);
    if (productCode) {
      const items = usePreLoginDiscoverDataStore
        .getState()
        .productsData.flatMap((category) => category.items);
      const product = queryPreLoginProductByCode(items, productCode);
      if (!product) return;
      void openProductDetailDrawer({
        ...toPreLoginProductPage(product),
        currentCategory,
        currentSubCategory,
        pdpTitle,
      });
    } else if (page.pdpUrl && page.ssoUrl) {
      void openProductDetailDrawer(page);
    } else {
      followLink(link);
    }
  };

  return { openProductDetailDrawer, handleProductClick, handlePreLoginProductClick };
}
