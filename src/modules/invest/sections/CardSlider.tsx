/*
 * Draws up to two cards from the catalogue that useArticle supplies: one opens the list of market
 * views, the other opens the house view as an article. The market card puts a filter into the
 * shared store and then navigates. The house card hands its article to useArticleClickHandler,
 * whose visibility flag drives the drawer that is rendered beside the cards.
 */
import { useTranslation } from 'react-i18next';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import type { EntryCardData } from '../api';
import { ArticleDetailDrawer } from '../articles/ArticleDetailDrawer';
import { useArticle } from '../articles/useArticle';
import { useArticleClickHandler } from '../articles/useArticleClickHandler';
import { buildTarselDefaultFilter } from '../filters/selections';
import { INVEST_ROUTES } from '../routes';
import { useFilterStore } from '../stores/useFilterStore';
import styles from './CardSlider.module.css';

/** The cards of the market views and of the house view. */
export function CardSlider() {
  const { t } = useTranslation();
  const follow = useFollowLink();
  const { isArticlesEnabled, tarselData } = useArticle();
  const { openArticle, articleDrawerVisible, closeArticleDrawer } = useArticleClickHandler();
  // Stays below the hooks, since React needs them to run in the same order on each render.
  if (!isArticlesEnabled || !tarselData) return null;

  const { 'market-view': marketView, 'house-view': houseView } = tarselData;
  const title = t('pages.tarsel.houseViews');
  const openMarketViews = () => {
    // The filter is stored before the navigation, so the list that opens next already finds it.
    useFilterStore.getState().setTarselSelectedFilter(buildTarselDefaultFilter(marketView?.filter));
    follow(INVEST_ROUTES.tarsel);
  };

  return (
    <div className={styles.slider}>
      {marketView && <ViewCard view={marketView} number={1} onClick={openMarketViews} />}
      {houseView?.image && houseView.url && (
        <ViewCard
          view={houseView}
          number={2}
          onClick={() => openArticle({ title, 'article-url': houseView.url }, title)}
        />
      )}
      <ArticleDetailDrawer
        visible={articleDrawerVisible}
        title={title}
        articleUrl={houseView?.url}
        hideBottomButton
        onClose={closeArticleDrawer}
      />
    </div>
  );
}

/**
 * `number` serves analytics alone: the house card keeps 2 even when there is no market card. The
 * picture has an empty alt because the name and the description already label the button.
 */
function ViewCard({ view, number, onClick }: { view: EntryCardData; number: number; onClick: () => void }) {
  const { t } = useTranslation();
  return (
    <button
      type="button"
      className={styles.card}
      data-analytics-id={`tarsel_${number}`}
      data-analytics-check="yes"
      data-analytics-text={`${t('pages.tarsel.title')} ${number}`}
      onClick={onClick}
    >
      <span className={styles.picture}>
        {view.image && <img src={view.image} alt="" />}
        <span className={styles.badge}>{view.name}</span>
      </span>
      <span className={styles.description}>{view.description}</span>
    </button>
  );
}
