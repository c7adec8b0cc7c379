/*
 * Keeps which notice is open and carries a transaction across the detour for the code. On a wide
 * screen a press without a valid code leaves with an address that holds selectedTxnId; once the
 * page is back with it and the code is valid, an effect finds the record, cleans the address and
 * calls open again. The opened record is looked up in the current records at each render, so a
 * deleted notice leaves the panel by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useSearchParams } from 'react-router';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { useOtpDetour } from '@/modules/shared/one-time-password/useOtpDetour';
import { isLocalPage } from '@/services/navigation/isLocalPage';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import type { ServerNotification } from '../../records/notificationRecords';
import { NOTIFICATION_FILTER_ALL, useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { findRecord, getTransactionKey, isRecordUnread, toLocalNotification } from '../serverNotification';
import { getTopic, HubTopic } from '../topics';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { useUpdateNotification } from '../useUpdateNotification';

/** The list's own address: of its query it keeps the tab that the client came from. */
export function useHubAddress() {
  const { pathname } = useLocation();
  const from = useSearchParams()[0].get('from');
  return (further: Record<string, string> = {}): string => {
    // For "from" /landing and a selectedTxnId of 1 the query is from=%2Flanding&selectedTxnId=1.
    // With neither, the bare path is returned without a question mark.
    const query = new URLSearchParams({ ...(from && { from }), ...further }).toString();
    return query ? `${pathname}?${query}` : pathname;
  };
}

/** Opens notices: in the side panel where there is room, else on their pages. Transactions ask for the code first. */
export function useOpenedNotice(records: readonly ServerNotification[], isLoading: boolean) {
  const isWide = useIsDesktopWidth();
  const { state } = useLocation();
  const getHubAddress = useHubAddress();
  const { isValidated, askForOtp } = useOtpDetour();
  const { navigateToDetail } = useNotificationNavigation();
  const { markAsOpened } = useUpdateNotification();
  const { activeTopic, setActiveTopic } = useCommunicationHubStore();
  const [openedId, setOpenedId] = useState<string>();
  const [awaitedId, setAwaitedId] = useState(useSearchParams()[0].get('selectedTxnId'));

  const opened = findRecord(records, openedId);
  // Set during the render, so React renders again before the panel is shown with a notice outside
  // the tab. The id is dropped for good and does not return with the tab.
  if (opened && ![NOTIFICATION_FILTER_ALL, getTopic(opened.category)].includes(activeTopic))
    setOpenedId(undefined);

  const open = (item: InboxNotification): void => {
    const record = findRecord(records, item.id);
    if (!record) return;
    const isTransaction = item.topic === HubTopic.TRANSACTIONS;
    if (isWide && isTransaction && !isValidated) {
      askForOtp(getHubAddress({ selectedTxnId: item.id }));
      return;
    }
    // The page of a transaction marks it by itself, once the code has been typed.
    if (isRecordUnread(record) && (isWide || !isTransaction)) markAsOpened(record);
    if (isWide) setOpenedId(item.id);
    else navigateToDetail(item, getTransactionKey(record));
  };

  const openAwaited = useEffectEvent((record: ServerNotification | undefined) => {
    // Cleared whatever the outcome, so a later change of the records does not open the notice
    // again.
    setAwaitedId(null);
    rewriteAddress(getHubAddress(), state);
    if (!record || getTopic(record.category) !== HubTopic.TRANSACTIONS) return;
    // Must come with the opening: under another tab the check during the render would close the
    // notice at once.
    setActiveTopic(HubTopic.TRANSACTIONS);
    open(toLocalNotification(record));
  });
  useEffect(() => {
    if (!awaitedId || !isWide || !isValidated) return;
    const record = findRecord(records, awaitedId);
    // A missing record is waited for while the list loads; after that undefined is passed on, and
    // the id is given up.
    if (record || !isLoading) openAwaited(record);
  }, [awaitedId, isWide, isValidated, records, isLoading]);

  return { opened: isWide ? opened : undefined, open, close: () => setOpenedId(undefined) };
}

/** Behind the router's back, which would start the page anew. */
function rewriteAddress(address: string, state: Record<string, unknown> | null): void {
  // The present history state is passed back unchanged, because the router keeps its own data in
  // it.
  window.history.replaceState(window.history.state, '', `#${address}`);
  if (isLocalPage()) useRouteRegistryStore.getState().replaceRoute(address, state);
}
