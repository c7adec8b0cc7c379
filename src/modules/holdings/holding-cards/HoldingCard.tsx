import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ExpandableCard } from '../common/ExpandableCard';
import { getHoldingGroupStyle } from '../common/groupLook';
import { HoldingCardExpandedContext } from '../common/HoldingCardExpandedContext';
import { getProductGroupName } from '../model/groupTexts';
import type { ProductGroupItem } from '../model/ProductData';
import { HoldingBalance } from './HoldingBalance';
import styles from './HoldingCard.module.css';
import { HoldingCardContent } from './HoldingCardContent';
import { PortfoliosSelectorHeader } from './PortfoliosSelectorHeader';
import { useHoldingCard } from './useHoldingCard';

interface HoldingCardProps {
  productGroupItem: ProductGroupItem;
}

/** One group of holdings: its balance, and behind it what the group consists of. */
export const HoldingCard = memo(function HoldingCard({ productGroupItem }: HoldingCardProps) {
  const { t } = useTranslation();
  const { productGroup } = productGroupItem;
  const { isExpanded, analyticsId, headerRef, activate } = useHoldingCard(productGroupItem);
  const { holdingClassName, HoldingIcon } = getHoldingGroupStyle(productGroup);

  // Built when first opened, then kept, so that it can be seen closing.
  const [hasBeenOpen, setHasBeenOpen] = useState(isExpanded);
  if (isExpanded && !hasBeenOpen) setHasBeenOpen(true);

  return (
    <ExpandableCard
      className={styles[holdingClassName]}
      intro={<PortfoliosSelectorHeader productGroupItem={productGroupItem} />}
      icon={HoldingIcon && <HoldingIcon aria-hidden />}
      header={
        <span className={styles.title}>
          <span>{getProductGroupName(t, productGroup)}</span>{' '}
          <HoldingBalance productGroupItem={productGroupItem} />
        </span>
      }
      headerRef={headerRef}
      analyticsId={analyticsId}
      isExpanded={isExpanded}
      onToggle={activate}
    >
      {hasBeenOpen && (
        <HoldingCardExpandedContext value={isExpanded}>
          <HoldingCardContent productGroupItem={productGroupItem} />
        </HoldingCardExpandedContext>
      )}
    </ExpandableCard>
  );
});
