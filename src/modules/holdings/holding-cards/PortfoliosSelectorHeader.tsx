/*
 * Shows the name of the selected investment portfolio as a button that opens the drawer with all
 * of them. Whether the drawer is open is local state, while the selected index lives in the
 * investment store, where other sections read it. Opening and closing also hide and restore the
 * native bars around the page.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CaretDown } from '@/icons/CaretDown';
import { LegacyNativeAction } from '@/services/bridge/records';
import { useLegacyNativeHandlerSdk } from '@/services/bridge/useLegacyNativeHandlerSdk';
import type { ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { useInvestmentStore } from '../model/useInvestmentStore';
import styles from './PortfoliosSelector.module.css';
import { PortfoliosSelectorDrawer } from './PortfoliosSelectorDrawer';

interface PortfoliosSelectorHeaderProps {
  productGroupItem: ProductGroupItem;
}

/** Names the investment portfolio that is shown, where the client has several, and lets him choose. */
export function PortfoliosSelectorHeader({ productGroupItem }: PortfoliosSelectorHeaderProps) {
  const { t } = useTranslation();
  const { productGroup, portfolios = [] } = productGroupItem;
  const selectedIndex = useInvestmentStore((state) => state.portfoliosSelectedIndex);
  const select = useInvestmentStore((state) => state.setPortfoliosSelectedIndex);
  const [isOpen, setOpen] = useState(false);
  const showNativeBars = useShowNativeBars();

  const open = () => {
    // The drawer does not wait for the native side; the call runs beside it and swallows its own
    // failures.
    setOpen(true);
    void showNativeBars('hide');
  };
  const close = () => {
    setOpen(false);
    void showNativeBars('display');
  };

  // With one portfolio there is nothing to choose. The check stands after the hooks, which must
  // run at each render.
  if (productGroup !== ProductGroup.INVEST || portfolios.length < 2) return null;
  return (
    <div className={styles.selector}>
      <span>{t('pages.product.portfolioSelector')}</span>
      <button type="button" className={styles.opener} aria-haspopup="dialog" onClick={open}>
        {portfolios[selectedIndex]?.name || 'Unnamed'}
        <CaretDown width={14} height={14} aria-hidden />
      </button>
      <PortfoliosSelectorDrawer
        visible={isOpen}
        portfolios={portfolios}
        onClose={close}
        onSelected={select}
      />
    </div>
  );
}

function useShowNativeBars() {
  const { handle } = useLegacyNativeHandlerSdk();
  // Stays the same function as long as the handler does.
  return useCallback(
    async (visibility: 'hide' | 'display') => {
      try {
        // The bars are handled one after the other. If the call for the title bar fails, the one
        // for the tab bar is not made, and the failure ends in the catch below.
        await handle(LegacyNativeAction.HIDE_NATIVE_BAR, 'titleBar', visibility);
        await handle(LegacyNativeAction.HIDE_NATIVE_BAR, 'bottomTabBar', visibility);
      } catch {
        // A browser has no such bars.
      }
    },
    [handle],
  );
}
