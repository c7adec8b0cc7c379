/*
 * Draws a button for each tab, the card that leads to an interim statement, and the notice a
 * manager gets in place of the tabs closed to him. A press writes the tab's key to the data store,
 * from which the landing picks the header and list to draw. The frame also measures itself into
 * that store, so that the tab below knows how far to rise to cover it. A failed list changes
 * nothing here except that the failure is reported.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Button } from '@/design-system/button/Button';
import { Dialog } from '@/design-system/dialog/Dialog';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import { CommonError } from '@/icons/CommonError';
import { Newspaper } from '@/icons/Newspaper';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import type { HistoryListProps } from '../common/HistoryListProps';
import { INTERIM_ROUTE } from '../routes';
import { ActivitiesTabKey, useActivitiesDataStore } from '../stores/useActivitiesDataStore';
import type { ActivitiesTabRecord } from './activitiesTabs';
import styles from './NavigationWrapper.module.css';

const ICON_COLOR = '#10558D';

interface NavigationWrapperProps extends HistoryListProps {
  tabs: readonly ActivitiesTabRecord[];
  /** Without them there is no portfolio to ask an interim statement for. */
  hasAccounts: boolean;
}

/** The tab buttons and the way to an interim statement. They stay when a list has failed: the other tabs may work. */
export function NavigationWrapper({ tabs, hasAccounts, isError, errorMsg }: NavigationWrapperProps) {
  const { t } = useTranslation();
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const navigate = useNavigate();
  const isManager = useDxaLoginStore((state) => state.isRMUser);
  const { activeTab, setActiveTab, setIsFullScreen } = useActivitiesDataStore();
  const [isNoticeOpen, setNoticeOpen] = useState(false);
  const frame = useMeasuredFrame();

  // Reports again when the message changes, but not on other draws, such as those after a press on
  // a tab.
  useEffect(() => {
    if (isError) reportLog('NavigationWrapper Component - ErrorInfo', { errorMsg }, LogLevel.ERROR);
  }, [isError, errorMsg, reportLog]);

  // React's focus event bubbles, so one handler on the frame hears every button in it. Reaching a
  // button by keyboard while the tab is lifted lowers the tab, and the button comes into view.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: what takes the focus must not lie under the lifted tab
    <div ref={frame} className={styles.navigationWrapper} onFocus={() => setIsFullScreen(false)}>
      <div className={styles.buttons}>
        {tabs.map(({ key, labelKey }) => {
          // A manager may open the income tab alone. His other buttons stay pressable, open the
          // notice and leave the active tab as it is, so no list is loaded; they are announced as
          // opening a dialog for the same reason.
          const isRestricted = isManager && key !== ActivitiesTabKey.INCOME_EXPENSE;
          return (
            <Button
              key={key}
              type="button"
              variant=""
              className={joinClasses(styles.button, isRestricted && styles.restricted)}
              aria-pressed={key === activeTab}
              aria-haspopup={isRestricted ? 'dialog' : undefined}
              onClick={() => (isRestricted ? setNoticeOpen(true) : setActiveTab(key))}
            >
              {t(labelKey)}
            </Button>
          );
        })}
      </div>
      {hasAccounts && activeTab === ActivitiesTabKey.E_STATEMENTS && (
        <EntryCard
          className={styles.interimCard}
          title={t('pages.landing.tab.interimStatements.cardTitle')}
          description={t('pages.landing.tab.interimStatements.cardDescription')}
          leftIcon={<Newspaper color={ICON_COLOR} aria-hidden />}
          rightIcon={<CaretRight color={ICON_COLOR} aria-hidden />}
          onClick={() => navigate(INTERIM_ROUTE)}
        />
      )}
      <Dialog
        appendToRoot
        enableKeyboardNavigation
        isOpen={isNoticeOpen}
        icon={<CommonError aria-hidden />}
        title={t('pages.landing.tab.rmRestricted.popupMessage')}
        actions={[
          {
            type: 'overlayPrimary',
            label: t('pages.landing.tab.rmRestricted.ok'),
            onClick: () => setNoticeOpen(false),
          },
        ]}
        onClose={() => setNoticeOpen(false)}
      />
    </div>
  );
}

/** Keeps the frame's height in the store, whatever changes it: the tab, the language, a turn of the phone. */
function useMeasuredFrame() {
  // The observer also reports once when it begins to observe, so the store gets its first height
  // without a separate measurement. Later reports follow each change of size, for instance when
  // the interim card comes or goes with the tab.
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const element = frame.current;
    // Narrows the type: the ref is filled by the time effects run, provided the caller has
    // attached it to its element.
    if (!element) return;
    // Writes through getState, so measuring does not itself subscribe to the store. The height is
    // read from the element at the time of the report and includes padding and borders.
    const observer = new ResizeObserver(() =>
      useActivitiesDataStore.getState().setOffsetHeight(element.offsetHeight),
    );
    observer.observe(element);
    // Without this the observer would go on writing heights after the buttons are gone.
    return () => observer.disconnect();
  }, []);
  return frame;
}
