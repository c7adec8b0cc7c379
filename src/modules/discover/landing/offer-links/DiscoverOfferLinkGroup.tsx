/*
 * Shows the bank's offer links in titled groups, asking for them at mount unless the store already
 * has them. The request hook supplies the loading and error flags, while the links themselves are
 * read from the store. A press on a card goes to the product drawer's handler.
 */
import { memo } from 'react';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { LandingErrorInfo } from '../../common/LandingErrorInfo';
import { LinkGroups } from '../../common/LinkGroups';
import { SafeImage } from '../../common/SafeImage';
import { useGetOfferLinks } from '../../data/postLoginLists';
import { useProductDetailDrawer } from '../../product-detail/useProductDetailDrawer';
import type { OfferLinkData } from '../../records/postLoginRecords';
import { useOfferLinkStore } from '../../stores/useOfferLinkStore';
import { DiscoverOfferLinkCard } from './DiscoverOfferLinkCard';
import { OfferLinkSkeleton } from './OfferLinkSkeleton';
import { offerLinkIconMap } from './offerLinkIconMap';

export const DiscoverOfferLinkGroup = memo(function DiscoverOfferLinkGroup() {
  const { offerLinkData, offerLinkDataLoaded } = useOfferLinkStore();
  const { isLoading, isError, getOfferLinks } = useGetOfferLinks();
  const { handleProductClick } = useProductDetailDrawer();
  useRequestAtMount(!offerLinkDataLoaded, getOfferLinks);

  // These returns stay below the hooks, as React needs the same hooks in the same order on every
  // render.
  if (isLoading) return <OfferLinkSkeleton />;
  if (isError) return <LandingErrorInfo />;

  // A firstIcon found in the map gives a drawn icon; otherwise the string is used as a picture's
  // address.
  const renderLink = ({ tileTitle, description, link, firstIcon }: OfferLinkData, index: number) => (
    <DiscoverOfferLinkCard
      label={tileTitle}
      actionLabel={description}
      icon={offerLinkIconMap.get(firstIcon) ?? <SafeImage src={firstIcon} />}
      link={link}
      analyticsIndex={index}
      onClick={handleProductClick}
    />
  );
  return (
    <LinkGroups
      groups={offerLinkData.map(({ title, offers }) => ({ title, links: offers }))}
      renderLink={renderLink}
    />
  );
});
