/*
 * Lists promotions as cards and makes a card pressable when its product page can be opened with a
 * working button. Each promotion is turned into a page description first; that description decides
 * whether the card gets button behaviour, and it is what the product drawer receives on a press.
 */
import { clickWithKey } from '@/design-system/keyboard/clickWithKey';
import { SafeImage } from '../../common/SafeImage';
import { withKeys } from '../../common/withKeys';
import { toPreLoginProductPage } from '../../product-detail/productPage';
import { useProductDetailDrawer } from '../../product-detail/useProductDetailDrawer';
import type { Promotion } from '../../records/preLoginRecords';
import styles from './PrivilegePromotion.module.css';

interface PrivilegePromotionProps {
  data: readonly Promotion[];
  /** All when absent. */
  displayCount?: number;
}

/** A card for each promotion. One that lacks its page, or the page's link, only informs. */
export function PrivilegePromotion({ data, displayCount }: PrivilegePromotionProps) {
  const { openProductDetailDrawer } = useProductDetailDrawer();

  const toButtonProps = (promotion: Promotion) => {
    // The card's own title comes after the spread, so it replaces the converted one even when it
    // is undefined.
    const page = { ...toPreLoginProductPage(promotion), pdpTitle: promotion.cardLevelCta?.title };
    // An empty address counts as missing too. Spreading undefined adds nothing, so such a card has
    // no role, tab stop or handler.
    if (!page.pdpUrl || !page.ssoUrl) return undefined;
    return {
      role: 'button',
      tabIndex: 0,
      onKeyDown: clickWithKey,
      onClick: () => openProductDetailDrawer(page),
    };
  };

  // An undefined end makes slice run to the end of the list; with 3 it keeps the entries 0 to 2.
  return (
    <div className={styles.cardList}>
      {withKeys(data.slice(0, displayCount)).map(({ entry: promotion, key }) => (
        <div key={key} className={styles.card} {...toButtonProps(promotion)}>
          <SafeImage className={styles.cardImage} src={promotion.image} alt={promotion.title} aria-hidden />
          <div className={styles.cardContent}>
            <div className={styles.cardHeader}>
              <h3 className={styles.cardTitle}>{promotion.title}</h3>
              {promotion.tag && <Ribbon {...promotion.tag} />}
            </div>
            <p className={styles.cardDescription}>{promotion.description}</p>
            <p className={styles.cardTime}>{promotion.activityTime}</p>
          </div>
        </div>
      ))}
    </div>
  );
}

/**
 * The corner and the label take the same colour, the corner through its top border.
 */
function Ribbon({ text, color }: NonNullable<Promotion['tag']>) {
  return (
    <div className={styles.tagContainer}>
      <span className={styles.tagTriangle} style={{ borderTopColor: color }} />
      <span className={styles.cardTag} style={{ backgroundColor: color }}>
        {text}
      </span>
    </div>
  );
}
