/*
 * Draws the wealth library and decides which of its articles are shown. The catalogue comes from
 * the article store, while the filter store holds the selection being edited in the filter
 * section. That selection reaches the list only when it is copied into local state on Apply or
 * Clear. Until then the list follows the need named in the address.
 */
import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSearchParams } from 'react-router';
import type { WealthNeedsFilter } from '../api';
import { WealthNeedsArticleList } from '../articles/WealthNeedsArticleList';
import { filterArticles, isSameId } from '../filters/selections';
import { WealthNeedsFilterSection } from '../filters/WealthNeedsFilterSection';
import { useArticleStore } from '../stores/useArticleStore';
import { buildEmptyFilterForWealthNeeds, useFilterStore } from '../stores/useFilterStore';
import { LibraryPage, LibrarySkeleton } from './LibraryPage';
import styles from './libraries.module.css';

const WealthNeedsSkeleton = () => <LibrarySkeleton headHeight={150} rows={4} />;

/** The wealth library. "filterType" in the address chooses a need; the selection ends with the page. */
export function WealthNeedsContentList() {
  const { t } = useTranslation();
  // It also serves as the key of FilteredArticles, so a new need in the address remounts that
  // component and drops the choice made under the old one.
  const filterType = useSearchParams()[0].get('filterType');
  return (
    <LibraryPage title={t('pages.wealthNeeds.title')} placeholder={<WealthNeedsSkeleton />}>
      <WealthNeedsIntroduction />
      <FilteredArticles key={filterType} filterType={filterType} />
    </LibraryPage>
  );
}

function FilteredArticles({ filterType }: { filterType: string | null }) {
  const catalogue = useArticleStore(({ wealthNeedsData }) => wealthNeedsData);
  const resetEdited = useFilterStore(({ resetWealthNeedsSelectedFilter }) => resetWealthNeedsSelectedFilter);
  const [chosen, setChosen] = useState<WealthNeedsFilter>();
  // The reset is returned as the effect's cleanup, so it runs on unmount and not on mount.
  useEffect(() => resetEdited, [resetEdited]);

  const applied = useMemo(() => {
    const need =
      filterType && catalogue?.filter?.['wealth-needs']?.find(({ id }) => isSameId(id, filterType));
    // An applied choice replaces the address entirely. Before that, "3" in the address selects the
    // need with id 3, and an unknown id leaves the needs empty.
    return chosen ?? { ...buildEmptyFilterForWealthNeeds(), 'wealth-needs': need ? [need] : [] };
  }, [chosen, catalogue, filterType]);
  const articles = useMemo(() => filterArticles(catalogue?.articles ?? [], applied), [catalogue, applied]);

  // Reads the store at the moment of the press, without subscribing to it.
  const applyEdited = () => setChosen(useFilterStore.getState().wealthNeedsSelectedFilter);
  // The reset must come first, since applyEdited copies what the store then holds. The copy is an
  // empty filter rather than undefined, so the need in the address does not come back.
  const clear = () => {
    resetEdited();
    applyEdited();
  };

  return (
    <>
      <WealthNeedsFilterSection selectedFilters={applied} onApply={applyEdited} />
      <WealthNeedsArticleList articles={articles} onClearFilter={clear} />
    </>
  );
}

function WealthNeedsIntroduction() {
  const welcome = useArticleStore(({ wealthNeedsData }) => wealthNeedsData?.['welcome-section']);
  if (!welcome) return null;
  return (
    <div className={styles.introduction}>
      {welcome.image && <img src={welcome.image} alt="heroScene" />}
      <p>{welcome.description}</p>
    </div>
  );
}
