import { memo, useCallback, useId, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { useDxaScrollLock } from '@/design-system/overlay/useDxaScrollLock';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { CaretDown } from '@/icons/CaretDown';
import { WifiNone } from '@/icons/WifiNone';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import { useProductDataStore } from '../model/useProductDataStore';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import { buildCifEntries, describeSelection } from './cifEntries';
import styles from './PortfolioLabelDropdown.module.css';
import { PortfolioListContent } from './PortfolioListContent';

interface PortfolioLabelDropdownProps {
  isLoading: boolean;
}

/** Names the portfolio that the home shows, and lets the client choose another one. */
export const PortfolioLabelDropdown = memo(function PortfolioLabelDropdown({
  isLoading,
}: PortfolioLabelDropdownProps) {
  const { t } = useTranslation();
  const productData = useProductDataStore((state) => state.productData);
  const { responseBody, selectedPortfolioKey } = productData;
  const entries = useMemo(() => buildCifEntries(responseBody), [responseBody]);
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  useHideShellBars(isOpen);
  useDxaScrollLock({ isLocked: isOpen, allowedScrollAreaClassName: styles.overlay });
  const nameId = useId();

  if (isLoading) {
    return (
      <div className={styles.wrapper} aria-hidden>
        <Skeleton containerClassName={styles.skeletonName} height="100%" />
        <Skeleton containerClassName={styles.skeletonDate} height="100%" />
      </div>
    );
  }
  const { centre, name } = describeSelection(entries, selectedPortfolioKey);
  const date = formatDateByPattern(getSelectedPortfolio(productData)?.portfolioViewDate, t, 'MMMDDYYYY');
  return (
    <div className={styles.wrapper}>
      <div className={styles.header}>
        <h2 id={nameId} className={styles.label}>
          <span className={styles.title}>{t('pages.product.portfolioTitle')}</span>
          <WifiNone
            className={styles.dot}
            width={32}
            height={32}
            color="#0051A9"
            data-testid="dot-icon"
            aria-hidden
          />
          <span>{centre}</span>
          <span className={styles.name}>{name}</span>
        </h2>
        <button
          type="button"
          className={styles.opener}
          aria-label="Toggle portfolio selection dropdown"
          aria-describedby={nameId}
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          onClick={() => setOpen(true)}
        >
          <CaretDown width={18} height={18} aria-hidden />
        </button>
      </div>
      <p className={styles.disclaimer}>{t('pages.product.figuresDisclaimer', { date: date ?? '' })}</p>
      <Drawer
        show={isOpen}
        title={t('pages.product.drawerTitle')}
        height="80%"
        appendToRoot
        prefixClassName={HOLDINGS_PREFIX_CLASS}
        overlayClassName={styles.overlay}
        drawerClassName={styles.drawer}
        closeOnOverlayClick
        onClose={close}
        customContent={<PortfolioListContent entries={entries} onSelected={close} />}
      />
    </div>
  );
});
