import { useEffect, useRef, useState } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import { createAccessibleClickProps } from '../../core/createAccessibleClickProps';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { BackCard, FrontCard } from './faces';
import styles from './TopClientQuestions.module.css';

function FlipCard({ data: { topClientQuestionsContent: content, primaryCta } }: { data: ContentFeedItem }) {
  const [isTurned, setTurned] = useState(false);
  const back = useRef<HTMLDivElement>(null);
  // The front has had the focus, and has just gone out of reach.
  useEffect(() => {
    if (isTurned) back.current?.focus({ preventScroll: true });
  }, [isTurned]);
  if (!content) return null;

  return (
    <div className={styles.stage}>
      <div className={joinClasses(styles.card, isTurned && styles.turned)}>
        <div
          className={styles.front}
          inert={isTurned}
          {...(!isTurned && createAccessibleClickProps(() => setTurned(true)))}
        >
          <FrontCard content={content} />
        </div>
        <div ref={back} className={styles.back} inert={!isTurned} tabIndex={-1}>
          <BackCard content={content} primaryCta={primaryCta} />
        </div>
      </div>
    </div>
  );
}

/** A question that clients often ask. A tap turns it over, for good, to the experts' answer. */
export const TopClientQuestions = withEmptyCheck(withPrefixProvider(FlipCard));
