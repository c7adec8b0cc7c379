/*
 * Shows scheduled payments beneath sub-tabs that filter them. Choosing a sub-tab records it in the
 * history store and then requests the matching list; the answer returns through the store, not
 * through the call. The request's state comes from the parent and is passed straight on to the
 * list.
 */
import { memo } from 'react';
import rowStyles from '../common/Row.module.css';
import { SubTabs } from '../common/SubTabs';
import type { RequestState } from '../stores/requestState';
import { ScheduledHistoryType, usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import { HistoryList } from './HistoryList';
import { useGetPaymentHistory } from './useGetPaymentHistory';

/** Payments that are set for later, once or repeating. */
export const PaymentScheduledHistory = memo(function PaymentScheduledHistory(request: RequestState) {
  const scheduledTabs = usePaymentHistoryStore((state) => state.scheduledTabs);
  const scheduledActiveTab = usePaymentHistoryStore((state) => state.scheduledActiveTab);
  const { getScheduledPaymentHistory } = useGetPaymentHistory();

  const choose = (filterType: string) => {
    // Marked before the request starts, so the choice shows at once and not when the answer
    // arrives.
    usePaymentHistoryStore.getState().setScheduledActiveTab(filterType);
    // Nothing to catch: the operation handles its own rejection.
    void getScheduledPaymentHistory({ filterType });
  };

  return (
    <SubTabs
      allKey={ScheduledHistoryType.ALL}
      keys={scheduledTabs}
      activeKey={scheduledActiveTab}
      labelPrefix="pages.landing.tab.scheduled.tab.title."
      isBare={scheduledTabs.length === 0}
      onChoose={choose}
    >
      <ScheduledHistoryList {...request} />
    </SubTabs>
  );
});

/**
 * It alone subscribes to the groups, so new rows by themselves do not re-render the sub-tabs
 * above.
 */
const ScheduledHistoryList = memo(function ScheduledHistoryList(request: RequestState) {
  const groups = usePaymentHistoryStore((state) => state.scheduledHistory);
  return (
    <HistoryList
      {...request}
      className={rowStyles.listWrapper}
      groups={groups}
      emptyKey="pages.landing.tab.transactions.scheduledEmptyMsg"
    />
  );
});
