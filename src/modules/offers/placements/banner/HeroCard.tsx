/*
 * Shows a hero offer and queues its feedback: an impression through the callback given to
 * useInView, and a click through follow, which then opens the link. The same follow serves the
 * button or the whole card, but not both, so a tap on the button is not counted twice.
 */
import { memo } from 'react';
import bannerDefaultImg from '@/assets/offers/bannerDefaultImg.svg';
import cnHomeBannerImage from '@/assets/offers/cnHomeBannerImage.svg';
import { Button } from '@/design-system/button/Button';
import { Label } from '@/design-system/label/Label';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { createAccessibleClickProps } from '../../core/createAccessibleClickProps';
import { useInView } from '../../core/useInView';
import styles from './HeroCard.module.css';
import type { HeroSlide } from './slides';

/** The pictures that the back end may name. */
const ImageMap = new Map([['Cn_Home_Banner_Image', cnHomeBannerImage]]);

/**
 * An address that starts with "http" is used as it is. Another string is looked up in ImageMap,
 * and an unknown, empty or absent one ends at the default picture.
 */
const choosePicture = (imageURL = '') =>
  imageURL.startsWith('http') ? imageURL : (ImageMap.get(imageURL) ?? bannerDefaultImg);

/** One offer over a picture. Its button leads on; where it has none, the whole card does. */
export const HeroCard = memo(function HeroCard(slide: HeroSlide & { index: number }) {
  const { title, message, ctaLabel, ctaLink, imageURL, feedback, index } = slide;
  const goto = useFollowLink();
  const { addFeedbackToQueue } = useOffersFeedback();
  const observed = useInView(() => addFeedbackToQueue(OutcomeValue.IMPRESSION, feedback));
  // The click is queued before the navigation starts. The link may be empty or undefined here,
  // since a label or a feedback record is enough to make the card or its button clickable.
  const follow = () => {
    addFeedbackToQueue(OutcomeValue.CLICKED, feedback);
    goto(ctaLink);
  };
  // A label such as "Read" yields a button and leaves the card itself without a click handler.
  // Without a label, a link or a feedback record makes the card clickable; an offer with neither
  // stays plain, and the false that is then spread below adds no props.
  const isButton = !ctaLabel && Boolean(ctaLink || feedback);

  return (
    <div ref={observed} className={styles.card} {...(isButton && createAccessibleClickProps(follow))}>
      <div className={styles.texts}>
        {message && (
          <Label variant="subText" className={styles.message}>
            {message}
          </Label>
        )}
        <Label className={styles.title}>{title}</Label>
        {ctaLabel && (
          <Button
            variant="overlayPrimary"
            size="small"
            className={styles.button}
            data-analytics-id={`heroCard_${index}`}
            onClick={follow}
          >
            {ctaLabel}
          </Button>
        )}
      </div>
      <img className={styles.picture} src={choosePicture(imageURL)} alt="" />
    </div>
  );
});
