/*
 * Lays out the groups of links and gives all their cards one click handler, from the product
 * detail drawer, so links are opened in the same way as products.
 */
import { LinkGroups } from '../common/LinkGroups';
import { SafeImage } from '../common/SafeImage';
import { useProductDetailDrawer } from '../product-detail/useProductDetailDrawer';
import type { PreLoginLinkGroup } from '../records/preLoginRecords';
import { OfferLinkCard } from './OfferLinkCard';
import styles from './OfferLinkGroup.module.css';

export function OfferLinkGroup({ data }: { data: readonly PreLoginLinkGroup[] }) {
  const { handlePreLoginProductClick } = useProductDetailDrawer();
  // The records call their entries items where LinkGroups takes links. The index it hands back
  // numbers the card for analytics.
  return (
    <div className={styles.offerLinkGroupWrapper}>
      <LinkGroups
        groups={data.map(({ title, items }) => ({ title, links: items }))}
        renderLink={({ title, leadingIcon, link }, index) => (
          <OfferLinkCard
            label={title}
            leadingIcon={<SafeImage src={leadingIcon} />}
            link={link}
            analyticsIndex={index}
            onClick={handlePreLoginProductClick}
          />
        )}
      />
    </div>
  );
}
