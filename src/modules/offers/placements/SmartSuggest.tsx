import { useNavigate } from 'react-router';
import { clickWithKey } from '@/design-system/keyboard/clickWithKey';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/logging/useReportLog';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';
import { buildCommonAnalyticsId, useTracking } from '@/services/tracking/useTracking';
import { type OfferItem, OutcomeValue } from '../api';
import { useBuildAdobeAnalyticsData } from '../core/useBuildAdobeAnalyticsData';
import { useOffersFeedback } from '../core/useOffersFeedback';
import styles from './SmartSuggest.module.css';

export interface SmartSuggestItem extends OfferItem {
  /** The colours of the holding group under which the suggestion stands. */
  background?: string;
}

/** A card that suggests something to the client, and leads there. */
export function SmartSuggest({ item }: { item: SmartSuggestItem }) {
  const { icon, title, content = '', description = '', background, link, feedback } = item;
  const { goto } = useRouterDirection(useNavigate());
  const { reportLog } = useReportLog(ModuleName.OFFERS);
  const { trackImmediate, trackDebounced, trackDeduped } = useTracking();
  const { addFeedbackToQueue } = useOffersFeedback();
  const build = useBuildAdobeAnalyticsData();
  const analyticsId = buildCommonAnalyticsId({
    position: feedback?.placement,
    index: feedback?.interactionId,
  });

  const observed = useIntersectionObserver(({ isIntersecting }) => {
    if (!isIntersecting) return;
    addFeedbackToQueue(OutcomeValue.IMPRESSION, feedback);
    trackDebounced(...build.buildOffersItemImpressionTrackData(item), reportLog);
  });

  const follow = () => {
    addFeedbackToQueue(OutcomeValue.CLICKED, feedback);
    if (feedback) trackDeduped(...build.buildOffersItemClickTrackData(item, analyticsId), reportLog);
    else trackImmediate(...build.buildClickTrackData(item, analyticsId), reportLog);
    if (link) goto(link);
  };

  return (
    // biome-ignore lint/a11y/useSemanticElements: the markup of the texts may not stand in a native button
    <div
      ref={feedback && observed}
      className={styles.card}
      style={{ background }}
      data-analytics-id={feedback && analyticsId}
      role="button"
      tabIndex={0}
      onClick={follow}
      onKeyDown={clickWithKey}
    >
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
