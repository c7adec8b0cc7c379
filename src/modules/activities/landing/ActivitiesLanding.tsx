/*
 * Admits the client past the password guard, then picks this visit's tab, waits for his accounts
 * and draws that tab's header and list. The header starts the load and the history store receives
 * the outcome, from which the loading state and the error are read here. The order matters: the
 * tab goes into the store before anything is drawn, and a header is drawn only once there are
 * accounts to filter by. The language dialog stands beside the tabs and is driven by handlers kept
 * in the data store.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSearchParams } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { OtpGuard } from '@/modules/shared/one-time-password/OtpGuard';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import { ErrorInfo } from '../common/ErrorInfo';
import { DownloadLanguageDialog } from '../statements/DownloadLanguageDialog';
import { useActivitiesDataStore } from '../stores/useActivitiesDataStore';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { ActivitiesErrorBoundary } from './ActivitiesErrorBoundary';
import styles from './ActivitiesLanding.module.css';
import { ActivitiesTab } from './ActivitiesTab';
import { type ActivitiesTabRecord, chooseFirstTab, getTabs } from './activitiesTabs';
import { NavigationWrapper } from './NavigationWrapper';
import { useAccountOptions } from './useAccountOptions';

export function ActivitiesLanding() {
  return (
    <OtpGuard codePageOf="application">
      <Documents />
    </OtpGuard>
  );
}

/** The tab buttons above the chosen tab's filters and list. */
function Documents() {
  const isDesktop = useIsDesktop();
  const isPdfDialogOpen = useActivitiesDataStore((state) => state.isPdfDialogOpen);
  // The dialog lies outside the boundary, so a list that cannot be drawn does not take it down
  // too.
  return (
    <div
      className={joinClasses(
        styles.landing,
        isDesktop && styles.desktop,
        isPdfDialogOpen && styles.withoutBars,
      )}
    >
      <div className={styles.column}>
        <ActivitiesErrorBoundary>
          <Tabs />
        </ActivitiesErrorBoundary>
      </div>
      <LanguageChoice />
    </div>
  );
}

function Tabs() {
  const { t } = useTranslation();
  const isManager = useDxaLoginStore((state) => state.isRMUser);
  const hasIncome = useDxaLoginStore((state) => state.commonJourneyContext.enableIncomeExpense);
  // A manager gets the income tab whatever his flag says, because it is the tab he begins with;
  // were it not in the list, no tab would be found and nothing drawn.
  const tabs = getTabs(isManager || hasIncome);
  const tab = useActiveTab(tabs, isManager);
  const accounts = useAccountOptions();
  const hasAccounts = accounts.status === 'loaded';
  // Without accounts no header is drawn, so no tab is passed on and the first draw with accounts
  // still counts as not having asked.
  const hasAsked = useHasAsked(hasAccounts ? tab : undefined);
  const isLoaded = useActivitiesHistoryStore((state) => tab !== undefined && state[tab.loadedFlag]);
  const errorMsg = useActivitiesHistoryStore((state) => tab && state.historyErrors[tab.key]);
  // Empty only until the first tab is in the store. It has to stay below the hooks, which must run
  // on every draw.
  if (!tab) return null;

  const { key, labelKey, Header, List } = tab;
  // Only undefined means that nothing failed; a failure with an empty message is still a failure.
  const error = { isError: errorMsg !== undefined, errorMsg: errorMsg ?? '' };
  // With accounts, the overlay stays until the header has asked and then either the loaded flag or
  // an error is there. Without them it shows only while they are loading; once that has failed,
  // the notice with its retry takes the list's place.
  return (
    <>
      <NavigationWrapper tabs={tabs} hasAccounts={hasAccounts} {...error} />
      <ActivitiesTab
        isLoading={hasAccounts ? !hasAsked || !(isLoaded || error.isError) : accounts.status === 'loading'}
        tabItem={{
          key,
          label: t(labelKey),
          header: hasAccounts && <Header />,
          children: hasAccounts ? (
            <List {...error} />
          ) : (
            <ErrorInfo errorSource="ActivitiesLanding" onRetry={accounts.retry} />
          ),
        }}
      />
    </>
  );
}

/** A header starts its load when it is first drawn. Until then the store holds the last visit's list, which is not drawn. */
function useHasAsked(tab: ActivitiesTabRecord | undefined): boolean {
  const [drawnTab, setDrawnTab] = useState<ActivitiesTabRecord>();
  useLayoutEffect(() => setDrawnTab(tab), [tab]);
  // On the draw that changes the tab the state still holds the former one, so this is false until
  // the layout effect has run. The records are module constants, which is why comparing by
  // identity works although the array around them is new on each draw. With no tab it is true, but
  // Tabs does not use it then.
  return drawnTab === tab;
}

/** None until this visit's first tab is in the store: the tab of the last visit would start a load of its own. */
function useActiveTab(tabs: readonly ActivitiesTabRecord[], isManager: boolean) {
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const [query] = useSearchParams();
  const firstTab = chooseFirstTab(tabs, isManager, query.get('tab'));
  const activeTab = useActivitiesDataStore((state) => state.activeTab);
  const [hasBegun, setBegun] = useState(false);

  // Depends on the key alone, so a tab the client presses later is not overruled unless the
  // address or his rights lead to another first tab. As a layout effect it is done before the
  // browser paints the empty state.
  useLayoutEffect(() => {
    useActivitiesDataStore.getState().setActiveTab(firstTab);
    setBegun(true);
  }, [firstTab]);

  const tab = hasBegun ? tabs.find(({ key }) => key === activeTab) : undefined;
  // Reads the flags as they are at that moment without depending on them, so a list that finishes
  // loading does not cause another report.
  const report = useEffectEvent(() => {
    const { eAdvicesHistoryLoaded, historyLoaded, incomeExpenseTransactionLoaded } =
      useActivitiesHistoryStore.getState();
    reportLog('Landing Page - render', {
      activeTab,
      eAdvicesHistoryLoaded,
      historyLoaded,
      incomeExpenseTransactionLoaded,
    });
  });
  useEffect(() => {
    if (tab && !isManager) report();
  }, [tab, isManager]);

  return tab;
}

function LanguageChoice() {
  const { isPdfDialogOpen, dialogPdfHandlers: handlers, closePdfDialog } = useActivitiesDataStore();
  // The question ends with the list that asked it.
  useEffect(() => closePdfDialog, [closePdfDialog]);

  // The handler is missing when no list has put one in the store; the press then merely closes the
  // dialog.
  const choose = (open: (() => void) | undefined) => {
    // A second press reaches the dialog while it slides away.
    if (isPdfDialogOpen) open?.();
    closePdfDialog();
  };

  return (
    <DownloadLanguageDialog
      isOpen={isPdfDialogOpen}
      chineseType={handlers?.chineseType ?? ''}
      onChineseClick={() => choose(handlers?.onChinese)}
      onEnglishClick={() => choose(handlers?.onEnglish)}
      onClose={closePdfDialog}
    />
  );
}
