/*
 * Draws the landing's tabs and keeps the store's `activeTab` in step with the tabs on offer and
 * with the `tab` query parameter. Taps, the address and the fallback all write through
 * `setActiveTab`, while swipes and scrolling write `isFullScreen`, from which the lift is derived.
 */
import { type CSSProperties, useLayoutEffect } from 'react';
import { useSearchParams } from 'react-router';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Tab, type TabItem } from '@/design-system/tabs/Tab';
import { useLiftBySwipe } from '@/modules/shared/frame/useLiftBySwipe';
import commonTabStyles from '../common/CommonTab.module.css';
import { ListSkeleton } from '../common/ListSkeleton';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import styles from './PaymentTab.module.css';

interface PaymentTabProps {
  tabItems: readonly TabItem[];
  isLoading: boolean;
}

/** The landing's tabs; a swipe lifts them over the navigation area. */
export function PaymentTab({ tabItems, isLoading }: PaymentTabProps) {
  const { activeTab, actionsDataLoaded, isFullScreen, offsetHeight, setActiveTab, setIsFullScreen } =
    usePaymentDataStore();
  const { swipeHandlers, onPanelScroll } = useLiftBySwipe({
    isEnabled: actionsDataLoaded,
    onChange: setIsFullScreen,
  });

  // An active tab that is not on offer gives way to the first one: with `manage` active and only
  // `payees` and `transactions` listed, this is `payees`. An empty list gives undefined, and the
  // effect below then leaves the store alone.
  const shownTab = (tabItems.find(({ key }) => key === activeTab) ?? tabItems[0])?.key;
  useLayoutEffect(() => {
    if (shownTab && shownTab !== activeTab) setActiveTab(shownTab);
  }, [shownTab, activeTab, setActiveTab]);

  const askedTab = useSearchParams()[0].get('tab');
  // Stands after the fallback effect, so that on the first pass the tab asked for in the address
  // is written last and wins. It runs again only when the parameter changes, which leaves the
  // client free to switch tabs meanwhile.
  useLayoutEffect(() => {
    if (askedTab) setActiveTab(askedTab);
  }, [askedTab, setActiveTab]);

  // With an `offsetHeight` of 320 the lifted tabs move by `translateY(-320px)`, otherwise by 0px.
  // The cast is needed because `CSSProperties` knows no custom properties.
  const place = {
    transform: `translateY(${isFullScreen ? -offsetHeight : 0}px)`,
    '--navigation-height': `${offsetHeight}px`,
  } as CSSProperties;

  return (
    <div
      {...swipeHandlers}
      id="paymentTransactionTabContainer"
      className={joinClasses(
        commonTabStyles.tabContainer,
        styles.tabContainer,
        actionsDataLoaded && !isFullScreen && styles.lowered,
      )}
      style={place}
      // Scrolling does not bubble, and under sub-tabs it is the list that scrolls, not the panel.
      onScrollCapture={({ target }) => {
        // The row of tabs can scroll too, sideways, and must not count as a scroll of the list.
        if (target instanceof Element && target.role !== 'tablist') onPanelScroll({ currentTarget: target });
      }}
    >
      <Tab
        tabItems={tabItems}
        activeKey={activeTab}
        isLoading={isLoading}
        loadingContent={<ListSkeleton />}
        onChange={({ key }) => setActiveTab(key)}
        onScroll={onPanelScroll}
      />
    </div>
  );
}
