import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import heroCardLayerArt from '@/assets/holdings/heroCardLayer.svg';
import heroWebLogoImage from '@/assets/holdings/heroWebLogo.png';
import { Label } from '@/design-system/label/Label';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { formatAmount, getAmountSizeClass } from '../model/formatAmount';
import { useProductDataStore } from '../model/useProductDataStore';
import { HeroAnimation } from './HeroAnimation';
import styles from './HeroCard.module.css';

interface NetWorthHeroCardProps {
  /** The intro has been played. */
  showDarararLogo?: boolean;
  setShowDarararLogo?: (showDarararLogo: boolean) => void;
}

/** Net worth, assets and liabilities. They stay readable when the client hides the figures of the home. */
export const NetWorthHeroCard = memo(function NetWorthHeroCard({
  showDarararLogo = false,
  setShowDarararLogo,
}: NetWorthHeroCardProps) {
  const { t } = useTranslation();
  const isWide = useIsTablet();
  const asOf = useProductDataStore((state) => state.productData.responseBody?.partyAsOfDt);
  const date = formatDateByPattern(asOf, t, 'MMMMDDYYYY');

  return (
    <div className={styles.heroWrapper}>
      <div className={styles.heroCard}>
        {isWide ? (
          <>
            <img className={styles.cardLayer} src={heroCardLayerArt} alt="" />
            <div className={styles.webLogo}>
              <img src={heroWebLogoImage} alt="Vorir Logo" width={132} height={196} />
            </div>
          </>
        ) : (
          <HeroAnimation isIntroOver={showDarararLogo} onIntroOver={() => setShowDarararLogo?.(true)} />
        )}
        <div className={styles.contentContainer}>
          <div data-testid="total-net-position">
            <Label className={styles.heroCardNetTotalLabel}>{t('pages.product.totalNetPosition')}</Label>
            <Figure className={styles.heroCardNetTotalAmount} group="NET_WORTH" />
          </div>
          <div className={styles.heroCardAmountWrapper}>
            <div data-testid="total-assets">
              <Label className={styles.heroCardAmountLabel}>{t('pages.product.totalPortfolioAssets')}</Label>
              <Figure className={styles.heroCardTotalAmount} group="ASSETS" />
            </div>
            <div className={styles.heroCardDivierLine} />
            <div data-testid="total-liabilities">
              <Label className={styles.heroCardAmountLabel}>{t('pages.product.totalLiabilities')}</Label>
              <Figure className={styles.heroCardTotalAmount} group="LIABILITIES" />
            </div>
          </div>
        </div>
      </div>
      <p className={styles.cardBottomText}>{date && t('pages.product.consolidatedLinkedCifs', { date })}</p>
    </div>
  );
});

interface FigureProps {
  className: string | undefined;
  group: 'NET_WORTH' | 'ASSETS' | 'LIABILITIES';
}

function Figure({ className, group }: FigureProps) {
  const { groupValues, baseCurrency } = useProductDataStore((state) => state.productData.responseBody) ?? {};
  const value = groupValues?.[group];
  const size = styles[getAmountSizeClass(value)];
  return (
    <Label className={joinClasses(className, size)}>
      {Number(value ?? 0) === 0 ? (
        '-'
      ) : (
        <>
          <span className={styles.heroCardCurrency_xs}>{baseCurrency}</span>
          <wbr />
          {formatAmount(value)}
        </>
      )}
    </Label>
  );
}
