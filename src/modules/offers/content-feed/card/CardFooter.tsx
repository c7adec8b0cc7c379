/*
 * Draws up to two buttons under a card, from its primary and secondary call to action. Incomplete
 * ones are dropped first, and the place among those that remain, not the field they came from,
 * decides how each looks.
 */
import { ContactRM } from '@/icons/ContactRM';
import { ReadMore } from '@/icons/ReadMore';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import { type ContentFeedItem, type FeedCta, Theme } from '../../core/contentFeedRecords';
import { useContentFeedTrack } from '../useContentFeedTrack';
import { CtaLabel } from './CtaLabel';
import styles from './FeedCard.module.css';

/**
 * An empty label or link counts as missing. The type guard lets the code below use both as plain
 * strings.
 */
const isComplete = (cta: FeedCta | undefined): cta is FeedCta & { label: string; link: string } =>
  Boolean(cta?.label && cta.link);

/** The calls to action of a card. The last one shows its label; one before it shows its icon alone. */
export function CardFooter({ item }: { item: ContentFeedItem }) {
  const goto = useFollowLink();
  const { trackCtaClick } = useContentFeedTrack();
  const calls = [item.primaryCta, item.secondaryCta].filter(isComplete);
  if (calls.length === 0) return null;

  return (
    <div className={styles.footer}>
      {calls.map((cta, place) => {
        // With two calls, place 0 is "primary" and place 1 "secondary". A lone primaryCta is at
        // place 0 of 1, thus the last, and so shows its label. The types never repeat, which lets
        // them serve as keys.
        const type = place === calls.length - 1 ? 'secondary' : 'primary';
        return (
          <CtaLabel
            key={type}
            type={type}
            label={cta.label}
            link={cta.link}
            iconUrl={cta.iconUrl}
            defaultIcon={type === 'primary' ? <ReadMore /> : <ContactRM />}
            theme={item.theme ?? Theme.LIGHT}
            analyticsId={buildCommonAnalyticsId({ position: cta.label, index: item.id })}
            onClick={(link) => {
              // Reported before the page changes.
              trackCtaClick(cta, item);
              goto(link, { state: { transitionDirection: TransitionDirection.SlideDown } });
            }}
          />
        );
      })}
    </div>
  );
}
