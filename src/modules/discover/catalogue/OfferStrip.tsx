import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { SafeImage } from '../common/SafeImage';
import type { PreLoginProduct } from '../records/preLoginRecords';
import styles from './OfferStrip.module.css';

/** What comes with a product for now. Editors withdraw an offer by emptying its first field. */
export function OfferStrip({ image, title, message }: NonNullable<PreLoginProduct['offer']>) {
  if (!(image ?? title ?? message)) return null;
  return (
    <div className={styles.offer}>
      <SafeImage className={styles.offerImage} src={image} alt="Offer" aria-hidden />
      {!image && title && <div className={styles.offerTitle}>{title}</div>}
      <SafeHtml
        className={joinClasses(styles.offerMessage, !image && !title && styles.noImageNoTitle)}
        html={message}
      />
    </div>
  );
}
