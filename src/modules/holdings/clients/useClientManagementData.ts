/*
 * Holds the state of the client management screen: tab, query, page and the two client lists. Each
 * list fetches and keeps its own rows; filtering, paging and totals are derived from them on every
 * render. A search needs both lists, since it may move to the other tab when only that one has a
 * match. Handlers that start a newer choice make a running search stale, so a late answer can't
 * change the tab.
 */
import { useState } from 'react';
import { type LoadStatus, useLatestRequest } from '@/services/session/latestRequest';
import type { RmDashboardResponse } from '../api';
import { countPages, slicePage } from '../paging/pageLists';
import {
  type Client,
  type ClientTab,
  filterClientsBySearch,
  toRegisteredClients,
  toUnregisteredClients,
  type UnregisteredClient,
} from './clientRecords';
import { useRmDashboard, useRmDashboardUnregistered, useSendClientToken } from './dashboardCalls';
import { useClientList } from './useClientList';

const CLIENT_PAGE_SIZE = 5;
const FIRST_PAGES = { registered: 1, unregistered: 1 };

/** What the manager has chosen, and the rows that follow from it. They are worked out anew, so they can't be late. */
export function useClientManagementData() {
  // Shared by both lists: whichever answer comes last sets both numbers, and a count missing from
  // it becomes 0.
  const [counts, setCounts] = useState({ registeredCount: 0, unregisteredCount: 0 });
  const onAnswer = ({ registeredCount, unRegisteredCount }: RmDashboardResponse) =>
    setCounts({ registeredCount: registeredCount ?? 0, unregisteredCount: unRegisteredCount ?? 0 });
  const { fetchRmDashboard } = useRmDashboard();
  const { fetchRmDashboardUnregistered } = useRmDashboardUnregistered();
  const lists = {
    registered: useClientList({ fetchList: fetchRmDashboard, toRows: toRegisteredClients, onAnswer }),
    unregistered: useClientList({
      fetchList: fetchRmDashboardUnregistered,
      toRows: toUnregisteredClients,
      onAnswer,
    }),
  };
  const { sendClientToken } = useSendClientToken();

  // `tab` is what is shown, `chosenTab` what the manager last picked. They differ only while a
  // search has moved the view.
  const [tab, setTab] = useState<ClientTab>('registered');
  // A search may show the other tab, but begins from this one.
  const [chosenTab, setChosenTab] = useState(tab);
  const [searchQuery, setSearchQuery] = useState('');
  const [searchStatus, setSearchStatus] = useState<LoadStatus>('loaded');
  const [pages, setPages] = useState(FIRST_PAGES);
  const search = useLatestRequest();

  const registered = filterClientsBySearch(lists.registered.rows ?? [], searchQuery);
  const unregistered = filterClientsBySearch(lists.unregistered.rows ?? [], searchQuery);
  const totalCount = { registered, unregistered }[tab].length;
  // The stored page may lie beyond the end once the rows get fewer: with page 3 stored and 6 rows
  // left at 5 a page, page 2 is shown.
  const page = Math.min(pages[tab], countPages(totalCount, CLIENT_PAGE_SIZE));
  const handlePageChange = (chosen: number) => setPages({ ...pages, [tab]: chosen });

  const handleTabChange = (chosen: ClientTab) => {
    // Drops a search that is still waiting. Since that search then returns early and never sets
    // its status, the status has to be put back here.
    search.reset();
    setSearchStatus('loaded');
    setTab(chosen);
    setChosenTab(chosen);
    void lists[chosen].load();
  };

  const handleSearch = async (query: string) => {
    setSearchQuery(query);
    setPages(FIRST_PAGES);
    // Clearing the query leads back to the tab from which the search began.
    if (!query) return handleTabChange(chosenTab);

    const isWanted = search.begin();
    setSearchStatus('loading');
    // The results of `load` are gathered here because `lists` in this closure still holds the rows
    // of the render in which the search began.
    const loaded: Partial<Record<ClientTab, readonly Client[]>> = {};
    loaded.registered = await lists.registered.load();
    // Checked after each wait, as a newer query or a change of tab may have come in between.
    if (!isWanted()) return;
    loaded.unregistered = await lists.unregistered.load();
    if (!isWanted()) return;

    const otherTab = chosenTab === 'registered' ? 'unregistered' : 'registered';
    const hasMatch = (id: ClientTab) => filterClientsBySearch(loaded[id] ?? [], query).length > 0;
    const isComplete = Boolean(loaded.registered && loaded.unregistered);
    if (!isComplete) console.error('Failed to resolve best tab for search:', 'a list is missing');
    // With no match among the registered and two among the unregistered, the view moves to the
    // unregistered. It stays when both have matches, when neither has, or when a list is missing.
    setTab(isComplete && !hasMatch(chosenTab) && hasMatch(otherTab) ? otherTab : chosenTab);
    // "No matching client" can't be said while a list is missing.
    setSearchStatus(isComplete || hasMatch(chosenTab) ? 'loaded' : 'failed');
  };

  const handleRefresh = () => {
    // Stores the page as shown, not as once chosen; otherwise a refresh that brings more rows
    // could make the view jump to the old, higher page.
    handlePageChange(page);
    void lists[tab].refresh();
  };

  // A list starts out as `loading`, so this holds even before its first fetch. No error is
  // reported meanwhile.
  const isLoading = searchStatus === 'loading' || lists[tab].status === 'loading';
  return {
    ...counts,
    filters: { searchQuery, tab, page, pageSize: CLIENT_PAGE_SIZE },
    clients: slicePage(registered, page, CLIENT_PAGE_SIZE),
    unregisteredClients: slicePage(unregistered, page, CLIENT_PAGE_SIZE),
    totalCount,
    isLoading,
    isError:
      !isLoading && (lists[tab].status === 'failed' || (searchStatus === 'failed' && totalCount === 0)),
    lastRefreshed: lists[tab].lastRefreshed,
    init: lists.registered.load,
    // Repeating the search asks again only for a list without rows, since `load` gives back those
    // it has.
    retry: () => (searchStatus === 'failed' ? handleSearch(searchQuery) : lists[tab].load()),
    handleTabChange,
    handleSearch,
    handlePageChange,
    handleRefresh,
    handleSendRegistration: ({ customerGuid, partyId }: UnregisteredClient) =>
      sendClientToken(customerGuid, partyId),
  };
}
