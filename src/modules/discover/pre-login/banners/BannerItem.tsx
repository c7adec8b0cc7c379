/*
 * Draws one banner picture and connects it to analytics, the offers feedback queue and the router.
 * Coming into view sends a debounced view event, while a press sends its click event at once,
 * queues the feedback and then navigates. Both events share one banner payload, and the id built
 * from the index marks the element, the view event and the lookup of the link's position.
 */
import { useNavigate } from 'react-router';
import { Events } from '@/analytics/AnalyticsConstants';
import { useAnalytics } from '@/analytics/AnalyticsContext';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { ModuleName } from '@/services/configuration/moduleName';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useReportLog } from '@/services/reporting/useReportLog';
import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';
import { useTracking } from '@/services/tracking/useTracking';
import { buildBannerInfo } from '../../analytics/payloads';
import { createAccessibleClickProps } from '../../common/createAccessibleClickProps';
import type { Banner } from '../../records/preLoginRecords';
import styles from './ImageBanner.module.css';

/** A picture that leads somewhere. It reports that it was seen, and every press. */
export function BannerItem({ content, index }: { content: Banner; index: number }) {
  const { goto } = useRouterDirection(useNavigate());
  const { getCtaPosition } = useAnalytics();
  const { trackDebounced, trackImmediate } = useTracking();
  const { reportLog } = useReportLog(ModuleName.OFFERS);
  const { addFeedbackToQueue } = useOffersFeedback();
  const analyticsId = `imageBanner_${index}`;
  const banner = { bannerInfo: buildBannerInfo(content) };

  const watched = useIntersectionObserver(({ isIntersecting }) => {
    // The observer can also call back for a picture that is out of view, so the flag decides what
    // counts as seen.
    if (isIntersecting) trackDebounced(Events.BANNER_VIEW, banner, analyticsId, reportLog);
  });

  const follow = () => {
    const click = {
      customLinkText: content.link,
      banner: [banner],
      customLinkPosition: getCtaPosition?.(analyticsId),
    };
    // Both reports are made before the navigation, which can take this component off the page. A
    // banner without a link still reports its press and then stays where it is.
    trackImmediate(Events.BANNER_CTA_CLICK, click, reportLog);
    addFeedbackToQueue(OutcomeValue.CLICKED, content.feedback);
    if (content.link) goto(content.link);
  };

  return (
    <div
      ref={watched}
      className={styles.bannerItem}
      data-analytics-id={analyticsId}
      {...createAccessibleClickProps(follow)}
    >
      <img className={styles.bannerCard} src={content.image || undefined} alt="promotional banner" />
    </div>
  );
}
