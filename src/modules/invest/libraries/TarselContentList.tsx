/*
 * Puts the filters and the articles of the market views in the shared library frame. Neither child
 * is given props, so this component neither holds the selection nor passes it on.
 */
import { useTranslation } from 'react-i18next';
import { TarselArticleList } from '../articles/TarselArticleList';
import { TarselFilterSection } from '../filters/TarselFilterSection';
import { LibraryPage, LibrarySkeleton } from './LibraryPage';

/**
 * One tall block and six rows stand in until the catalogue arrives.
 */
const TarselSkeleton = () => <LibrarySkeleton headHeight={50} rows={6} />;

/** The bank's market views. The selection outlives the page. */
export function TarselContentList() {
  const { t } = useTranslation();
  return (
    <LibraryPage title={t('pages.tarsel.title')} placeholder={<TarselSkeleton />}>
      <TarselFilterSection />
      <TarselArticleList />
    </LibraryPage>
  );
}
