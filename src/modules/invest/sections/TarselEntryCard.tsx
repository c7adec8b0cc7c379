/*
 * Puts a title above CardSlider and decides whether the section appears at all, from the article
 * switch, the request's status and the catalogue.
 */
import { useTranslation } from 'react-i18next';
import type { TarselCatalogue } from '../api';
import { useArticle } from '../articles/useArticle';
import type { SectionStatus } from '../stores/InvestSectionItem';
import { CardSlider } from './CardSlider';
import { SectionTitle } from './SectionTitle';
import { SkeletonWrapper } from './skeletons';

/** The section that leads to the bank's views. */
export function TarselEntryCard({
  isLoading,
  isError,
  tarsel,
}: SectionStatus & { tarsel?: TarselCatalogue }) {
  const { t } = useTranslation();
  const { isArticlesEnabled } = useArticle();
  if (!isArticlesEnabled || isError) return null;
  if (isLoading) return <SkeletonWrapper />;
  // `tarsel` serves this check alone, as CardSlider reads the catalogue through useArticle. A
  // house view by itself does not bring up the section.
  if (!tarsel?.['market-view']) return null;
  return (
    <section>
      <SectionTitle>{t('pages.landing.marketViews')}</SectionTitle>
      <CardSlider />
    </section>
  );
}
