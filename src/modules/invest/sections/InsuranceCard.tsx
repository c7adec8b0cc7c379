/*
 * Sorts one flat list of records by their style into a heading, cards, a sentence with a link and
 * a grid of tiles. A click on a card, the link or a tile passes that record's own link to the same
 * follow function. Two stores are consulted merely for whether they hold data, which decides the
 * spacing class of the section.
 */
import { GradientCard } from '@/design-system/cards/GradientCard';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { Label } from '@/design-system/label/Label';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import {
  filterByStyle,
  findByStyle,
  type InvestSectionItem,
  QuickActionStyle,
  type SectionStatus,
} from '../stores/InvestSectionItem';
import { useRiskRatingStore } from '../stores/useRiskRatingStore';
import { useWealthOffersStore } from '../stores/useWealthOffersStore';
import styles from './InsuranceCard.module.css';
import { findIcon } from './iconsMapConfig';
import { SectionTitle } from './SectionTitle';
import { InsuranceSkeleton } from './skeletons';

/** The client's policies, and the ways to more. */
export function InsuranceCard({
  isLoading,
  isError,
  data,
}: SectionStatus & { data?: readonly InvestSectionItem[] }) {
  const isEnabled = useConfig().isConfigEnabled(ModuleName.INVEST, 'isInsuranceEnabled');
  const follow = useFollowLink();
  // The selector returns a boolean and not the data, so it causes a new render when offers appear
  // or vanish, but not when one set replaces another.
  const hasOffers = useWealthOffersStore(({ wealthOffersData }) => Boolean(wealthOffersData));
  const hasRiskRating = useRiskRatingStore(({ riskRatingData }) => Boolean(riskRatingData));
  if (!isEnabled) return null;
  // Loading is checked before the error, so a retry after a failure shows the skeleton again.
  // NeedHelpCard orders these checks the other way round.
  if (isLoading) return <InsuranceSkeleton />;
  if (isError || !data) return null;

  // May be undefined, and then the paragraph below is left out.
  const application = findByStyle(data, QuickActionStyle.Link);
  // Held in a variable because the grid around the tiles is drawn only when there is at least one.
  // A tile without a title takes its position as its React key, and one without a link still calls
  // follow, with undefined.
  const tiles = filterByStyle(data, QuickActionStyle.Button);
  return (
    <section className={joinClasses((hasOffers || hasRiskRating) && styles.following)}>
      <SectionTitle>{findByStyle(data, QuickActionStyle.Header)?.title}</SectionTitle>
      <div className={styles.column}>
        {filterByStyle(data, QuickActionStyle.Card).map(({ title, status, description, icon, link }) => (
          <EntryCard
            key={title}
            leftIcon={findIcon(icon)}
            title={title}
            customTitle={status && <Label className={styles.status}>{status}</Label>}
            description={description}
            onClick={() => follow(link)}
          />
        ))}
        {application && (
          <p className={styles.application}>
            {application.title}
            <button type="button" onClick={() => follow(application.link)}>
              {application.description}
            </button>
          </p>
        )}
        {tiles.length > 0 && (
          <div className={styles.grid}>
            {tiles.map(({ title, icon, link }, place) => (
              <GradientCard key={title || place} borderRadius="0.5rem" borderWidth="1px">
                <button type="button" className={styles.tile} onClick={() => follow(link)}>
                  {findIcon(icon)}
                  {title}
                </button>
              </GradientCard>
            ))}
          </div>
        )}
      </div>
    </section>
  );
}
