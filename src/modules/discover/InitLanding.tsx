import { useDiscoverPageAddress } from './common/useDiscoverPageAddress';
import { IframeLanding } from './frame-landing/IframeLanding';
import { BuiltInLanding } from './landing/BuiltInLanding';
import { ProductDetailDrawer } from './product-detail/ProductDetailDrawer';

/** What a client sees first: his market's own page where there is one. */
export function InitLanding() {
  const iframeUrl = useDiscoverPageAddress();
  return (
    <>
      {iframeUrl ? <IframeLanding /> : <BuiltInLanding />}
      <ProductDetailDrawer />
    </>
  );
}
