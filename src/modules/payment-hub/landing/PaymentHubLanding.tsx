/*
 * Draws the payment landing inside one error boundary and starts its loading through
 * `useLandingData`. That hook hands back two ways to ask again: `refresh` runs when the client
 * pulls the page down, and `retry` goes through `RetryContext` to whatever inside the pulled area
 * offers another attempt. The drawers stand outside that context and take what they show from the
 * stores.
 */
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import { RetryContext } from '../common/RetryContext';
import { SubMenu } from '../navigation/SubMenu';
import { MyPayeeDetail } from '../payees/MyPayeeDetail';
import { TransactionDetail } from '../receipt/TransactionDetail';
import { useMyPayeesStore } from '../stores/useMyPayeesStore';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import { LandingContent } from './LandingContent';
import { PullToRefreshArea } from './PullToRefreshArea';
import { useLandingData } from './useLandingData';

/**
 * Made once for the module, so a redraw of the landing, as when `isPullable` flips, hands the pull
 * area the very same element.
 */
const content = <LandingContent />;

/**
 * Each store hook is called before the result is put together, since a hook behind `&&` would be
 * skipped on some renders.
 */
function useIsPullable(): boolean {
  const isFullScreen = usePaymentDataStore((state) => state.isFullScreen);
  const isReceiptOpen = usePaymentHistoryStore((state) => state.isTransactionDetailOpen);
  const areLoading = [
    usePaymentDataStore((state) => state.actionsRequest.isLoading),
    usePaymentHistoryStore((state) => state.historyRequest.isLoading || state.scheduledRequest.isLoading),
    useMyPayeesStore((state) => state.myPayeesRequest.isLoading),
  ];
  return !isFullScreen && !isReceiptOpen && !areLoading.every(Boolean);
}

/** The ways to send money, over the client's payees and payments. */
export function PaymentHubLanding() {
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const { refresh, retry } = useLandingData();
  const isPullable = useIsPullable();
  return (
    <ErrorBoundary reportLog={reportLog}>
      <RetryContext value={retry}>
        <PullToRefreshArea isPullable={isPullable} onRefresh={refresh}>
          {content}
        </PullToRefreshArea>
      </RetryContext>
      {/* Beside the pulled area, whose transform would carry fixed layers along. */}
      <SubMenu />
      <TransactionDetail />
      <MyPayeeDetail />
    </ErrorBoundary>
  );
}
