/*
 * Draws an investment suggestion whose height follows its description. The description is
 * sanitized, measured in a hidden-from-layout-logic ruler box inside the body, and cut by
 * clampDescription; the resulting line count goes to the stylesheet as a custom property.
 */
import { type CSSProperties, memo, useLayoutEffect, useRef, useState } from 'react';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { useSanitizer } from '@/design-system/text/useSanitizer';
import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import { withRuler } from '../../core/Ruler';
import { useOfferCard } from '../useOfferCard';
import { type ClampedDescription, clampDescription, FEWEST_LINES } from './clampDescription';
import styles from './PortfolioCard.module.css';

/** An investment to think about. The card grows with its description, up to five lines of it. */
export const PortfolioCard = memo(function PortfolioCard({
  investSuggestItem,
}: {
  investSuggestItem: OfferItem;
}) {
  const { title, icon, backgroundImg } = investSuggestItem;
  const description = investSuggestItem.description ?? '';
  const sanitize = useSanitizer(description);
  const rulerBox = useRef<HTMLDivElement>(null);
  // Undefined until a measurement has been made; the card then shows the whole description at the
  // fewest lines, three.
  const [clamped, setClamped] = useState<ClampedDescription>();

  // A layout effect, so that the measured result is rendered before the browser paints and the
  // uncut text does not flash up. It runs again when the description or the sanitizer changes;
  // while there is no sanitizer, an earlier result is dropped.
  useLayoutEffect(() => {
    const box = rulerBox.current;
    if (!box || !sanitize) return setClamped(undefined);
    setClamped(withRuler(box, sanitize, (ruler) => clampDescription(sanitize(description), ruler)));
  }, [description, sanitize]);

  // The cast is needed because CSSProperties knows no custom properties.
  const lines = { '--line-count': clamped?.lineCount ?? FEWEST_LINES } as CSSProperties;
  return (
    <div {...useOfferCard(investSuggestItem)} className={styles.card} style={lines}>
      {backgroundImg && <img className={styles.background} src={backgroundImg} alt="img" aria-hidden />}
      {icon && <img className={styles.icon} src={icon} alt="invest_image" aria-hidden />}
      <SafeHtml className={styles.title} html={title ?? ''} />
      <div className={styles.body}>
        <div ref={rulerBox} className={styles.ruler} />
        <SafeHtml html={clamped?.html ?? description} />
      </div>
    </div>
  );
});
