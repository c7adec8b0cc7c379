/*
 * Shows the stored market views that pass the applied selection, or the empty screen when none do.
 * The articles are filtered as stored, and only then get tag names in place of ids. A catalogue
 * that is not there yet counts as an empty list.
 */
import { useMemo } from 'react';
import { buildTarselDefaultFilter, filterTarselArticles } from '../filters/selections';
import { useArticleStore } from '../stores/useArticleStore';
import { useFilterStore } from '../stores/useFilterStore';
import { ArticleList } from './ArticleList';
import { ArticleTypes, nameTags } from './articleRules';
import { EmptyScreen } from './EmptyScreen';

/** The market views under the applied selection. */
export function TarselArticleList() {
  const catalogue = useArticleStore(({ tarselData }) => tarselData?.['market-view']);
  const selection = useFilterStore(({ tarselSelectedFilter }) => tarselSelectedFilter);
  const articles = useMemo(
    () => nameTags(filterTarselArticles(catalogue?.articles ?? [], selection), catalogue?.filter?.tags),
    [catalogue, selection],
  );
  if (articles.length > 0) return <ArticleList articles={articles} type={ArticleTypes.TARSEL} />;

  // Stores the default selection built from the catalogue's own filter, which renders this list
  // anew. Without a catalogue the press does nothing.
  const clear = () => {
    if (catalogue)
      useFilterStore.getState().setTarselSelectedFilter(buildTarselDefaultFilter(catalogue.filter));
  };
  return <EmptyScreen onClearFilter={clear} />;
}
