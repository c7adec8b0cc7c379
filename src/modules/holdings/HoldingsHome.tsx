import { Suspense } from 'react';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { HoldingsErrorBoundary } from './common/HoldingsErrorBoundary';
import { DetailPageFrame } from './detail-frame/DetailPageFrame';
import { ProductListPage } from './home/ProductListPage';
import { useHoldingsReportLog } from './model/useHoldingsReportLog';
import { L2Page, useProductDataStore } from './model/useProductDataStore';
import { FirstVisit } from './tours/FirstVisit';
import { useFreshArrival } from './useFreshArrival';

/** The client's holdings, and over them the page of the account or investment class that he opened. */
export function HoldingsHome() {
  const isReady = useFreshArrival();
  const l2Page = useProductDataStore((state) => state.l2Page);
  const otpValidated = useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.otpValidated);
  const { reportLog } = useHoldingsReportLog();
  // Until the client has typed his one-time password nothing of the page is asked for.
  const isCovered = l2Page !== L2Page.NONE && otpValidated;

  if (!isReady) return null;
  return (
    <HoldingsErrorBoundary>
      <ErrorBoundary reportLog={reportLog}>
        <Suspense>
          <FirstVisit />
        </Suspense>
      </ErrorBoundary>
      <div inert={isCovered}>
        <ProductListPage />
      </div>
      {isCovered && <DetailPageFrame />}
    </HoldingsErrorBoundary>
  );
}
