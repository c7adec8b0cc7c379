import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { CaretLeft } from '@/icons/CaretLeft';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { usePageView } from '../analytics/usePageView';
import { DiscoverErrorInfo } from '../common/DiscoverErrorInfo';
import { TabBar } from '../common/TabBar';
import { withKeys } from '../common/withKeys';
import { useGetPreLoginDiscoverData } from '../data/useGetPreLoginDiscoverData';
import { PRE_LOGIN_PATH } from '../paths';
import { DiscoverDrawer } from '../product-detail/DiscoverDrawer';
import { usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';
import { PreLoginProductCard } from './PreLoginProductCard';
import styles from './PreLoginProducts.module.css';
import { scrollToTop } from './scrollToTop';
import { useCatalogueSelection } from './useCatalogueSelection';

const SCROLL_DELAY_MS = 100;

/** For a visitor: the products of one category, under two rows of tabs. */
export function PreLoginProducts() {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const productsDataLoaded = usePreLoginDiscoverDataStore((state) => state.productsDataLoaded);
  const { isLoading, fetchPreLoginDiscoverData } = useGetPreLoginDiscoverData();
  const { tabs, tab, subTabs, subKey, items, selectTab, selectSubTab } = useCatalogueSelection();
  const list = useRef<HTMLDivElement>(null);
  const primaryCategory = tab?.name ?? '';
  const isWaiting = isLoading && !(productsDataLoaded && tab);

  useHideShellBars();
  useRequestAtMount(!productsDataLoaded, fetchPreLoginDiscoverData);
  usePageView(tab && { primaryCategory });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of tab is what scrolls it
  useEffect(() => {
    const timer = setTimeout(() => scrollToTop(list.current), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [tab?.key, subKey]);

  const bar = { primaryCategory, isLoading: isWaiting };
  return (
    <div className={styles.page}>
      <header className={styles.topBar}>
        <button type="button" className={styles.back} onClick={() => goto(PRE_LOGIN_PATH, { replace: true })}>
          <span className={styles.topBarIcon}>
            <CaretLeft color="white" width={24} height={24} strokeWidth={1.5} aria-hidden />
          </span>
          {t('pages.product-list.back-label')}
        </button>
      </header>
      <main className={styles.productListContainer} aria-busy={isWaiting}>
        {tab || isWaiting ? (
          <>
            <div className={styles.tabBarContainer}>
              <TabBar {...bar} tabList={tabs} activeTab={tab?.key ?? ''} onChange={selectTab} />
              <TabBar {...bar} variant="black" tabList={subTabs} activeTab={subKey} onChange={selectSubTab} />
            </div>
            <div ref={list} className={styles.listContainer}>
              <div key={`${tab?.key}|${subKey}`} className={styles.cards}>
                {withKeys(items).map(({ entry, key }) => (
                  <PreLoginProductCard
                    key={key}
                    data={entry}
                    primaryCategory={primaryCategory}
                    analyticsId={`_${key}`}
                  />
                ))}
              </div>
            </div>
          </>
        ) : (
          <DiscoverErrorInfo isAlone refresh={fetchPreLoginDiscoverData} />
        )}
      </main>
      <DiscoverDrawer showLeftClose />
    </div>
  );
}
