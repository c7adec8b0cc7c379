/*
 * Listens for closing web views, reads the refresh parameter of the address they closed at, and
 * starts the loads of the home side by side if it is true. It draws nothing and has to stay
 * mounted to hear the event.
 */
import { useGetHoldingOffersData } from '@/modules/offers/placements/useGetHoldingOffersData';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useTracking } from '@/services/tracking/useTracking';
import { useProductData } from '../product-data/useProductData';
import { useRiskRatingData } from '../product-data/useRiskRatingData';

function asksForRefresh(address: string | undefined): boolean {
  try {
    // A missing address becomes an empty string, which URL rejects by throwing, and the catch
    // turns that into a no; refresh=1 is a no as well.
    return new URL(address ?? '').searchParams.get('refresh') === 'true';
  } catch {
    return false;
  }
}

/** Loads the home anew when a web view closes at an address that asks for it. */
export function WebviewCloseRefresher() {
  const { isConfigEnabled } = useConfig();
  const { getProductData } = useProductData();
  const { getWqmData } = useRiskRatingData();
  const { fetchHoldingOffersData } = useGetHoldingOffersData();
  const { trackImmediate } = useTracking();

  // Each section tells of its own failure.
  const refresh = () =>
    Promise.allSettled([
      isConfigEnabled(ModuleName.HOLDINGS, 'enableWqm') && getWqmData(),
      fetchHoldingOffersData(),
      getProductData(),
    ]);

  useSubscribeEvent({
    eventType: AppEvent.WebviewClose,
    listener: (address) => {
      if (asksForRefresh(address)) void refresh();
      // The page view is counted at every closing, with or without a refresh, and does not wait
      // for the loads.
      trackImmediate('pageView', {});
    },
  });
  return null;
}
