import { useAnalytics } from '@/analytics/AnalyticsContext';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ScreenNames } from '../analytics/discoverEvents';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import type { PreLoginTab } from '../records/preLoginRecords';
import styles from './TabBar.module.css';
import { TabStrip, type TabVariant } from './TabStrip';

interface TabBarProps {
  /** A tab's key. */
  activeTab: string;
  tabList: readonly PreLoginTab[];
  variant?: TabVariant;
  isLoading?: boolean;
  primaryCategory?: string;
  onChange: (key: string) => void;
}

const ID_PREFIXES: Record<TabVariant, string> = { blue: 'top_tab_button', black: 'sub_tab_button' };

/** The tabs of the screens for visitors. */
export function TabBar({
  activeTab,
  tabList,
  variant = 'blue',
  isLoading,
  primaryCategory,
  onChange,
}: TabBarProps) {
  const { getCtaPosition } = useAnalytics();
  const report = useDiscoverAnalyticsEventHandler();

  const select = ({ key, name }: PreLoginTab, analyticsId: string) => {
    const ctaPosition = getCtaPosition?.(analyticsId);
    report({
      ctaName: name,
      page: ScreenNames.CATEGORY_LIST_SCREEN,
      ctaType: 'button',
      ctaPosition,
      primaryCategory,
    });
    onChange(key);
  };

  return (
    <TabStrip
      tabs={tabList}
      activeIndex={tabList.findIndex(({ key }) => key === activeTab)}
      isLoading={isLoading}
      className={joinClasses(styles.tabBar, styles[variant])}
      activeClassName={styles.activeItem}
      scrollBehavior="instant"
      getAnalyticsId={({ name }) => ID_PREFIXES[variant] + name.toLowerCase().replace(/\s/g, '-')}
      onSelect={select}
    />
  );
}
