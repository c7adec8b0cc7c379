/*
 * Draws a section for each group of offers, with a heading if it has a title. The module of the
 * group chooses between banners and promotions, and an empty list draws nothing.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import frame from '../common/landingFrame.module.css';
import { withKeys } from '../common/withKeys';
import { OFFER_LINK_MODULE, type PreLoginOfferGroup } from '../records/preLoginRecords';
import { ImageBanner } from './banners/ImageBanner';
import styles from './OffersSection.module.css';
import { PrivilegePromotionWithDrawer } from './promotions/PrivilegePromotionWithDrawer';

/**
 * Used when a group names no count. A count of 0 is kept, since the fallback applies to null and
 * undefined alone.
 */
const DEFAULT_DISPLAY_COUNT = 3;

export function OffersSection({ data }: { data: readonly PreLoginOfferGroup[] }) {
  return withKeys(data).map(({ entry: group, key }) => (
    <section key={key} className={styles.offerSection}>
      {group.title && <h2 className={joinClasses(frame.panelTitle, styles.title)}>{group.title}</h2>}
      {group.module === OFFER_LINK_MODULE.BENEFIT_CARD ? (
        <ImageBanner data={group.items} />
      ) : (
        <PrivilegePromotionWithDrawer
          offerData={group}
          displayCount={group.displayCount ?? DEFAULT_DISPLAY_COUNT}
        />
      )}
    </section>
  ));
}
