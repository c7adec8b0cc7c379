import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DotLoading } from '@/design-system/animation/DotLoading';
import { Drawer } from '@/design-system/drawer/Drawer';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { X } from '@/icons/X';
import { FullPageLayer } from '@/modules/shared/frame/FullPageLayer';
import { INVEST_PREFIX_CLASS } from '../prefixClass';
import { useEquitiesTradingStore } from '../stores/useEquitiesTradingStore';
import { PortfolioSelector } from './PortfolioSelector';
import styles from './PortfolioSheet.module.css';
import { findPortfolios } from './portfolios';
import { useGetPortfolioSelector } from './useGetPortfolioSelector';
import { useHandOff } from './useHandOff';

/** Lets the client pick a portfolio, and hands him to the trading site with it. */
export function PortfolioSheet() {
  const { t } = useTranslation();
  const isPanel = useIsTablet();
  const { portfolioData, portfolioStatus } = useEquitiesTradingStore();
  const { executeGetPortfolioSelector, getPortfolioSelectorLoading } = useGetPortfolioSelector();
  const { step, handOff, close } = useHandOff();
  const [searchQuery, setSearchQuery] = useState('');
  const portfolios = useMemo(
    () => findPortfolios(portfolioData ?? [], searchQuery),
    [portfolioData, searchQuery],
  );

  const load = useEffectEvent(() => void executeGetPortfolioSelector());
  useEffect(() => load(), []);

  return (
    <>
      {step === 'handingOff' && (
        <FullPageLayer className={styles.spinner} aria-label="Loading">
          <DotLoading />
        </FullPageLayer>
      )}
      <Drawer
        show={step === 'choosing' || step === 'failed'}
        appendToRoot
        prefixClassName={INVEST_PREFIX_CLASS}
        overlayClassName={styles.overlay}
        drawerClassName={styles.sheet}
        height="var(--sheet-height)"
        title={t('pages.equities.drawerTitle')}
        showLeftClose={!isPanel}
        customRightBtn={
          isPanel && (
            <button type="button" className={styles.close} aria-label="Close drawer" onClick={close}>
              <X width={20} height={20} aria-hidden />
            </button>
          )
        }
        onClose={close}
        customContent={
          <PortfolioSelector
            searchQuery={searchQuery}
            onSearchChange={setSearchQuery}
            onClearSearch={() => setSearchQuery('')}
            filteredPortfolios={portfolios}
            onPortfolioClick={handOff}
            isLoading={!portfolioData && (getPortfolioSelectorLoading || !portfolioStatus)}
            onRetry={portfolioStatus === 'failed' ? executeGetPortfolioSelector : undefined}
            hasHandOffFailed={step === 'failed'}
          />
        }
      />
    </>
  );
}
