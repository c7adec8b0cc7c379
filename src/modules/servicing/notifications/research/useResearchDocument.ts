import { useLayoutEffect, useMemo, useState } from 'react';
import { SERVICING_API_PATHS } from '../../api';
import type { OpenNotificationResponse } from '../../records/notificationRecords';
import {
  buildMarketInsightsDocument,
  buildTradeIdeasDocument,
  type MarketInsightsDocument,
} from '../../records/researchDocuments';
import { useNotificationDetailStore } from '../../stores/useNotificationDetailStore';
import { useNoticeLoad } from '../notice/useNoticeLoad';

export interface ResearchLoad {
  /** That of the notice which was asked for, or none. */
  document: MarketInsightsDocument | null;
  isLoading: boolean;
  /** Absent where there is nothing to ask for. */
  retry?: () => void;
}

interface ResearchOptions {
  /** Asks the back end even when the document is at hand. */
  isFresh?: boolean;
}

function useResearchDocument(
  build: (answer: OpenNotificationResponse) => MarketInsightsDocument,
  notificationId: number | null,
  { isFresh = false }: ResearchOptions = {},
): ResearchLoad {
  const { document: stored, setDocument } = useNotificationDetailStore();
  const atHand = stored?.id === String(notificationId) ? stored : null;
  const [request] = useState(notificationId !== null && (isFresh || !atHand) ? { notificationId } : null);
  const { isLoading, answer, reload } = useNoticeLoad<OpenNotificationResponse>(
    SERVICING_API_PATHS.OPEN_NOTIFICATION,
    request,
  );

  const fetched = useMemo(() => answer && build(answer), [answer, build]);
  useLayoutEffect(() => {
    if (fetched) setDocument(fetched);
  }, [fetched, setDocument]);

  const document = fetched ?? atHand;
  return { document, isLoading: isLoading && !document, retry: request ? reload : undefined };
}

export const useMarketInsights = (notificationId: number | null, options?: ResearchOptions) =>
  useResearchDocument(buildMarketInsightsDocument, notificationId, options);

export const useTradeIdeas = (notificationId: number | null, options?: ResearchOptions) =>
  useResearchDocument(buildTradeIdeasDocument, notificationId, options);
