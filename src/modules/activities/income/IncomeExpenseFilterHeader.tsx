/*
 * Connects the filter header to the payment list. A change of selection becomes a request, and the
 * answer fills the store, including the currencies per CIF. These flow back into the filters for
 * the CIF last requested, so the currency choice follows the answer.
 */
import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { sortOptionsBySelectedCif } from '../filters/accountOptions';
import { FilterHeader } from '../filters/FilterHeader';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import type { FilterSelection } from '../stores/filterSelection';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { createIncomeFilters, getIncomeCifs, toIncomeRequest } from './incomeFilters';

/** CIF, period, categories and currencies of the payments; every change loads the first page. */
export function IncomeExpenseFilterHeader() {
  const { t } = useTranslation();
  const { getIncomeExpenses } = useGetActivitiesHistory();
  const isManager = useDxaLoginStore((state) => state.isRMUser);
  const selectedPortfolioId = useDxaLoginStore((state) => state.selectedPortfolioId);
  const cifList = useActivitiesHistoryStore((state) => state.cifList);
  // Empty until the first load, when no currencies are found either and '' is used.
  const [requestedCifId, setRequestedCifId] = useState('');
  const currencies = useActivitiesHistoryStore((state) => state.cifCurrencyMap[requestedCifId] ?? '');
  const cifs = sortOptionsBySelectedCif(getIncomeCifs(cifList, isManager), selectedPortfolioId);
  const hasNoCif = cifs.length === 0;

  // Without a CIF the header is hidden and load sends nothing, so no answer would end the loading
  // state. The list is therefore emptied and marked as loaded here, before the browser paints.
  useLayoutEffect(() => {
    if (!hasNoCif) return;
    const { resetIncomeExpenses, setIncomeExpenseTransactionLoaded } = useActivitiesHistoryStore.getState();
    resetIncomeExpenses();
    setIncomeExpenseTransactionLoaded(true);
  }, [hasNoCif]);

  const load = (selection: FilterSelection) => {
    if (!selection.cif) return;
    // Gets the CIF of the request before, so it must run ahead of the setter below.
    const request = toIncomeRequest(selection, requestedCifId);
    setRequestedCifId(request.cifId);
    useActivitiesHistoryStore.getState().setSelectedPortfolioLabel(selection.cif.label);
    // Not awaited, as the outcome is read from the store.
    void getIncomeExpenses(request);
  };

  return (
    <FilterHeader
      title={t('pages.landing.tab.title.incomeAndExpenses')}
      isHidden={hasNoCif}
      filterKey="incomeExpenses"
      filterConfig={createIncomeFilters(cifs, currencies, t)}
      onFilterChange={load}
    />
  );
}
