/*
 * Turns the chosen CIF and dates into a request for the advices. FilterHeader passes its selection
 * to load, which records the account's label in the store and then starts the request without
 * waiting for it.
 */
import { useTranslation } from 'react-i18next';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { readCif, sortOptionsBySelectedCif } from '../filters/accountOptions';
import { createDateFilter, readPeriod } from '../filters/dateFilter';
import { FilterHeader } from '../filters/FilterHeader';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { type FilterSelection, readValue } from '../stores/filterSelection';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';

const EVERY_ADVICE_TYPE = 'A';

/** CIF and dates of the advices; every change loads the list. */
export function EAdvicesFilterHeader() {
  const { t } = useTranslation();
  const { getEAdviceHistory } = useGetActivitiesHistory();
  const cifList = useActivitiesHistoryStore((state) => state.cifList);
  const selectedPortfolioId = useDxaLoginStore((state) => state.selectedPortfolioId);

  // Reads the store through getState, since it only needs to write there and not to redraw on a
  // change.
  const load = ({ account, date }: FilterSelection) => {
    const { cifId } = readCif(readValue(account));
    // AccountLine shows this label in the rows; with no account selected, the earlier label stays.
    if (account) useActivitiesHistoryStore.getState().setSelectedPortfolioLabel(account.label);
    // The spread period supplies the fromDate and toDate that the request needs beside the CIF.
    void getEAdviceHistory({ cifId, adviceType: EVERY_ADVICE_TYPE, ...readPeriod(date) });
  };

  return (
    <FilterHeader
      title={t('pages.landing.tab.title.eadvices')}
      filterKey="eadvices"
      filterConfig={[
        {
          key: 'account',
          title: t('pages.landing.tab.filters.portfolio'),
          options: sortOptionsBySelectedCif(cifList, selectedPortfolioId),
          scrollableList: true,
        },
        createDateFilter(t),
      ]}
      onFilterChange={load}
    />
  );
}
