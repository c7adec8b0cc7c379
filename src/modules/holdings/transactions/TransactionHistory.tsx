/*
 * Loads and shows the transactions of the selected product, provided that it is a cash account.
 * Account and filter are turned into a request, and each new request object triggers a load; the
 * hook's status then decides between skeleton, failure and list. Searching and paging work on the
 * rows already loaded and ask the back end for nothing. All of the state sits in this component,
 * while the filter bar's remembered selection lives outside it and is cleared from here.
 */
import { memo, useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { SearchBar } from '@/design-system/search-bar/SearchBar';
import { WarningCircleSolidBlue } from '@/icons/WarningCircleSolidBlue';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import { ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { slicePage } from '../paging/pageLists';
import { clearFilterSelection } from './filter/filterSelectionMemory';
import { HistoryControls } from './HistoryControls';
import { buildHistoryRequest, DEFAULT_FILTER, DEFAULT_PERIOD } from './historyRequest';
import styles from './TransactionHistory.module.css';
import { TransactionHistorySkeleton } from './TransactionHistorySkeleton';
import { TransactionList } from './TransactionList';
import { TRANSACTION_PAGE_SIZES, TransactionPagination } from './TransactionPagination';
import { searchTransactions } from './transactionRules';
import { useTransactionHistory } from './useTransactionHistory';

/** The transactions of the selected cash account. Narrow screens show the latest ones; wide ones filter, search and page. */
export const TransactionHistory = memo(function TransactionHistory() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.detail' });
  const account = useProductDataStore((state) => state.selectProduct);
  const isCash = useProductDataStore((state) => state.selectProductGroup.productGroup === ProductGroup.CASH);
  const isWide = useIsDesktopWidth();
  const [chosenFilter, setChosenFilter] = useState(DEFAULT_FILTER);
  const [searchText, setSearchText] = useState('');
  const [page, setPage] = useState(1);
  const [pageSize, setPageSize] = useState<number>(TRANSACTION_PAGE_SIZES[0]);
  const { status, transactionHistory, getAccountTransactionHistory } = useTransactionHistory();

  // A tablet that is turned upright loses the controls, and must not go on hiding rows by them.
  const filter = isWide ? chosenFilter : DEFAULT_FILTER;
  // The identity of this object is what starts a load. Without the memo each render, even one
  // caused by typing in the search field, would ask again.
  const request = useMemo(
    () => (isCash ? buildHistoryRequest(account, filter) : undefined),
    [isCash, account, filter],
  );
  // New rows start at the first page. A retry calls the loader directly, since the request has not
  // changed and this effect would not run.
  useEffect(() => {
    setPage(1);
    if (request) void getAccountTransactionHistory(request);
  }, [request, getAccountTransactionHistory]);

  const filterKey = account.id ?? 'default';
  // Does nothing but clean up: the selection is forgotten when the account changes or the page
  // goes away, not when just the controls vanish on a narrow screen.
  useEffect(() => () => clearFilterSelection(filterKey), [filterKey]);

  // Stands below all the hooks, as React needs the same hooks on each render.
  if (!request) return null;
  const transactions = transactionHistory.cashAcctTxnList ?? [];
  // Counts the rows before the search, so that the search field stays when nothing matches and the
  // text can still be changed.
  const hasRows = transactions.length > 0;
  const matches = isWide ? searchTransactions(transactions, searchText) : transactions;
  // A period that is missing, zero or not a number falls back to the default; "200" gives 200.
  const count = Number(transactionHistory.transactionPeriod) || Number(DEFAULT_PERIOD);

  return (
    <div className={styles.transactionHistoryWrapper} aria-busy={status === 'loading'}>
      {isWide && (
        <HistoryControls filterKey={filterKey} canDownload={hasRows} onFilterChange={setChosenFilter} />
      )}
      {status === 'loading' && <TransactionHistorySkeleton />}
      {status === 'failed' && (
        <HoldingsErrorInfo errorSource="HistoryList" onRetry={() => getAccountTransactionHistory(request)} />
      )}
      {hasRows &&
        (isWide ? (
          <SearchBar
            variant="page"
            className={styles.searchBar}
            placeholder={t('searchPlaceholder')}
            value={searchText}
            onChange={({ target }) => {
              // A search begins on page 1, because its matches may not reach as far as the current
              // page: one match has no page 3.
              setSearchText(target.value);
              setPage(1);
            }}
          />
        ) : (
          <p className={styles.showLastTransaction}>
            <WarningCircleSolidBlue width={24} height={24} aria-hidden />
            {t('showingLastTransactions', { count })}
          </p>
        ))}
      {status === 'loaded' && (
        <TransactionList
          transactions={isWide ? slicePage(matches, page, pageSize) : matches}
          isWide={isWide}
        />
      )}
      {isWide && matches.length > 0 && (
        <TransactionPagination
          currentPage={page}
          totalItems={matches.length}
          itemsPerPage={pageSize}
          onPageChange={setPage}
          onItemsPerPageChange={(size) => {
            // The same page number would mean other rows under a new size, so paging starts over.
            setPageSize(size);
            setPage(1);
          }}
        />
      )}
    </div>
  );
});
