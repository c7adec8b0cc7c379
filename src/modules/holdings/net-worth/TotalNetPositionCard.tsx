import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Eye } from '@/icons/Eye';
import { EyeSlash } from '@/icons/EyeSlash';
import { HideAmount } from '../common/HideAmount';
import { formatAmount, isEmptyValue } from '../model/formatAmount';
import type { Money } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { useProductMaintenance } from '../model/useProductMaintenance';
import styles from './TotalNetPositionCard.module.css';

const LABELS = { assets: 'totalPortfolioAssets', liabilities: 'totalLiabilities' } as const;

interface TotalNetPositionCardProps {
  /** Without it there is no card. */
  displayBalance?: Partial<Money> | undefined;
  holdingType: keyof typeof LABELS;
}

/** The selected portfolio's assets, with the switch that hides all figures of the home, or its liabilities. */
export const TotalNetPositionCard = memo(function TotalNetPositionCard({
  displayBalance,
  holdingType,
}: TotalNetPositionCardProps) {
  const { t } = useTranslation();
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  const { isProductInMaintenance } = useProductMaintenance();
  if (!displayBalance || Object.keys(displayBalance).length === 0) return null;

  const { amount, currencyCode = '' } = displayBalance;
  const hasAmount = !isEmptyValue(amount) && !isProductInMaintenance(ProductGroup.INVEST);
  return (
    <div className={styles.totalCard}>
      <div className={styles.total}>
        <h2>{t(`pages.product.${LABELS[holdingType]}`)}</h2>
        {hasAmount && (
          <p className={styles.totalCurrency}>
            {isPrivacyMode ? (
              <HideAmount />
            ) : (
              <>
                <span className={styles.currency}>
                  {Number(amount) < 0 && '-'}
                  {currencyCode}
                </span>{' '}
                {formatAmount(amount, { hideSign: true })}
              </>
            )}
          </p>
        )}
      </div>
      {holdingType === 'assets' && <PrivacySwitch isOn={isPrivacyMode} />}
    </div>
  );
});

function PrivacySwitch({ isOn }: { isOn: boolean }) {
  const { t } = useTranslation();
  const setPrivacyMode = useProductDataStore((state) => state.setPrivacyMode);
  const Icon = isOn ? EyeSlash : Eye;
  return (
    <button
      type="button"
      className={styles.eye}
      aria-label={t(isOn ? 'pages.product.showFigures' : 'pages.product.hideFigures')}
      onClick={() => setPrivacyMode(!isOn)}
    >
      <Icon width={22} height={22} aria-hidden />
    </button>
  );
}
