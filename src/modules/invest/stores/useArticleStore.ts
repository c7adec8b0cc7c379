import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { TarselCatalogue, WealthNeedsCatalogue } from '../api';

interface ArticleState {
  wealthNeedsData: WealthNeedsCatalogue | undefined;
  setWealthNeedsData: (data: WealthNeedsCatalogue) => void;
  tarselData: TarselCatalogue | undefined;
  setTarselData: (data: TarselCatalogue) => void;
  /** A request has succeeded since the log-in. */
  articleloaded: boolean;
  setArticleLoaded: (isLoaded: boolean) => void;
  articleLoading: boolean;
  setArticleLoading: (isLoading: boolean) => void;
  /** The last request has failed. */
  articleFailed: boolean;
  setArticleFailed: (hasFailed: boolean) => void;
  resetArticleStore: () => void;
}

const EMPTY = {
  wealthNeedsData: undefined,
  tarselData: undefined,
  articleloaded: false,
  articleLoading: false,
  articleFailed: false,
};

export const articleRequest = createLatestRequest();

/** The two catalogues, which one call delivers. */
export const useArticleStore = create<ArticleState>()((set) => ({
  ...EMPTY,
  setWealthNeedsData: (wealthNeedsData) => set({ wealthNeedsData }),
  setTarselData: (tarselData) => set({ tarselData }),
  setArticleLoaded: (articleloaded) => set({ articleloaded }),
  setArticleLoading: (articleLoading) => set({ articleLoading }),
  setArticleFailed: (articleFailed) => set({ articleFailed }),
  resetArticleStore: () => {
    articleRequest.reset();
    set(EMPTY);
  },
}));
