import { useEffect, useRef } from 'react';
import { queryProductByCode } from '../records/productLookup';
import { useProductStore } from '../stores/useProductStore';
import { DiscoverDrawer, type DiscoverDrawerHandle } from './DiscoverDrawer';
import { parseProductDetailParams } from './parseProductDetailParams';
import { toProductPage } from './productPage';

/** The drawer of a client's screens. It opens the product that the address names by its code, once the list is there. */
export function ProductDetailDrawer() {
  const drawer = useRef<DiscoverDrawerHandle>(null);
  const productDataLoaded = useProductStore((state) => state.productDataLoaded);

  useEffect(() => {
    const { productCode } = parseProductDetailParams();
    if (!productCode || !productDataLoaded) return;
    const product = queryProductByCode(useProductStore.getState().productData, productCode);
    if (product) void drawer.current?.showDrawer(toProductPage(product));
  }, [productDataLoaded]);

  return <DiscoverDrawer ref={drawer} showCustomRightBtn />;
}
