/*
 * Takes the waiting link out of the virtual routes store and, if it names a product page, opens
 * the drawer with its search parameters.
 */
import { useEffect } from 'react';
import { DiscoverVirtualRoutesPath } from '../paths';
import { useProductDetailDrawer } from '../product-detail/useProductDetailDrawer';
import { useDiscoverVirtualRoutesStore } from './useDiscoverVirtualRoutesStore';

/** Opens the product page that a link to "product-details" names. It draws nothing. */
export function DiscoverVirtualRoutesHandler() {
  const { virtualRoute, setVirtualRoute } = useDiscoverVirtualRoutesStore();
  const { openProductDetailDrawer } = useProductDetailDrawer();

  useEffect(() => {
    if (!virtualRoute) return;
    // Cleared before anything else, since this effect has no dependency list and runs after every
    // render; a link left there would be opened again.
    setVirtualRoute(null);
    if (virtualRoute.path !== DiscoverVirtualRoutesPath.PRODUCT_DETAIL) return;

    // A missing parameter and an empty one both become undefined.
    const read = (name: string) => virtualRoute.searchParams.get(name) || undefined;
    const [pdpUrl, ssoUrl] = [read('pdpUrl'), read('ssoUrl')];
    if (!pdpUrl || !ssoUrl) return;
    void openProductDetailDrawer({
      pdpUrl,
      ssoUrl,
      ctaLabel: read('ctaLabel'),
      currentCategory: read('currentCategory'),
      currentSubCategory: read('currentSubCategory'),
      pdpTitle: read('pdpTitle'),
    });
  });
  return null;
}
