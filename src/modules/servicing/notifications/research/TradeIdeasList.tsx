import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { LoadingOverlay } from '../../common/LoadingOverlay';
import type { MarketInsightsItem } from '../../records/researchDocuments';
import { NotificationRoutes } from '../NotificationRoutes';
import { NoticeFrame } from '../notice/NoticeFrame';
import { useLeaveWhenEmpty } from '../notice/useLeaveWhenEmpty';
import { useNotificationLink } from '../text/useNotificationLink';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { ResearchContent } from './ResearchContent';
import { useAskedNotificationId } from './researchPages';
import styles from './TradeIdeasList.module.css';
import { useTradeIdeas } from './useResearchDocument';

/** The ideas of one notice. A single one is shown on its own page at once. */
export function TradeIdeasList() {
  const { openPage, leaveForList } = useNotificationNavigation();
  const { document, isLoading } = useTradeIdeas(useAskedNotificationId());
  const ideas = document?.items.filter(({ hideFromList }) => !hideFromList) ?? [];
  const itemId = ideas.length === 1 ? ideas[0]?.id : undefined;
  const notificationId = document?.id;

  useLeaveWhenEmpty(!isLoading && ideas.length === 0, leaveForList);
  useEffect(() => {
    if (!itemId || !notificationId) return;
    const state = { transitionDirection: TransitionDirection.None };
    openPage(NotificationRoutes.TRADE_IDEAS_SINGLE, { itemId, notificationId }, { replace: true, state });
  }, [itemId, notificationId, openPage]);

  if (!document || ideas.length < 2) return <NoticeFrame>{isLoading && <LoadingOverlay />}</NoticeFrame>;
  return (
    <NoticeFrame title={document.title} date={document.date} hasClientFooter>
      <ul>
        {ideas.map((idea) => (
          <Idea key={idea.id} {...idea} />
        ))}
      </ul>
    </NoticeFrame>
  );
}

function Idea({ category, content, viewFullDetailsUrl: address }: MarketInsightsItem) {
  const { t } = useTranslation();
  const openLink = useNotificationLink();
  const [isOpen, setOpen] = useState(false);
  return (
    <li className={styles.idea}>
      <button type="button" className={styles.row} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {category}
        <CaretDown
          width={18}
          height={18}
          className={joinClasses(styles.chevron, isOpen && styles.open)}
          aria-hidden
        />
      </button>
      {isOpen && (
        <div className={styles.expandedContent}>
          <ResearchContent content={content} />
          {address && (
            <button type="button" className={styles.link} onClick={() => openLink(address)}>
              {t('pages.notification.tradeIdeas.viewFullDetails')}
            </button>
          )}
        </div>
      )}
    </li>
  );
}
