/*
 * Lists articles newest first as cards and hosts the one drawer that serves them all. A press on a
 * card goes to `handleArticleClick`, which shows the article in the phone app's modal or, when
 * that fails, sets the state the drawer reads. In the iOS or Android app each row also has a share
 * button, placed beside the card because a button may not contain another.
 */
import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { SvgVideoPlay } from '@/assets/invest/SvgVideoPlay';
import { Share } from '@/icons/Share';
import { isIOSOrAndroidApp } from '@/services/bridge/hostKind';
import type { Article } from '../api';
import { ArticleDetailDrawer } from './ArticleDetailDrawer';
import styles from './ArticleList.module.css';
import { ArticleTags } from './ArticleTags';
import { type ArticleTypes, getFormattedData, getViewerTitleKey, sortNewestFirst } from './articleRules';
import { useArticleClickHandler } from './useArticleClickHandler';
import { useSocialSharing } from './useSocialSharing';

interface ArticleListProps {
  /** With the names of their tags. */
  articles: readonly Article[];
  /**
   * Chooses the heading over an opened article; it does not filter the list.
   */
  type: ArticleTypes;
}

/**
 * `memo` skips a render only while `articles` is the same array, so callers have to keep it
 * stable, as the two lists do with `useMemo`.
 */
export const ArticleList = memo(function ArticleList({ articles, type }: ArticleListProps) {
  const { t } = useTranslation();
  const { handleArticleClick, articleDrawerVisible, clickedArticle, closeArticleDrawer } =
    useArticleClickHandler();
  const { handleSocialShare } = useSocialSharing();
  // Sorting works on a copy, so the caller's array keeps its order. With dates 5, none and 20 the
  // cards come as none, 20, 5.
  const sorted = useMemo(() => sortNewestFirst(articles), [articles]);
  return (
    <>
      <ul className={styles.list}>
        {sorted.map((article) => (
          <li key={article.article} className={styles.item}>
            <ArticleCard article={article} onClick={() => handleArticleClick(article, type)} />
            {isIOSOrAndroidApp() && (
              <button
                type="button"
                className={styles.share}
                aria-label={`Share ${article.title ?? ''}`}
                onClick={() => handleSocialShare(article)}
              >
                <Share width={16} height={16} strokeWidth={1} aria-hidden />
              </button>
            )}
          </li>
        ))}
      </ul>
      <ArticleDetailDrawer
        visible={articleDrawerVisible}
        article={clickedArticle}
        title={t(getViewerTitleKey(type))}
        onClose={closeArticleDrawer}
      />
    </>
  );
});

/**
 * The whole card is one button, so its parts are spans: block elements such as `div` are not valid
 * inside a button.
 */
function ArticleCard({ article, onClick }: { article: Article; onClick: () => void }) {
  // Missing tags become an empty row, and tags are turned into strings because an id without a
  // name reaches this point unchanged. An undated article leaves the date span empty.
  const { title, description, 'banner-image': image, type, tags, published } = article;
  return (
    <button type="button" className={styles.card} onClick={onClick}>
      {/* A screen reader would say the title twice. */}
      <span className={styles.picture} aria-hidden>
        {image && <img src={image} alt={title} loading="lazy" />}
        {type === 'video' && <SvgVideoPlay className={styles.play} />}
      </span>
      <span className={styles.texts}>
        <span className={styles.title}>{title}</span>
        <span className={styles.description}>{description}</span>
        <ArticleTags tags={tags?.map(String) ?? []} shownLines={2} />
        <span className={styles.date}>{getFormattedData(published)}</span>
      </span>
    </button>
  );
}
