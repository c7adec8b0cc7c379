/*
 * Draws one product as a pressable card and lets the mode choose its body: BenefitCard for both
 * benefit modes, DescribeCard or DefaultCard for the others. The outer div carries the button
 * role, the focus and the analytics attributes for all of them.
 */
import type { ComponentProps } from 'react';
import { clickWithKey } from '@/design-system/keyboard/clickWithKey';
import type { DiscoverProduct } from '../../records/postLoginRecords';
import { BenefitCard } from './BenefitCard';
import { ProductCardMode } from './cardRules';
import { DefaultCard } from './DefaultCard';
import { DescribeCard } from './DescribeCard';
import styles from './ProductCard.module.css';

interface DiscoverProductCardProps extends ComponentProps<'div'> {
  data: DiscoverProduct;
  mode: ProductCardMode;
  productAnalyticsId: string;
}

/**
 * The rest props are spread last, so a className or onKeyDown from the caller replaces the card's
 * own instead of adding to it.
 */
export function DiscoverProductCard({ data, mode, productAnalyticsId, ...others }: DiscoverProductCardProps) {
  const showImg = mode === ProductCardMode.BenefitWithImg;
  return (
    // biome-ignore lint/a11y/useSemanticElements: a button may not hold blocks
    <div
      role="button"
      tabIndex={0}
      className={styles.card}
      data-analytics-id={productAnalyticsId}
      data-analytics-check={mode === ProductCardMode.Default ? 'yes' : undefined}
      onKeyDown={clickWithKey}
      {...others}
    >
      {(mode === ProductCardMode.Benefit || showImg) && <BenefitCard data={data} showImg={showImg} />}
      {mode === ProductCardMode.Describe && <DescribeCard data={data} />}
      {mode === ProductCardMode.Default && <DefaultCard data={data} />}
    </div>
  );
}
