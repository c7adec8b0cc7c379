/*
 * Offers the portfolios as a column of buttons, with the current one marked, and closes once a
 * choice is made. The current one comes from the investment store, but a choice is only reported
 * through the callback, so the parent decides where it is kept. A note on what the balances cover
 * ends the list.
 */
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import { HeroCurrentAccount } from '@/icons/HeroCurrentAccount';
import { formatAmount } from '../model/formatAmount';
import { getWarningText, WarningType } from '../model/groupTexts';
import type { InvestmentPortfolio } from '../model/ProductData';
import { useInvestmentStore } from '../model/useInvestmentStore';
import styles from './PortfoliosSelector.module.css';
import { WarningInfo } from './WarningInfo';

export interface PortfoliosSelectorProps {
  portfolios: readonly InvestmentPortfolio[];
  /**
   * Gets the place in the portfolios array, counted from 0. The same number is compared with the
   * index in the store, so the array must be neither filtered nor sorted on its way here.
   */
  onSelected: (index: number) => void;
  onClose: () => void;
}

export function PortfoliosSelector({ portfolios, onSelected, onClose }: PortfoliosSelectorProps) {
  const { t } = useTranslation();
  const selectedIndex = useInvestmentStore((state) => state.portfoliosSelectedIndex);
  return (
    <div className={styles.choice}>
      {portfolios.map(({ name, totalPortfolioValueWithOutCash: { amount, currencyCode } }, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: portfolios are chosen by their place
          key={index}
          type="button"
          className={joinClasses(styles.portfolio, index === selectedIndex && styles.selected)}
          aria-pressed={index === selectedIndex}
          onClick={() => {
            // The choice is reported before the closing, and choosing the current portfolio again
            // closes too.
            onSelected(index);
            onClose();
          }}
        >
          <HeroCurrentAccount width={30} height={30} aria-hidden />
          <span className={styles.name}>{name}</span>
          <span className={styles.amount}>
            {currencyCode} {formatAmount(amount)}
          </span>
          <CaretRight width={24} height={24} color="#2772C7" aria-hidden />
        </button>
      ))}
      <WarningInfo warningMsg={getWarningText(t, WarningType.INVESTMENTBALANCEONLY)} />
    </div>
  );
}
