/*
 * Draws one row of tabs and reports a tap before passing it on. The product list uses it twice,
 * for categories and for sub-categories, with the same pair of selected names for both rows. The
 * caller owns the selection, and this component keeps no state of its own.
 */
import { useAnalytics } from '@/analytics/AnalyticsContext';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ScreenNames } from '../analytics/discoverEvents';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import { TabStrip, type TabVariant } from '../common/TabStrip';
import styles from './DiscoverTabBar.module.css';

interface DiscoverTabBarProps<Tab> {
  /** The selected tab; it is known by its name. */
  bindVal: Tab | undefined;
  tabList: readonly Tab[];
  variant?: TabVariant;
  isLoading?: boolean;
  isSubCategoryTab?: boolean;
  /** The names of the selected tabs, under which a tap is reported. */
  primaryCategory: string | undefined;
  subCategory: string | undefined;
  onChange: (tab: Tab) => void;
}

/**
 * Missing, empty and "na" names all count as no name.
 */
const isNamed = (name: string | undefined) => Boolean(name) && name !== 'na';

export function DiscoverTabBar<Tab extends { name: string }>({
  bindVal,
  tabList,
  variant = 'blue',
  isLoading,
  isSubCategoryTab = false,
  onChange,
  ...names
}: DiscoverTabBarProps<Tab>) {
  // The position lookup may be missing, in which case a tap is reported with an empty position.
  const { getCtaPosition } = useAnalytics();
  const report = useDiscoverAnalyticsEventHandler();

  // The report carries the tab tapped as `ctaName`, but the names selected before the tap: going
  // from Cards / Debit to Loans is reported under Cards and Debit. If either name is missing,
  // nothing is reported, yet the tab still changes.
  const select = (tab: Tab, analyticsId: string) => {
    if (isNamed(names.primaryCategory) && isNamed(names.subCategory)) {
      const ctaPosition = getCtaPosition?.(analyticsId) ?? '';
      report({
        ctaName: tab.name,
        page: ScreenNames.CATEGORY_LIST_SCREEN,
        ctaType: 'tab',
        ctaPosition,
        ...names,
      });
    }
    onChange(tab);
  };

  // Without a match `findIndex` gives -1, so no tab is active. The ids number the tabs from 0,
  // with a separate prefix for each row, such as "discover_subTabBar_0".
  return (
    <TabStrip
      tabs={tabList}
      activeIndex={tabList.findIndex(({ name }) => name === bindVal?.name)}
      isLoading={isLoading}
      className={joinClasses(styles.tabBar, styles[variant])}
      activeClassName={styles.activeItem}
      scrollBehavior="smooth"
      getAnalyticsId={(_, index) => `${isSubCategoryTab ? 'discover_subTabBar' : 'discover_tabBar'}_${index}`}
      onSelect={select}
    />
  );
}
