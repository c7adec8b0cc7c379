import { memo, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { getHoldingGroupStyle } from '../common/groupLook';
import { getProductGroupName } from '../model/groupTexts';
import type { ProductGroupItem } from '../model/ProductData';
import { HoldingBalance } from './HoldingBalance';
import styles from './HoldingCard.module.css';
import { HoldingCardContent } from './HoldingCardContent';
import { HoldingCardExpandedContext } from './HoldingCardExpandedContext';
import { PortfoliosSelectorHeader } from './PortfoliosSelectorHeader';
import { useHoldingCard } from './useHoldingCard';

interface HoldingCardProps {
  productGroupItem: ProductGroupItem;
}

/** One group of holdings: its balance, and behind it what the group consists of. */
export const HoldingCard = memo(function HoldingCard({ productGroupItem }: HoldingCardProps) {
  const { t } = useTranslation();
  const { productGroup } = productGroupItem;
  const { isExpanded, analyticsId, activate } = useHoldingCard(productGroupItem);
  const { holdingClassName, HoldingIcon } = getHoldingGroupStyle(productGroup);
  const contentId = useId();

  // Built when first opened, then kept, so that it can be seen closing.
  const [hasBeenOpen, setHasBeenOpen] = useState(isExpanded);
  if (isExpanded && !hasBeenOpen) setHasBeenOpen(true);

  return (
    <section className={joinClasses(styles.card, styles[holdingClassName])}>
      <PortfoliosSelectorHeader productGroupItem={productGroupItem} />
      <h3>
        <button
          type="button"
          className={styles.header}
          data-analytics-id={analyticsId}
          aria-expanded={isExpanded}
          aria-controls={contentId}
          onClick={activate}
        >
          {HoldingIcon && (
            <span className={styles.icon}>
              <HoldingIcon aria-hidden />
            </span>
          )}
          <span className={styles.title}>
            <span className={styles.name}>{getProductGroupName(t, productGroup)}</span>{' '}
            <HoldingBalance productGroupItem={productGroupItem} />
          </span>
          <CaretDown className={styles.arrow} width={20} height={20} strokeWidth={1.5} aria-hidden />
        </button>
      </h3>
      <div id={contentId} className={styles.expandable} inert={!isExpanded}>
        <div className={styles.content}>
          {hasBeenOpen && (
            <HoldingCardExpandedContext value={isExpanded}>
              <HoldingCardContent productGroupItem={productGroupItem} />
            </HoldingCardExpandedContext>
          )}
        </div>
      </div>
    </section>
  );
});
