/*
 * Joins the stored offers, the request at mount and the splash into what the banner draws. Offers
 * come from the store through useGetHoldingOffersData, and useSlides turns them into slides while
 * deciding which answers to take over. isSettled tells useSplash that the first request is over,
 * whether it succeeded or failed.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { FlagValue } from '@/services/environment/configEntry';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import type { ReportLog } from '@/services/tracking/useTracking';
import type { HoldingOffersData } from '../../api';
import { useOffersDataStore } from '../../core/useOffersDataStore';
import { useOffersTexts } from '../../locales/useOffersTexts';
import { useGetHoldingOffersData } from '../useGetHoldingOffersData';
import { type Banner, BannerType, buildBanner, chooseBannerType } from './slides';
import { useSplash } from './useSplash';

type Offers = Partial<HoldingOffersData>;

/**
 * Tells an answer from the empty object; a field with an empty list counts as an answer and leads
 * to the default slides.
 */
const hasFields = (offers: Offers) => Object.keys(offers).length > 0;

/** The slides of the banner: asked for when it mounts, and gone with the client. */
export function useHoldingBanner(fallbackType: BannerType, splashLoading: FlagValue, reportLog?: ReportLog) {
  const { isLoading, holdingOffersData, holdingOffersDataLoaded, fetchHoldingOffersData } =
    useGetHoldingOffersData(reportLog);
  // Starts true when the offers are loaded already. Nothing sets it back to false, so a later
  // refresh does not start the splash again.
  const [isSettled, setSettled] = useState(holdingOffersDataLoaded);
  const delayBento = useSplash(splashLoading === 'Y', isSettled);

  // As an effect event it reads the newest reportLog without being a dependency, so a new
  // reportLog function alone causes no further log entry.
  const logRender = useEffectEvent((loaded: boolean) =>
    reportLog?.('HoldingBanner Component - render', { holdingOffersDataLoaded: loaded }),
  );
  useEffect(() => logRender(holdingOffersDataLoaded), [holdingOffersDataLoaded]);

  const load = () => {
    reportLog?.('HoldingBanner Component - request for get holding offers data');
    return fetchHoldingOffersData().finally(() => setSettled(true));
  };
  useRequestAtMount(!holdingOffersDataLoaded, load);

  const refreshHoldingOffers = () =>
    fetchHoldingOffersData().catch((failure) => {
      // Read afresh from the store, because holdingOffersDataLoaded still holds the value from the
      // render that made this function. Only the two together show that loaded offers were lost.
      const now = useOffersDataStore.getState();
      // Offers that a failure took away are asked for once more; those that a log-out took are not.
      const wereLost =
        holdingOffersDataLoaded && !now.holdingOffersDataLoaded && hasFields(now.holdingOffersData);
      // Goes through load and not through this function, so a second failure ends here. The repeat
      // is not awaited, and the caller gets the first failure either way.
      if (wereLost) load().catch(() => undefined);
      throw failure;
    });

  const banner = useSlides(holdingOffersData, holdingOffersDataLoaded, fallbackType);
  return { ...banner, isLoading, delayBento, refreshHoldingOffers };
}

/**
 * Keeps its own copy of the offers, so that an empty answer leaves the slides standing. When
 * nothing is loaded any more, an empty store is taken over and the carousel data becomes an empty
 * list. The setters run during the render, which React then repeats at once; each condition is
 * false on the next pass, and without that the render would loop.
 */
function useSlides(stored: Offers, isLoaded: boolean, fallbackType: BannerType): Banner {
  const texts = useOffersTexts('holdingBanner');
  const [offers, setOffers] = useState(stored);
  const [firstBentoOffers, setFirstBentoOffers] = useState<Offers>();

  // An answer without any field changes nothing.
  if (stored !== offers && (hasFields(stored) || !isLoaded)) setOffers(stored);
  if (!firstBentoOffers && hasFields(offers) && chooseBannerType(offers, fallbackType) === BannerType.BENTO) {
    setFirstBentoOffers(offers);
  }

  // Compared by identity: true while the first bento offers are shown, false as soon as another
  // answer replaces them, even one with equal contents.
  const introAnimation = offers === firstBentoOffers;
  return useMemo(
    () =>
      hasFields(offers)
        ? buildBanner(offers, { fallbackType, texts, introAnimation })
        : { bannerType: fallbackType, carouselData: [] },
    [offers, fallbackType, texts, introAnimation],
  );
}
