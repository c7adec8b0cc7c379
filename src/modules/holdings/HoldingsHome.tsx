import { Suspense, useLayoutEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { HoldingsErrorBoundary } from './common/HoldingsErrorBoundary';
import { L2NotOpenYet } from './common/NotOpenYet';
import { ProductListPage } from './home/ProductListPage';
import { useHoldingsReportLog } from './model/useHoldingsReportLog';
import { L2Page, useProductDataStore } from './model/useProductDataStore';
import { pages } from './pages';

/** The entry of the browser's history on which the home was shown last. */
let lastHomeHistoryKey: string | undefined;

/** The client's holdings, and over them the page of the account or investment class that he opened. */
export function HoldingsHome() {
  const isReady = useFreshArrival();
  const { l2Page, setL2Page } = useProductDataStore();
  const otpValidated = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.otpValidated);
  const { reportLog } = useHoldingsReportLog();
  // Until the client has typed his one-time password nothing of the page is asked for.
  const isCovered = l2Page !== L2Page.NONE && otpValidated;

  if (!isReady) return null;
  return (
    <HoldingsErrorBoundary reportLog={reportLog}>
      <ErrorBoundary reportLog={reportLog}>
        <Suspense>
          <pages.DesktopSoftLanding />
        </Suspense>
      </ErrorBoundary>
      <div inert={isCovered}>
        <ProductListPage />
      </div>
      {isCovered && <L2NotOpenYet onBack={() => setL2Page(L2Page.NONE)} />}
    </HoldingsErrorBoundary>
  );
}

/**
 * Only going back to the home opens the page that lay over it again, and not when the client comes from the one-time
 * password without the right code. True once that is settled, before anything is drawn.
 */
function useFreshArrival(): boolean {
  const location = useLocation();
  const [key] = useState(location.key);
  const [isReady, setReady] = useState(false);

  useLayoutEffect(() => {
    const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
    const { otpValidated, showOtpScreen } = commonJourneyContext;
    if (showOtpScreen && !otpValidated) setCommonJourneyContext({ showOtpScreen: false });
    if (key !== lastHomeHistoryKey || !otpValidated) useProductDataStore.getState().setL2Page(L2Page.NONE);
    setReady(true);
    return () => {
      lastHomeHistoryKey = key;
    };
  }, [key]);

  return isReady;
}
