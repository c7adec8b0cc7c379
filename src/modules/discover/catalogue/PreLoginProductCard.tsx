import { useAnalytics } from '@/analytics/AnalyticsContext';
import { Button } from '@/design-system/button/Button';
import { ScreenNames } from '../analytics/discoverEvents';
import { useDiscoverAnalyticsEventHandler } from '../analytics/useDiscoverAnalyticsEventHandler';
import { createAccessibleClickProps } from '../common/createAccessibleClickProps';
import { SafeImage } from '../common/SafeImage';
import { withKeys } from '../common/withKeys';
import { toPreLoginProductPage } from '../product-detail/productPage';
import { useProductDetailDrawer } from '../product-detail/useProductDetailDrawer';
import type { PreLoginProduct } from '../records/preLoginRecords';
import { OfferStrip } from './OfferStrip';
import styles from './PreLoginProductCard.module.css';
import { ProductBenefits } from './ProductBenefits';

interface PreLoginProductCardProps {
  data: PreLoginProduct;
  primaryCategory: string;
  /** The end of its analytics id. */
  analyticsId: string;
}

export function PreLoginProductCard({ data, primaryCategory, analyticsId }: PreLoginProductCardProps) {
  const { getCtaPosition } = useAnalytics();
  const report = useDiscoverAnalyticsEventHandler();
  const { openProductDetailDrawer } = useProductDetailDrawer();
  const { title, titleImage, cardLevelCta, tags, offer } = data;
  const cardId = `product_card${analyticsId}`;

  const openProduct = () => {
    const ctaPosition = getCtaPosition?.(cardId);
    report({
      page: ScreenNames.CATEGORY_LIST_SCREEN,
      ctaName: title,
      ctaType: 'link',
      ctaPosition,
      primaryCategory,
    });
    void openProductDetailDrawer({
      ...toPreLoginProductPage(data),
      currentCategory: primaryCategory,
      currentSubCategory: data.subCategory,
      pdpTitle: title,
    });
  };

  return (
    <div
      className={styles.productCard}
      data-analytics-id={cardId}
      {...createAccessibleClickProps(openProduct)}
    >
      <div className={styles.topContent}>
        <div className={styles.content}>
          <SafeImage className={styles.titleImage} src={titleImage} alt="Card" aria-hidden />
          <div className={styles.title}>{title}</div>
          {cardLevelCta?.title && (
            // It only shows what the card does: presses go through to the card.
            <div className={styles.cardLevelCta} inert>
              <Button variant="lightSecondary" size="small">
                {cardLevelCta.title}
              </Button>
            </div>
          )}
        </div>
        {tags.length > 0 && (
          <div className={styles.tagContainer}>
            {withKeys(tags).map(({ entry, key }) => (
              <span key={key} className={styles.tag}>
                {entry.label}
              </span>
            ))}
          </div>
        )}
        <ProductBenefits benefits={data.benefits} module={data.module} />
      </div>
      {offer && <OfferStrip {...offer} />}
    </div>
  );
}
