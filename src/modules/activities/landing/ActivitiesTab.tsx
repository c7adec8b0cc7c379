/*
 * Draws the active tab's header above its scrolling content and turns swipes into the store's
 * full-screen flag. The height by which the tab rises is measured elsewhere, by the frame of the
 * tab buttons, and reaches this component through the same store.
 */
import type { CSSProperties, ReactNode } from 'react';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Tab, type TabItem } from '@/design-system/tabs/Tab';
import { useLiftBySwipe } from '@/modules/shared/frame/useLiftBySwipe';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { ActivitiesLoadingOverlay } from '../common/ActivitiesLoadingOverlay';
import { useActivitiesDataStore } from '../stores/useActivitiesDataStore';
import styles from './ActivitiesTab.module.css';

interface ActivitiesTabProps {
  /** The active one. Its header stays usable while its list loads. */
  tabItem: TabItem & { header: ReactNode };
  isLoading: boolean;
}

/** The active tab's filters and list. On phones a swipe lifts it over the tab buttons. */
export function ActivitiesTab({ tabItem, isLoading }: ActivitiesTabProps) {
  const { isFullScreen, isDrawerOpen, offsetHeight, setIsFullScreen } = useActivitiesDataStore();
  const isPhone = !useIsTablet();
  const isNativeApp = useIsNativeApp();
  // An open filter drawer switches the swipes off, so that moving a finger in it does not lift the
  // tab behind.
  const { swipeHandlers, onPanelScroll } = useLiftBySwipe({
    isEnabled: isPhone && !isDrawerOpen,
    onChange: setIsFullScreen,
  });

  // The measured height becomes a negative offset for the styles: 120 gives "-120px". A flag left
  // on from a narrow window lifts nothing once the window is wider than a phone. The single tab
  // item goes without a header, since the buttons are drawn separately.
  return (
    <div
      {...swipeHandlers}
      className={joinClasses(
        styles.container,
        isFullScreen && isPhone && styles.lifted,
        isNativeApp && styles.native,
      )}
      style={{ '--lift': `${-offsetHeight}px` } as CSSProperties}
    >
      {tabItem.header}
      <Tab
        hideTabHeader
        tabItems={[tabItem]}
        activeKey={tabItem.key}
        isLoading={isLoading}
        loadingContent={<ActivitiesLoadingOverlay className={styles.loading} />}
        onScroll={onPanelScroll}
      />
    </div>
  );
}
