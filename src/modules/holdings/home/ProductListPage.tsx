import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { type AnchorEventPayload, AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildAccountListRequests } from '../product-data/accountListRequests';
import { useProductData } from '../product-data/useProductData';
import { useProductGroupDetail } from '../product-data/useProductGroupDetail';
import { HomeSections } from './HomeSections';
import { NoCifScreen } from './NoCifScreen';

/** Loads what the client owns and owes, and shows it. */
export function ProductListPage() {
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const { isError, productDataLoaded, rmCifView, getProductData } = useLoadedProductData();
  useAccountLists();
  useOneTimePasswordPage();
  useSubscribeEvent({ eventType: AppEvent.AnchorEvent, listener: scrollToAnchor });
  useSubscribeEvent({
    eventType: AppEvent.HideMCAIntro,
    listener: () => useProductDataStore.getState().setShallShowMCAIntro(false),
  });

  if (isError) {
    return (
      <NoCifScreen>
        <HoldingsErrorInfo errorSource="ProductListPage" onRetry={getProductData} />
      </NoCifScreen>
    );
  }
  if (isRMUser && productDataLoaded && !rmCifView.cifList?.length) return <NoCifScreen />;
  return <HomeSections isLoading={!productDataLoaded} />;
}

/** Asks for the holdings whenever there are none, be it because somebody else has emptied them. */
function useLoadedProductData() {
  const data = useProductData();
  const { productDataLoaded, getProductData, loadNetPosition } = data;
  const { reportLog } = useHoldingsReportLog();
  // A log-out empties them too, while the page is still there.
  const [session] = useState(getSessionNumber);
  const wasEmptied = useProductDataStore((state) => !state.productDataLoaded && !state.productDataStatus);

  // biome-ignore lint/correctness/useExhaustiveDependencies: emptying them also drops a load that is under way
  useEffect(() => {
    if (!isCurrentSession(session)) return;
    reportLog('ProductList Page - render', { productDataLoaded });
    if (productDataLoaded) {
      void loadNetPosition();
    } else if (useProductDataStore.getState().productDataStatus !== 'loading') {
      reportLog('ProductList Page - request for get product list');
      void getProductData();
    }
  }, [session, productDataLoaded, wasEmptied, reportLog, getProductData, loadNetPosition]);

  return data;
}

/** Once the client has typed his one-time password, the accounts of the portfolio shown are listed. */
function useAccountLists() {
  const productData = useProductDataStore((state) => state.productData);
  const otpValidated = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.otpValidated);
  const { getProductGroupDetailData } = useProductGroupDetail();

  useEffect(() => {
    if (!otpValidated) return;
    for (const request of buildAccountListRequests(productData)) {
      // The cards tell of a failure.
      getProductGroupDetailData(request).catch(() => {});
    }
  }, [otpValidated, productData, getProductGroupDetailData]);
}

/** Any section may ask for the one-time password. */
function useOneTimePasswordPage() {
  const showOtpScreen = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.showOtpScreen);
  const navigate = useNavigate();
  useEffect(() => {
    if (showOtpScreen) navigate('/post-otp-entry');
  }, [showOtpScreen, navigate]);
}

function scrollToAnchor(payload?: AnchorEventPayload) {
  const target = payload?.targetElementId;
  if (!target) return;
  document.querySelector(`[data-scroll-target="${CSS.escape(target)}"]`)?.scrollIntoView({ block: 'start' });
}
