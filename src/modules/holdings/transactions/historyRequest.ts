import dayjs from 'dayjs';
import { readRangeText } from '@/modules/shared/filters/rangeText';
import type { TransactionHistoryRequest } from '../api';
import type { AccountDetail } from '../model/ProductData';

/** The last 200 transactions. */
export const DEFAULT_PERIOD = '200';
export const REQUEST_DAY_PATTERN = 'DD-MMM-YYYY';

const PERIOD_MARK = 'period:';

/** A filter value is either this, or a range text. */
export const toPeriodFilter = (period: string) => PERIOD_MARK + period;

export const DEFAULT_FILTER = toPeriodFilter(DEFAULT_PERIOD);

function readFilter(filter: string): Partial<TransactionHistoryRequest> {
  if (filter.startsWith(PERIOD_MARK)) return { transactionPeriod: filter.slice(PERIOD_MARK.length) };
  const { from, to } = readRangeText(filter);
  const write = (day: Date) => dayjs(day).locale('en').format(REQUEST_DAY_PATTERN);
  return from && to ? { fromDate: write(from), toDate: write(to) } : { transactionPeriod: DEFAULT_PERIOD };
}

/** Nothing for an account that the back end could not tell from its others. */
export function buildHistoryRequest(
  { id, cifId, cashAcctEmbeddableId }: Partial<AccountDetail>,
  filter: string,
): TransactionHistoryRequest | undefined {
  const { cifNo, investmentCenterCd, portfolioNo, productAccountNo } = cashAcctEmbeddableId ?? {};
  if (!id || !cifId || !cifNo || !investmentCenterCd || !portfolioNo || !productAccountNo) return undefined;
  return {
    cifNo: cifId,
    investmentCenter: investmentCenterCd,
    portfolioNo,
    productAccountNo: id,
    ...readFilter(filter),
  };
}
