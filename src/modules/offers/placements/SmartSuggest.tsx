import { SafeHtml } from '@/design-system/text/SafeHtml';
import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import styles from './SmartSuggest.module.css';
import { useOfferCard } from './useOfferCard';

export interface SmartSuggestItem extends OfferItem {
  /** The colours of the holding group under which the suggestion stands. */
  background?: string;
}

/** A card that suggests something to the client, and leads there. */
export function SmartSuggest({ item }: { item: SmartSuggestItem }) {
  const { icon, title, content = '', description = '', background } = item;
  return (
    <div {...useOfferCard(item)} className={styles.card} style={{ background }}>
      {icon && <img className={styles.icon} src={icon} alt="" loading="lazy" />}
      <div className={styles.texts}>
        {title && (
          <>
            <SafeHtml className={styles.title} html={title} />
            <SafeHtml className={styles.content} html={content} />
          </>
        )}
        <SafeHtml className={styles.description} html={description} />
      </div>
    </div>
  );
}
