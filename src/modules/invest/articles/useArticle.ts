/*
 * Reads both catalogues and their loading flags from the article store and offers the call that
 * fills it. All users of the hook share that store, so one fetch serves them together. A failed
 * call ends as the `articleFailed` flag, not as a rejection.
 */
import { BASE_PATH } from '@/modules/shared/api';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { API_PATHS, type ArticleCatalogue } from '../api';
import { articleRequest, useArticleStore } from '../stores/useArticleStore';

interface ArticleRequest {
  placeholder: string;
}

/** The two catalogues, and the call that fetches them. */
export function useArticle() {
  const { getPath } = useApiPath();
  const { isConfigEnabled } = useConfig();
  const store = useArticleStore();
  const { mutateAsync } = useRestPost<ArticleCatalogue | null, ArticleRequest>(
    { endpoint: getPath(BASE_PATH.WEALTH, API_PATHS.qjd) },
    // The pages say so in place of their list: no dialog.
    { onError: () => {} },
  );

  const fetchArticle = async (body: ArticleRequest): Promise<void> => {
    // Taken before the call and asked after it: an answer that is no longer wanted writes nothing,
    // not even the loading flag.
    const isWanted = articleRequest.begin();
    store.setArticleLoading(true);
    store.setArticleFailed(false);
    const answer = await mutateAsync(body).catch(() => undefined);
    if (!isWanted()) return;
    // After a failure, or an answer without data, neither catalogue is written and earlier ones
    // stay.
    const { wealthNeeds, tarsel } = answer?.data.data ?? {};
    if (wealthNeeds) store.setWealthNeedsData(wealthNeeds);
    if (tarsel) store.setTarselData(tarsel);
    // An answer counts as loaded even when it holds no catalogue, which keeps `useCatalogue` from
    // asking again.
    if (answer) store.setArticleLoaded(true);
    else store.setArticleFailed(true);
    store.setArticleLoading(false);
  };

  return {
    isError: store.articleFailed,
    fetchArticle,
    wealthNeedsData: store.wealthNeedsData,
    tarselData: store.tarselData,
    articleLoaded: store.articleloaded,
    isArticlesEnabled: isConfigEnabled(ModuleName.INVEST, 'isArticlesEnabled'),
    articleLoading: store.articleLoading,
  };
}
