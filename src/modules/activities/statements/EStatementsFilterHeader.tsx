/*
 * Sets up the statements' filter bar and turns its selection into a request. The chosen portfolio
 * matters twice: its value holds the CIF, centre and portfolio number for the request, and its
 * centre decides which statement types are on offer. `load` therefore stores the centre, which
 * renders the bar again with the matching types.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { readPortfolio, sortOptionsBySelectedPortfolio } from '../filters/accountOptions';
import { createDateFilter, readPeriod } from '../filters/dateFilter';
import { FilterHeader } from '../filters/FilterHeader';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { type FilterSelection, readValue } from '../stores/filterSelection';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { getStatementTypeOptions } from './getStatementTypeOptions';

/** Portfolio, type and dates of the statements; every change loads the list. */
export function EStatementsFilterHeader() {
  const { t } = useTranslation();
  const { getEStatementHistory } = useGetActivitiesHistory();
  const portfolioList = useActivitiesHistoryStore((state) => state.portfolioList);
  const selectedPortfolioId = useDxaLoginStore((state) => state.selectedPortfolioId);
  // Empty until the first load, when the chosen portfolio supplies it.
  const [requestedCentre, setRequestedCentre] = useState('');

  const load = ({ account, type, date }: FilterSelection) => {
    // One option value carries all three parts; without a choice `readValue` passes on an empty
    // text.
    const { cifId, centre, portfolioNo } = readPortfolio(readValue(account));
    setRequestedCentre(centre);
    // The rows take their account line from the store, so the label is set before the list is
    // asked for. Without an account the previous label stays.
    if (account) useActivitiesHistoryStore.getState().setSelectedPortfolioLabel(account.label);
    // Nothing waits for the answer here; the list reaches the screen through the history store.
    void getEStatementHistory({ cifId, portfolioNo, statementType: readValue(type), ...readPeriod(date) });
  };

  return (
    <FilterHeader
      title={t('pages.landing.tab.title.estatements')}
      filterKey="estatements"
      filterConfig={[
        {
          key: 'account',
          title: t('pages.landing.tab.filters.portfolio'),
          options: sortOptionsBySelectedPortfolio(portfolioList, selectedPortfolioId),
          scrollableList: true,
        },
        {
          key: 'type',
          title: t('pages.landing.tab.filters.type'),
          options: getStatementTypeOptions(requestedCentre, t),
          scrollableList: true,
        },
        createDateFilter(t),
      ]}
      onFilterChange={load}
    />
  );
}
