/*
 * Ties each tab to its header, its list and the store field that tells when the list has loaded,
 * so the landing can treat the tabs alike. The choice of the first tab rests on the same records.
 */
import type { ComponentType } from 'react';
import { EAdviceHistory } from '../advices/EAdviceHistory';
import { EAdvicesFilterHeader } from '../advices/EAdvicesFilterHeader';
import type { HistoryListProps } from '../common/HistoryListProps';
import { IncomeExpenseFilterHeader } from '../income/IncomeExpenseFilterHeader';
import { IncomeExpenseHistory } from '../income/IncomeExpenseHistory';
import { EStatementsFilterHeader } from '../statements/EStatementsFilterHeader';
import { EstatementHistory } from '../statements/EstatementHistory';
import { ActivitiesTabKey } from '../stores/useActivitiesDataStore';

export interface ActivitiesTabRecord {
  /**
   * Serves in three places: as the active tab in the store, as the index of the tab's error, and
   * as the value the address gives for "tab".
   */
  key: ActivitiesTabKey;
  labelKey: string;
  Header: ComponentType;
  List: ComponentType<HistoryListProps>;
  /** The field of the history store that tells when its list is there. */
  loadedFlag: 'historyLoaded' | 'eAdvicesHistoryLoaded' | 'incomeExpenseTransactionLoaded';
}

/**
 * One shared object for each tab: the landing compares records by identity to see whether a header
 * has been drawn, so copies made on each draw would keep it loading.
 */
const STATEMENTS: ActivitiesTabRecord = {
  key: ActivitiesTabKey.E_STATEMENTS,
  labelKey: 'pages.landing.tab.title.estatements',
  Header: EStatementsFilterHeader,
  List: EstatementHistory,
  loadedFlag: 'historyLoaded',
};

const ADVICES: ActivitiesTabRecord = {
  key: ActivitiesTabKey.E_ADVICES,
  labelKey: 'pages.landing.tab.title.eadvices',
  Header: EAdvicesFilterHeader,
  List: EAdviceHistory,
  loadedFlag: 'eAdvicesHistoryLoaded',
};

const INCOME: ActivitiesTabRecord = {
  key: ActivitiesTabKey.INCOME_EXPENSE,
  labelKey: 'pages.landing.tab.title.incomeAndExpenses',
  Header: IncomeExpenseFilterHeader,
  List: IncomeExpenseHistory,
  loadedFlag: 'incomeExpenseTransactionLoaded',
};

/**
 * The order here is the order of the buttons.
 */
export function getTabs(hasIncome: boolean): ActivitiesTabRecord[] {
  return hasIncome ? [STATEMENTS, ADVICES, INCOME] : [STATEMENTS, ADVICES];
}

/** A tab that the address asks for counts only when the client has it. */
export function chooseFirstTab(
  tabs: readonly ActivitiesTabRecord[],
  isManager: boolean,
  asked: string | null,
) {
  // A manager gets the income tab even if the address says "eAdvices". A client with that address
  // gets the advices, and one with no tab in his address, or an unknown one, gets the statements.
  return (isManager ? INCOME : (tabs.find(({ key }) => key === asked) ?? STATEMENTS)).key;
}
