import { useTranslation } from 'react-i18next';
import { LandingClientFooter } from '@/modules/login/footer/LandingClientFooter';
import { EmptyView } from '../common/EmptyView';
import { ErrorInfo } from '../common/ErrorInfo';
import type { HistoryListProps } from '../common/HistoryListProps';
import { JERSEY, readCif } from '../filters/accountOptions';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { IncomeDay } from './IncomeDay';
import { IncomeListEnd } from './IncomeListEnd';

/** The payments, day by day and page by page. */
export function IncomeExpenseHistory({ isError, errorMsg }: HistoryListProps) {
  return (
    <>
      {isError ? <Failure errorMsg={errorMsg} /> : <Payments />}
      <LandingClientFooter />
    </>
  );
}

function Failure({ errorMsg }: { errorMsg: string }) {
  const { getIncomeExpenses } = useGetActivitiesHistory();
  const request = useActivitiesHistoryStore((state) => state.ieCurrentFilter);
  return (
    <ErrorInfo
      errorMsg={errorMsg}
      errorSource="IncomeExpenseHistory"
      onRetry={() => request && getIncomeExpenses(request)}
    />
  );
}

function Payments() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.incomeAndExpenses' });
  const cifList = useActivitiesHistoryStore((state) => state.cifList);
  const groups = useActivitiesHistoryStore((state) => state.incomeExpenseTransaction);

  if (cifList.length > 0 && cifList.every(({ value }) => readCif(value).centre === JERSEY)) {
    return <EmptyView iconVariant="listEmpty" description={t('onlyJECifError')} />;
  }
  if (groups.length === 0) return <EmptyView description={t('emptyMsg')} />;
  return (
    <>
      {groups.map((group) => (
        <IncomeDay key={group.title} {...group} />
      ))}
      <IncomeListEnd />
    </>
  );
}
