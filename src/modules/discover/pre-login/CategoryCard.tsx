/*
 * Shows the product categories as tiles, placeholders while they load, and an error notice when
 * the caller reports a failure. A click is reported to analytics and then followed through the
 * router. The height of the tiles goes back to the caller, which places its panel by it.
 */
import { useNavigate } from 'react-router';
import { NavigationActionCard } from '@/design-system/cards/NavigationActionCard';
import { LastRowAlignment } from '@/design-system/cards/tileRows';
import { useReportedHeight } from '@/design-system/responsive/useReportedHeight';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { generateCategoryCardAnalyticsId } from '../analytics/payloads';
import { useLandingClickReport } from '../analytics/useLandingClickReport';
import { CategoryTiles, TileSkeleton } from '../common/CategoryTiles';
import { DiscoverErrorInfo } from '../common/DiscoverErrorInfo';
import type { PreLoginCategorySummary } from '../records/preLoginRecords';

interface CategoryCardProps {
  data: readonly PreLoginCategorySummary[];
  isLoading: boolean;
  /** Nothing at all could be had. */
  isError: boolean;
  /** Nothing but the categories. */
  isPartialError: boolean;
  refresh: () => void;
  setOffsetHeight: (height: number) => void;
}

/**
 * A category without a route still gets a tile, but no analytics id.
 */
const toTile = ({ title, icon, categoryRedirectRoute: link }: PreLoginCategorySummary) => ({
  title,
  iconUrl: icon,
  link,
  'data-analytics-id': link ? generateCategoryCardAnalyticsId(link) : undefined,
});

/** A tile for each category. It tells its height, which is how far the panel below may rise. */
export function CategoryCard({
  data,
  isLoading,
  isError,
  isPartialError,
  refresh,
  setOffsetHeight,
}: CategoryCardProps) {
  const { goto } = useRouterDirection(useNavigate());
  const { getConfigByKey } = useConfig();
  const reportClick = useLandingClickReport();
  // While loading no callback is passed, so the height of the placeholders is not taken for that
  // of the tiles.
  const measured = useReportedHeight(isLoading ? undefined : setOffsetHeight);

  const openTile = ({ title, link }: ReturnType<typeof toTile>) => {
    // Without a link there is nowhere to go, so the click is not reported either.
    if (!link) return;
    // Reported before navigating, with the same id as the tile carries in its markup.
    reportClick(title || 'Category', generateCategoryCardAnalyticsId(link));
    goto(link);
  };

  // The notice is added to the tiles and does not replace them: on a partial error the categories
  // stay usable.
  return (
    <CategoryTiles ref={measured}>
      {isLoading ? (
        <TileSkeleton count={Number(getConfigByKey(ModuleName.DISCOVER, 'categoryCardNum'))} />
      ) : (
        <NavigationActionCard
          actions={data.map(toTile)}
          lastRowAlignment={LastRowAlignment.CENTER}
          onItemClick={openTile}
        />
      )}
      {(isError || isPartialError) && <DiscoverErrorInfo isAlone={isError} refresh={refresh} />}
    </CategoryTiles>
  );
}
