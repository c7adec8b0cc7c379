import { useProductDataStore } from '../model/useProductDataStore';

/** Notes the page that lies over the home. It opens once more as long as its portfolio is the chosen one. */
export function rememberDetailPage(): () => boolean {
  const { l2Page, selectProduct, selectProductGroup, productData } = useProductDataStore.getState();
  return () => {
    const { selectedPortfolioKey } = useProductDataStore.getState().productData;
    const isShown = selectedPortfolioKey === productData.selectedPortfolioKey;
    if (isShown) useProductDataStore.setState({ l2Page, selectProduct, selectProductGroup });
    return isShown;
  };
}
