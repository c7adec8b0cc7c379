/*
 * Builds research documents from an opened notice, and takes an item's text apart again. Both
 * builders use toItem, which joins headline and points with line breaks; splitContent cuts at the
 * same breaks, so the two must change together.
 */
import type { NotificationSummary, OpenNotificationResponse } from './notificationRecords';

export interface MarketInsightsItem {
  id: string;
  category: string;
  /** A headline, and a bullet point on each further line. */
  content: string;
  viewFullDetailsUrl?: string;
  hideFromList?: boolean;
}

export interface MarketInsightsDocument {
  /** That of its notice. */
  id: string;
  title: string;
  date: string;
  items: MarketInsightsItem[];
}

/**
 * Both a category to match exactly and a part of a title on the page.
 */
const HOUSE_PUBLICATION = 'Mirrowen';

/**
 * The place keeps ids apart when categories repeat: "Asia  Rates" at place 1 gives "asia-rates-1".
 */
function toItem(summary: NotificationSummary, place: number): MarketInsightsItem {
  const detail = summary.notificationSummaryDetailsListVOS?.[0];
  // When this is empty it is left out of the content, and the first point moves up to the first
  // line.
  const headline = detail?.notificationDesc ?? '';
  const points = (detail?.summaryList ?? []).filter((point) => point !== headline);
  const category = summary.categorySubType ?? '';
  return {
    id: `${category.toLowerCase().replace(/\s+/g, '-')}-${place}`,
    category,
    content: [headline, ...points].filter(Boolean).join('\n'),
    viewFullDetailsUrl: detail?.pdfUrl,
  };
}

export function buildMarketInsightsDocument(answer: OpenNotificationResponse): MarketInsightsDocument {
  const summaries = answer.notificationSummaryListVOList ?? [];
  // When no summary has the wanted category, the first one stands in; with no summaries the
  // document has empty texts and no items.
  const summary =
    summaries.find(({ categorySubType }) => categorySubType === HOUSE_PUBLICATION) ?? summaries[0];
  return {
    id: String(answer.notificationId),
    title: summary?.notificationSubject ?? '',
    date: summary?.notificationDate ?? '',
    items: summary ? [toItem(summary, 0)] : [],
  };
}

export function buildTradeIdeasDocument(answer: OpenNotificationResponse): MarketInsightsDocument {
  const summaries = answer.notificationSummaryListVOList ?? [];
  // The map call passes each summary's index to toItem as its place.
  return {
    id: String(answer.notificationId),
    title: `Market Commentary: ${HOUSE_PUBLICATION}`,
    date: summaries[0]?.notificationDate ?? '',
    items: summaries.map(toItem),
  };
}

/** Points that bring their own mark lose it, since the page draws one. */
export function splitContent(content: string): { headline: string; points: string[] } {
  // "Rates\n• Up\n\nDown" gives the headline "Rates" and the points "Up" and "Down". Empty content
  // gives an empty headline and no points.
  const [headline = '', ...lines] = content.split('\n');
  return { headline, points: lines.map((line) => line.replace(/^•/, '').trim()).filter(Boolean) };
}
