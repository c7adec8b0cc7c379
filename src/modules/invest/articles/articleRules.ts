import dayjs from 'dayjs';
import { type WebviewModalButton, WebviewModalButtonStyle } from '@/services/bridge/records';
import type { Article, ArticleFilterOption, ArticlePage } from '../api';

/** Which library an article comes from. */
export const ArticleTypes = { TARSEL: 'TARSEL', WEALTH_NEEDS: 'WEALTH_NEEDS' } as const;
export type ArticleTypes = (typeof ArticleTypes)[keyof typeof ArticleTypes];

export const getViewerTitleKey = (type: ArticleTypes) =>
  type === ArticleTypes.WEALTH_NEEDS ? 'pages.wealthNeeds.wealthInsights' : 'pages.tarsel.marketViews';

/** The day of publication where the device is, with English months in every language. */
export function getFormattedData(published: Article['published']): string {
  const day = dayjs.unix(Number(published));
  return Number(published) && day.isValid() ? day.locale('en').format('D MMM YYYY') : '';
}

/** Undated articles come first; of two with the same date, the later in the list. */
export function sortNewestFirst(articles: readonly Article[]): Article[] {
  const readTime = ({ published }: Article) => {
    const seconds = Number.parseFloat(String(published));
    return Number.isNaN(seconds) ? Number.MAX_SAFE_INTEGER : seconds;
  };
  return [...articles].sort((a, b) => readTime(a) - readTime(b)).reverse();
}

/** Puts names in place of the tags' ids; an id without a name stays. */
export function nameTags(
  articles: readonly Article[],
  options: readonly ArticleFilterOption[] | undefined,
): Article[] {
  const names = new Map(options?.map(({ id, name }) => [id, name]));
  return articles.map((article) => ({ ...article, tags: article.tags?.map((id) => names.get(id) ?? id) }));
}

/** The phone app's modal answers with the address of the button that was pressed. */
export function buildWebviewModalButtons(article: ArticlePage | undefined): WebviewModalButton[] {
  return [WebviewModalButtonStyle.SECONDARY, WebviewModalButtonStyle.PRIMARY].flatMap((style) => {
    const result = article?.cta?.[`${style}-cta-url`];
    return result ? [{ style, label: article?.cta?.[`${style}-cta-label`] ?? '', result }] : [];
  });
}
