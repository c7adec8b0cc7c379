import { useTranslation } from 'react-i18next';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import type { PaymentRecord } from '../api';
import { ErrorInfo } from '../common/ErrorInfo';
import { GroupHeading } from '../common/GroupHeading';
import type { HistoryListProps } from '../common/HistoryListProps';
import { WindowedList } from '../common/WindowedList';
import { JERSEY, readCif } from '../filters/accountOptions';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { type ActivityHistoryGroup, useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { DemandInterestCard } from './DemandInterestCard';
import { IncomeExpenseItem } from './IncomeExpenseItem';
import { IncomeListEnd } from './IncomeListEnd';
import { IncomeCategory } from './incomeCategories';

/** The payments, day by day and page by page. */
export function IncomeExpenseHistory({ isError, errorMsg }: HistoryListProps) {
  // Under a page that is on its way the footer would be pushed off, and who waited at it would miss that page's first rows.
  const isGrowing = useActivitiesHistoryStore((state) => state.ieIsFetchingMore);
  return (
    <>
      {isError ? <Failure errorMsg={errorMsg} /> : <Payments />}
      {!isGrowing && <LandingClientFooter />}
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
      <WindowedList entries={groups.flatMap(drawDay)} usualHeight={180} />
      <IncomeListEnd />
    </>
  );
}

const isDemandInterest = ({ categoryId }: PaymentRecord) =>
  categoryId === IncomeCategory.DEMAND_ACCOUNT_INTEREST;

/** The interest on demand accounts comes first, in one card; every other payment has its own. */
function drawDay({ title, historyList }: ActivityHistoryGroup<PaymentRecord>) {
  const interest = historyList.filter(isDemandInterest);
  const others = historyList.filter((payment) => !isDemandInterest(payment));
  return [
    <GroupHeading key={title} title={title} template="DDMMMYYYY" />,
    ...(interest.length > 0 ? [<DemandInterestCard key={`${title} interest`} payments={interest} />] : []),
    // biome-ignore lint/suspicious/noArrayIndexKey: payments have no id, and are only ever added at a day's end
    ...others.map((payment, index) => <IncomeExpenseItem key={`${title} ${index}`} transaction={payment} />),
  ];
}
