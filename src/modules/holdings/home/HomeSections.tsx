/*
 * Lays out the home: banner, quick links, portfolio choice, performance and holdings. The data is
 * derived in one hook from the product data and the selected portfolio index, then handed down as
 * props. The loading flag reaches the list in a deferred form: when loading ends, the upper
 * sections are drawn first while the list keeps its skeleton for one more pass. When loading
 * starts again, the list follows at once.
 */
import { memo, useDeferredValue, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { PortfolioPerformanceCard } from '../charts/PortfolioPerformanceCard';
import { HoldingsList } from '../holding-cards/HoldingsList';
import { ProductGroup } from '../model/ProductGroup';
import { useInvestmentStore } from '../model/useInvestmentStore';
import { useProductDataStore } from '../model/useProductDataStore';
import { Banner } from '../net-worth/Banner';
import { PortfolioLabelDropdown } from '../portfolio/PortfolioLabelDropdown';
import { HoldingsQuickActions } from '../quick-actions/HoldingsQuickActions';
import { useHomeQuickActions } from '../quick-actions/useHomeQuickActions';
import { AppDownload } from './AppDownload';
import styles from './HomeSections.module.css';
import { buildHoldingLists } from './holdingLists';

/**
 * Kept outside the component so that the quick actions receive the same object at each render.
 */
const QUICK_ACTIONS_PLACE = { position: 'holdings_quick_actions' };

interface HomeSectionsProps {
  isLoading: boolean;
}

/** The home's sections in their order; the style sheet places them on wide screens. */
export const HomeSections = memo(function HomeSections({ isLoading }: HomeSectionsProps) {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  // From tablet width on, the performance card is drawn here; on phones the holdings list draws it
  // among the assets. Its wrapper stays in the page either way.
  const isTablet = useIsTablet();
  // Relationship to the download card: a desktop alone is not enough, as this flag also has to be
  // false.
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const quickActions = useHomeQuickActions();
  const { assets, liabilities, performance, investments } = useSectionData();
  // The net worth comes first; the long list follows without blocking the page.
  const isListLoading = useDeferredValue(isLoading) || isLoading;

  return (
    <div className={styles.page} data-scroll-target="top">
      <div className={styles.banner}>
        <Banner />
      </div>
      <aside className={styles.aside}>
        <div className={styles.quickLinks} data-testid="quick-links-web">
          <h2 className={styles.quickLinksTitle}>{t('pages.product.quickLinks')}</h2>
          <HoldingsQuickActions
            isLoading={isLoading}
            actionList={quickActions}
            analyticsInfo={QUICK_ACTIONS_PLACE}
          />
        </div>
        {isDesktop && !isRMUser && <AppDownload />}
      </aside>
      <div className={styles.portfolio}>
        <PortfolioLabelDropdown isLoading={isLoading} />
      </div>
      <div className={styles.performance} data-testid="portfolio-performance-card-web">
        {isTablet && (
          <PortfolioPerformanceCard
            portfolioPerformanceData={performance}
            currentList={investments}
            isLoading={isLoading}
          />
        )}
      </div>
      <div className={styles.holdings}>
        <HoldingsList
          isLoading={isListLoading}
          totalAssetsList={assets}
          totalLiabilitiesList={liabilities}
          investAllocationList={investments}
          portfolioPerformanceData={performance}
        />
        {!isListLoading && <LandingClientFooter />}
      </div>
    </div>
  );
});

/** What the sections show of the selected portfolio; the same records until the holdings change. */
function useSectionData() {
  const { t } = useTranslation();
  const productData = useProductDataStore((state) => state.productData);
  const portfolioIndex = useInvestmentStore((state) => state.portfoliosSelectedIndex);
  // The translation function is a dependency too, so a change of language rebuilds the lists.
  const { assets, liabilities } = useMemo(() => buildHoldingLists(productData, t), [productData, t]);
  // Gathers the fields the performance card needs into one record. Without the memo it would be a
  // new object at each render, and the memoized holdings list would redraw each time.
  const performance = useMemo(
    () => ({
      performance: productData.performance,
      netPosition: productData.netPosition,
      lastUpdate: productData.responseBody?.lastUpdate,
      baseCurrency: productData.responseBody?.baseCurrency,
    }),
    [productData],
  );
  // Follows the chosen index into the investment group's portfolios: index 1 gives the product
  // list of the second one. The result is undefined when there is no such group, no portfolios or
  // no entry at that index. It needs no memo, since it is a reference into existing data and not a
  // copy.
  const investments = assets.find(({ productGroup }) => productGroup === ProductGroup.INVEST)?.portfolios?.[
    portfolioIndex
  ]?.productList;
  // This wrapper is new at each call, so callers should take it apart and depend on its members.
  return { assets, liabilities, performance, investments };
}
