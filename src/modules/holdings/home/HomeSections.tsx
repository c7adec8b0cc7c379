import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { LandingClientFooter } from '@/modules/login/footer/LandingClientFooter';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { useProductDataStore } from '../model/useProductDataStore';
import { PortfolioLabelDropdown } from '../portfolio/PortfolioLabelDropdown';
import { AppDownload } from './AppDownload';
import styles from './HomeSections.module.css';
import { buildHoldingLists } from './holdingLists';

interface HomeSectionsProps {
  isLoading: boolean;
}

/** The home's sections in their order; the style sheet places them on wide screens. */
export const HomeSections = memo(function HomeSections({ isLoading }: HomeSectionsProps) {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const productData = useProductDataStore((state) => state.productData);
  const { assets, liabilities } = useMemo(() => buildHoldingLists(productData, t), [productData, t]);

  return (
    <div className={styles.page} data-scroll-target="top">
      <aside className={styles.aside}>
        <div className={styles.quickLinks} data-testid="quick-links-web">
          <h2 className={styles.quickLinksTitle}>{t('pages.product.quickLinks')}</h2>
        </div>
        {isDesktop && !isRMUser && <AppDownload />}
      </aside>
      <div className={styles.portfolio}>
        <PortfolioLabelDropdown isLoading={isLoading} />
      </div>
      <div className={styles.performance} data-testid="portfolio-performance-card-web" />
      <div className={styles.holdings}>
        {assets.length + liabilities.length}
        <LandingClientFooter />
      </div>
    </div>
  );
});
