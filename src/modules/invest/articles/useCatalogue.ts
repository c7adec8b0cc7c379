import { useEffectEvent, useLayoutEffect } from 'react';
import { useArticleStore } from '../stores/useArticleStore';
import { useArticle } from './useArticle';

/** For a page that shows articles: it asks for them when it opens, unless they are there or on their way. */
export function useCatalogue() {
  const { fetchArticle, ...catalogue } = useArticle();
  const load = (): void => {
    const { articleloaded, articleLoading } = useArticleStore.getState();
    if (catalogue.isArticlesEnabled && !articleloaded && !articleLoading)
      void fetchArticle({ placeholder: 'invest' });
  };
  const loadOnOpening = useEffectEvent(load);
  // Before the first paint, which would otherwise show an empty list.
  useLayoutEffect(() => loadOnOpening(), []);
  return { ...catalogue, retry: load };
}
