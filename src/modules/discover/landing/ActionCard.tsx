import { memo } from 'react';
import { useNavigate } from 'react-router';
import { NavigationActionCard } from '@/design-system/cards/NavigationActionCard';
import { useReportedHeight } from '@/design-system/responsive/useReportedHeight';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { isAppLink } from '../common/appLink';
import { CategoryTiles, TileSkeleton } from '../common/CategoryTiles';
import { LandingErrorInfo } from '../common/LandingErrorInfo';
import { useGetProductsCategories } from '../data/postLoginLists';
import { PRODUCTS_PATH } from '../paths';
import type { DiscoverCategory } from '../records/postLoginRecords';
import { useProductStore } from '../stores/useProductStore';

/** A tile for each category. It tells its height, which is how far the panel below may rise. */
export const ActionCard = memo(function ActionCard({
  setOffsetHeight,
}: {
  setOffsetHeight: (height: number) => void;
}) {
  const { goto } = useRouterDirection(useNavigate());
  const { productDataLoaded, categoryData } = useProductStore();
  const { isLoading, isError, getProductsCategories } = useGetProductsCategories();
  const measured = useReportedHeight(isLoading ? undefined : setOffsetHeight);
  useRequestAtMount(!productDataLoaded, getProductsCategories);

  const openCategory = ({ type, code }: DiscoverCategory) => {
    if (type) goto(isAppLink(code) ? code : `${PRODUCTS_PATH}?${new URLSearchParams({ category: type })}`);
  };

  return (
    <CategoryTiles ref={measured} aria-busy={isLoading}>
      {isLoading && <TileSkeleton count={6} />}
      {isError && <LandingErrorInfo cardWrapper />}
      {productDataLoaded && (
        <NavigationActionCard
          actions={categoryData.map((category) => ({
            title: category.name,
            iconUrl: category.icon,
            category,
          }))}
          onItemClick={({ category }) => openCategory(category)}
        />
      )}
    </CategoryTiles>
  );
});
