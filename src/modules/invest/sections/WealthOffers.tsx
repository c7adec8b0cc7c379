/*
 * Requests the client's offers when it is mounted and shows them in a carousel. The store tells
 * whether they were loaded before, while useGetWealthOffers supplies the offers, the loading flag
 * and the request function. The number of offers picks the layout, and a tap on an offer queues
 * feedback and then follows its link.
 */
import { useEffectEvent, useId, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Carousel } from '@/design-system/carousel/Carousel';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import type { WealthOffer } from '../api';
import { useWealthOffersStore } from '../stores/useWealthOffersStore';
import { SectionTitle } from './SectionTitle';
import { SkeletonWrapper } from './skeletons';
import { useGetWealthOffers } from './useGetWealthOffers';
import styles from './WealthOffers.module.css';

/** By the number of offers; more than these scroll. */
const LAYOUTS = [styles.single, styles.dual];

/** What the bank has chosen for this client. It fetches that itself, once for each log-in. */
export function WealthOffers() {
  const { t } = useTranslation();
  const isEnabled = useConfig().isConfigEnabled(ModuleName.INVEST, 'isWealthOffersEnabled');
  const isLoaded = useWealthOffersStore(({ wealthOffersDataLoaded }) => wealthOffersDataLoaded);
  const { isLoading, wealthOffers, getWealthOffers } = useGetWealthOffers();

  // As an effect event it sees the latest switch and loaded flag, although the effect that calls
  // it has no dependencies and does not run again when they change.
  const load = useEffectEvent(() => {
    // The status is read straight from the store at the time of the call, so a request that began
    // after this render still prevents a second one.
    if (!isEnabled || isLoaded || useWealthOffersStore.getState().wealthOffersStatus === 'loading') return;
    void getWealthOffers({ placeholder: 'invest_tab', templateMerge: false });
  });
  // Not again when the store is emptied: that is the session's end.
  useLayoutEffect(() => load(), []);

  if (isLoading) return <SkeletonWrapper />;
  if (!isEnabled || wealthOffers.length === 0) return null;
  // One offer reads index 0 and two read index 1. Five read index 4, which is past the end, so the
  // layout is undefined: the section takes the multi class and the slides do not share the width
  // equally. The return above rules out an index of -1.
  const layout = LAYOUTS[wealthOffers.length - 1];
  return (
    <section className={layout ?? styles.multi}>
      <SectionTitle>{t('pages.wealthOffers.title')}</SectionTitle>
      <Carousel
        aria-label={t('pages.wealthOffers.title')}
        carouselData={wealthOffers}
        carouselComponent={Offer}
        slideGap={10}
        showDotIndicator={false}
        autoplay={false}
        autoWidthByContent
        customSlidesStyle={{ height: 'auto', ...(layout && { flex: '1 1 0' }) }}
      />
    </section>
  );
}

function Offer({ title, message, imageURL, clickThroughURL, primarycta, feedback }: WealthOffer) {
  const follow = useFollowLink();
  const { addFeedbackToQueue } = useOffersFeedback();
  // Gives each offer ids of its own, so that the label below cannot point into another slide.
  const id = useId();
  const open = () => {
    // Queued before the link is followed, and also for an offer that has no link.
    addFeedbackToQueue(OutcomeValue.CLICKED, feedback);
    follow(clickThroughURL);
  };
  // aria-labelledby takes precedence over aria-label, so the button also refers to itself: its
  // spoken name is the title, or the fallback, followed by the texts.
  return (
    <button
      type="button"
      className={styles.offer}
      id={id}
      aria-label={title || 'Wealth offer'}
      aria-labelledby={`${id} ${id}-texts`}
      onClick={open}
    >
      {title && <span className={styles.tag}>{title}</span>} <span className={styles.line} />
      <span className={joinClasses(styles.card, !imageURL && styles.tinted)}>
        {imageURL && <img src={imageURL} alt={title || 'offer'} />}
        <span id={`${id}-texts`} className={styles.texts}>
          <SafeHtml tag="span" html={message} />{' '}
          <SafeHtml tag="span" className={styles.action} html={primarycta?.label} />
        </span>
      </span>
    </button>
  );
}
