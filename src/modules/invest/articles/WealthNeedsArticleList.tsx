/*
 * Gives the articles it receives their tag names from the stored catalogue and shows them as a
 * list, or the empty screen when there are none.
 */
import { useMemo } from 'react';
import type { Article } from '../api';
import { useArticleStore } from '../stores/useArticleStore';
import { ArticleList } from './ArticleList';
import { ArticleTypes, nameTags } from './articleRules';
import { EmptyScreen } from './EmptyScreen';

interface WealthNeedsArticleListProps {
  /** Already filtered. */
  articles: readonly Article[];
  onClearFilter: () => void;
}

export function WealthNeedsArticleList({ articles, onClearFilter }: WealthNeedsArticleListProps) {
  const tags = useArticleStore(({ wealthNeedsData }) => wealthNeedsData?.filter?.tags);
  // Keeps the same array until the articles or tags change, so the memoised `ArticleList` can skip
  // renders.
  const named = useMemo(() => nameTags(articles, tags), [articles, tags]);
  if (named.length === 0) return <EmptyScreen onClearFilter={onClearFilter} />;
  return <ArticleList articles={named} type={ArticleTypes.WEALTH_NEEDS} />;
}
