/*
 * Joins the filter row, the search field and the list of log-ins on one page. What is typed is
 * held apart from what is searched for: `typed` changes with the keys, `searchText` follows after
 * a pause, and a change of `filters` or `searchText` makes `useGetLoginHistory` start from page 0.
 * A chip press empties `typed`, so the old search lapses after the same pause.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SearchBar } from '@/design-system/search-bar/SearchBar';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { HistoryFilterBar } from './HistoryFilterBar';
import { HistoryList } from './HistoryList';
import { NO_FILTERS } from './historyFilters';
import styles from './LoginSecurityReview.module.css';
import { useGetLoginHistory } from './useGetLoginHistory';

const SEARCH_DELAY_MS = 300;

/** When, where from and what for the client's log-in was used. */
export function LoginSecurityReview() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.loginSecurityReview' });
  const [filters, setFilters] = useState(NO_FILTERS);
  const [typed, setTyped] = useState('');
  const [searchText, setSearchText] = useState('');
  const history = useGetLoginHistory(filters, searchText);

  useEffect(() => {
    // A further key cancels the timer before it, so a word typed quickly costs one request. If the
    // trimmed text is the same as before, nothing is sent.
    const timer = setTimeout(() => setSearchText(typed.trim()), SEARCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  return (
    <ServicingFormPage barTitle={t('title')} className={styles.page} isWaiting={history.status === 'loading'}>
      <div className={styles.stickyControls}>
        <HistoryFilterBar filters={filters} onChange={setFilters} onChipPress={() => setTyped('')} />
        <SearchBar
          placeholder={t('search.placeholder')}
          value={typed}
          onChange={({ target }) => setTyped(target.value.trimStart())}
          onClear={() => setTyped('')}
        />
      </div>
      <HistoryList {...history} />
    </ServicingFormPage>
  );
}
