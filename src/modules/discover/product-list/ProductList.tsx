/*
 * Puts the product list screen together: a header, one or two rows of tabs, and the cards or what
 * stands in for them. The data comes from the product store, filled by one request at mount, and
 * `useProductSelection` derives the selected tabs and the groups from it. Tapping a tab calls back
 * into that hook, and the new selection flows down to the tabs and cards again.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { L2PageWithHeader } from '@/modules/shared/communication/L2PageWithHeader';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { LandingErrorInfo } from '../common/LandingErrorInfo';
import { useGetProductsCategories } from '../data/postLoginLists';
import { DISCOVER_PATH } from '../paths';
import { ProductDetailDrawer } from '../product-detail/ProductDetailDrawer';
import { useProductStore } from '../stores/useProductStore';
import { SkeletonCard } from './cards/SkeletonCard';
import { DiscoverTabBar } from './DiscoverTabBar';
import { ProductGroups } from './ProductGroups';
import styles from './ProductList.module.css';
import { useProductSelection } from './useProductSelection';

/** The products of one category, under two rows of tabs. */
export function ProductList() {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const { productDataLoaded, categoryData } = useProductStore();
  // The same function serves the first request and the retry button of the error text.
  const { isLoading, isError, getProductsCategories } = useGetProductsCategories();
  const { category, subTab, subTabs, groups, selectCategory, selectSubTab } = useProductSelection();
  // Products already in the store are shown without another request.
  useRequestAtMount(!productDataLoaded, getProductsCategories);

  // Both tab rows and the cards get the same pair, so views of the selection agree in what they
  // report. Either name is undefined while nothing is selected.
  const names = { primaryCategory: category?.name, subCategory: subTab?.name };
  // An error hides the tabs but keeps the header, so the way back remains. The second row also
  // shows while loading, and afterwards only if there is a sub-tab. The groups wait for
  // `productDataLoaded`, since an empty list would otherwise read as "no products" during loading
  // or after a failure. `ProductDetailDrawer` stands outside these conditions and is mounted in
  // every state.
  return (
    <>
      <L2PageWithHeader
        backLabel={t('pages.product-list-in.back-label')}
        onBack={() => goto(DISCOVER_PATH, { replace: true })}
      >
        {!isError && (
          <div className={styles.tabBarContainer}>
            <DiscoverTabBar
              {...names}
              bindVal={category}
              tabList={categoryData}
              isLoading={isLoading}
              onChange={selectCategory}
            />
            <div className={styles.hrLine} />
            {(isLoading || subTab) && (
              <DiscoverTabBar
                {...names}
                isSubCategoryTab
                variant="black"
                bindVal={subTab}
                tabList={subTabs}
                isLoading={isLoading}
                onChange={selectSubTab}
              />
            )}
          </div>
        )}
        <div className={styles.listContainer} aria-busy={isLoading}>
          {isLoading && <SkeletonCard />}
          {isError && <LandingErrorInfo onRetry={getProductsCategories} />}
          {productDataLoaded && <ProductGroups {...names} groups={groups} />}
        </div>
      </L2PageWithHeader>
      <ProductDetailDrawer />
    </>
  );
}
