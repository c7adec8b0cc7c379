/*
 * Opens an article in the phone app's modal and acts on how the client leaves it. A click goes
 * through `openArticle` and `run` to `show`, which waits for the modal's answer. If the modal call
 * fails, the article and a visibility flag are set for the drawer that the caller renders.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { toWebAddress } from '@/services/bridge/openableAddress';
import { useWebviewModalSdk } from '@/services/bridge/useWebviewModalSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useLatestRequest } from '@/services/session/latestRequest';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import type { ArticlePage } from '../api';
import { type ArticleTypes, buildWebviewModalButtons, getViewerTitleKey } from './articleRules';
import { useSocialSharing } from './useSocialSharing';

/** Shows an article in the phone app's modal; where there is none, the caller's `ArticleDetailDrawer` does. */
export function useArticleClickHandler() {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const modal = useWebviewModalSdk();
  const { handleSocialShare } = useSocialSharing();
  const viewing = useLatestRequest();
  const { run } = useOneAtATime();
  const [articleDrawerVisible, setArticleDrawerVisible] = useState(false);
  const [clickedArticle, setClickedArticle] = useState<ArticlePage>();

  const show = async (article: ArticlePage, title: string): Promise<void> => {
    // Without an address that can be opened, neither the modal nor the drawer appears.
    const url = toWebAddress(article['article-url']);
    if (!url) return;
    const isWanted = viewing.begin();
    try {
      const choice = await modal.show({
        url,
        title,
        share: true,
        buttons: buildWebviewModalButtons(article),
      });
      // The answer may come long after the click, and one no longer wanted neither shares nor
      // navigates. Apart from the two fixed words it is a button's address: pressing a button
      // built with '/b' leads to `goto('/b')`.
      if (!isWanted()) return;
      if (choice === 'CLOSED') console.log('Webview modal closed');
      else if (choice === 'SHARE') void handleSocialShare(article);
      else if (choice) goto(choice);
    } catch (error) {
      console.log(`Failed to invoke native modal ${describeFailure(error).message}`);
      setClickedArticle(article);
      // A failure that comes too late leaves the drawer shut.
      setArticleDrawerVisible(isWanted());
    }
  };

  const openArticle = (article: ArticlePage, title: string) => run(() => show(article, title));

  return {
    openArticle,
    handleArticleClick: (article: ArticlePage, type: ArticleTypes) =>
      openArticle(article, t(getViewerTitleKey(type))),
    articleDrawerVisible,
    setArticleDrawerVisible,
    clickedArticle,
    // `clickedArticle` stays set, so the drawer keeps its content while it closes.
    closeArticleDrawer: () => setArticleDrawerVisible(false),
  };
}
