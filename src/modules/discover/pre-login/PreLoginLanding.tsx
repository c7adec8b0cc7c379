/*
 * Fetches the visitor's catalogue at mount and lays it out in two layers: category tiles behind,
 * and a scrolling panel with offers and links over them. The content comes from the store, while
 * the loading and error flags come from the fetching hook. The tiles measure themselves, and that
 * height sets how far the panel can move. An open drawer stops the panel.
 */
import { useEffect, useState } from 'react';
import { Repeated } from '@/design-system/skeleton/Repeated';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';
import { ScreenNames } from '../analytics/discoverEvents';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import frame from '../common/landingFrame.module.css';
import { ScrollWrap } from '../common/ScrollWrap';
import { useGetPreLoginDiscoverData } from '../data/useGetPreLoginDiscoverData';
import { DiscoverDrawer } from '../product-detail/DiscoverDrawer';
import { usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';
import { CategoryCard } from './CategoryCard';
import { OfferLinkGroup } from './OfferLinkGroup';
import { OffersSection } from './OffersSection';
import styles from './PreLoginLanding.module.css';

/** For a visitor: the categories, and on a panel below them banners, promotions and links. */
export function PreLoginLanding() {
  const emit = useEmitEvent();
  const report = useDiscoverAnalyticsEventHandler();
  const { categoriesData, offersData, linksData, offersDataLoaded, isDrawerOpen } =
    usePreLoginDiscoverDataStore();
  const { isLoading, isProductsError, isLinksError, isOffersError, fetchPreLoginDiscoverData } =
    useGetPreLoginDiscoverData();
  // Stays 0 until the tiles have loaded and reported their height.
  const [tilesHeight, setTilesHeight] = useState(0);
  // True when both links and offers failed. If the products failed too, the tiles show the full
  // error, otherwise the partial one. When just one of the two failed, neither flag is set and the
  // panel shows what there is.
  const isPanelEmpty = isLinksError && isOffersError;

  useRequestAtMount(true, fetchPreLoginDiscoverData);
  // The splash screen is hidden at mount, without waiting for the data: the placeholders are
  // already there to be seen.
  useEffect(() => {
    emit(AppEvent.HideSplash);
  }, [emit]);
  // The view is reported when the page comes into sight, not when it mounts.
  const watched = useIntersectionObserver(({ isIntersecting }) => {
    if (isIntersecting) report({ pageName: ScreenNames.DISCOVER_LANDING_SCREEN });
  });

  // With touchAction none the browser does not pan by itself, which leaves the gesture to the
  // panel. When the drawer opens, both switch together: the panel is disabled and the browser pans
  // again. Offers also wait for their own loaded flag, while links are drawn as soon as loading
  // ends.
  return (
    <main
      ref={watched}
      className={joinClasses(frame.discoverContainer, styles.landing)}
      aria-busy={isLoading}
    >
      <div style={{ touchAction: isDrawerOpen ? 'auto' : 'none' }}>
        <CategoryCard
          data={categoriesData}
          isLoading={isLoading}
          isError={isPanelEmpty && isProductsError}
          isPartialError={isPanelEmpty && !isProductsError}
          refresh={fetchPreLoginDiscoverData}
          setOffsetHeight={setTilesHeight}
        />
        <ScrollWrap topY={-tilesHeight} isTransparent={isPanelEmpty} disabled={isDrawerOpen}>
          {isLoading ? (
            <div className={styles.skeletonContainer}>
              <Repeated times={8}>
                <div className={styles.skeletonCard} />
              </Repeated>
            </div>
          ) : (
            <>
              {offersDataLoaded && <OffersSection data={offersData} />}
              <OfferLinkGroup data={linksData} />
            </>
          )}
        </ScrollWrap>
      </div>
      <DiscoverDrawer showLeftClose />
    </main>
  );
}
