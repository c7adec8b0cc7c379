/*
 * Heads the page with the selected portfolio's account number, its total in the chosen class and
 * the date of the figures. Everything is read from the store and nothing is fetched here. The same
 * category picks both the amount and the drawing behind it.
 */
import { useTranslation } from 'react-i18next';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { formatCifCode } from '@/services/private-bank/formatCifCode';
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import { formatAmount, getAmountSizeClass } from '../model/formatAmount';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import { useProductDataStore } from '../model/useProductDataStore';
import { cardArtByName, getCardArtName, getDesktopCardArtName } from './cardArt';
import styles from './WealthCard.module.css';
import { WealthCardWalletIcon } from './WealthCardWalletIcon';

/** What the selected portfolio holds in the selected investment class. */
export function WealthCard() {
  const { t } = useTranslation();
  const productData = useProductDataStore((state) => state.productData);
  const category = useProductDataStore((state) => state.selectProduct.productCategory ?? '');
  const isTablet = useIsTablet();

  // Investment centre, date and fallback currency come from the first selected CIF.
  const cif = productData.selectedCif?.[0];
  const portfolio = getSelectedPortfolio(productData);
  const { cifId, portfolioNo } = splitPortfolioKey(productData.selectedPortfolioKey);
  // The key may be a number while `portfolioNo` is a text, hence `String`. For the key `3-2`, the
  // list under 3 is searched for `2`.
  const account = productData.portfolioMap?.[cifId]?.find(({ key }) => String(key) === portfolioNo);
  // Looked up under the category exactly as the store has it, without a change of case.
  const amount = portfolio?.groupValues?.[category];
  // An unknown or empty category still yields a drawing, that of the equities, so `Art` is always
  // a component.
  const Art = cardArtByName[isTablet ? getDesktopCardArtName(category) : getCardArtName(category)];

  // The `||` lets an empty currency fall back to the CIF's as well. On a tablet `none` stretches
  // the drawing to fill the card instead of keeping its proportions.
  return (
    <div className={styles.wealthCardWrapper}>
      <Art className={styles.bgImage} preserveAspectRatio={isTablet ? 'none' : undefined} />
      <h1 className={styles.accountRow}>
        <WealthCardWalletIcon className={styles.walletIcon} />
        {formatCifCode(account?.value)} ({cif?.investmentCenter})
      </h1>
      <div>
        <p className={styles.totalText}>{t('pages.investDetail.totalValue')}</p>
        <p className={joinClasses(styles.valueRow, styles[getAmountSizeClass(amount)])}>
          <span className={styles.currency}>{portfolio?.baseCurrency || cif?.baseCurrency} </span>
          {formatAmount(amount)}
        </p>
      </div>
      <p className={styles.dateRow}>
        {t('pages.investDetail.dateAsOf')} {formatDateByPattern(cif?.cifAsOfDt, t, 'DDMMYYYY')}
      </p>
    </div>
  );
}
