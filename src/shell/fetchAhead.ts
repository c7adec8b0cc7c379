import { fetchPlayer } from '@/design-system/animation/AnimationPlayer';
import { useProductDataStore } from '@/modules/holdings/model/useProductDataStore';
import { DxaLogout } from '@/modules/login/log-out/LogoutRoute';
import { pages as loginPages } from '@/modules/login/pages';
import { untilNewsArrived } from '@/modules/login/pre-login/newsArrival';
import { loadRsa } from '@/services/crypto/RsaEncryptUtils';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilIdle } from '@/services/untilIdle';
import { landingModules } from './featureModules';
import { landing } from './landing/landingRoot';

/** The home draws its charts and starts its moving picture after the holdings have come. */
const HOME_SETTLES_IN = 1500;

/** Also a home whose holdings failed rests; its client is the likeliest to turn to another tab. */
function untilHomeRests(): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      const { productDataLoaded, productDataStatus } = useProductDataStore.getState();
      if (!productDataLoaded && productDataStatus !== 'failed') return;
      stopLooking();
      setTimeout(resolve, HOME_SETTLES_IN);
    };
    const stopLooking = useProductDataStore.subscribe(look);
    look();
  });
}

/** Fetches code in the order in which a client needs it, one piece at a time and only while nothing else is to do. */
export async function fetchAhead(): Promise<void> {
  const [home, ...otherTabs] = landingModules.map(({ root }) => root.fetch);
  const steps = [
    untilNewsArrived,
    // What the log-in waits for, and leads to.
    loadRsa,
    fetchPlayer,
    landing.fetch,
    home,
    untilHomeRests,
    DxaLogout.fetch,
    loginPages.PostOtpEntry.fetch,
    ...otherTabs,
  ];
  try {
    for (const step of steps) {
      await untilIdle();
      await step?.();
    }
  } catch (error) {
    console.warn('Not fetched ahead:', describeFailure(error));
  }
}
