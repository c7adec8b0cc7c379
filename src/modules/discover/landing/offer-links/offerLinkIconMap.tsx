/*
 * Draws two icons and maps three names to finished elements. The offer link group looks up a
 * link's firstIcon here, and a name without an entry yields undefined, which makes it fall back to
 * a picture.
 */
import type { ReactNode } from 'react';
import { createIcon } from '@/icons/createIcon';
import { HeroBranch2 } from '@/icons/HeroBranch2';

const SvgDiscoverOfferLinkIdCard = createIcon({
  name: 'SvgDiscoverOfferLinkIdCard',
  size: 30,
  kind: 'fixed',
  // Shapes paint in order, so the blue card must come before the white figure and the green lines
  // on it.
  draw: () => (
    <>
      <rect x="2" y="6" width="26" height="18" rx="3.5" fill="#0F7AED" />
      <circle cx="10.5" cy="12.8" r="2.5" fill="#fff" />
      <path d="M6.2 20a4.3 3.8 0 0 1 8.6 0z" fill="#fff" />
      <path d="M18.5 12.5h6m-6 5h4" stroke="#92E773" strokeWidth="2" strokeLinecap="round" />
    </>
  ),
});

const SvgDiscoverOfferLinkInternationalTravel = createIcon({
  name: 'SvgDiscoverOfferLinkInternationalTravel',
  size: 30,
  kind: 'fixed',
  // The globe spans x from 3 to 25, which is why its equator starts at 3 and runs 22 units.
  draw: () => (
    <>
      <circle cx="14" cy="16" r="11" fill="#0F7AED" />
      <path d="M3 16h22M14 5c-6 6-6 16 0 22 6-6 6-16 0-22" stroke="#fff" strokeWidth="1.3" />
      <path d="m16 7.5 13-5.5-4.5 13-2.8-5.2z" fill="#38D200" stroke="#fff" strokeLinejoin="round" />
    </>
  ),
});

/** The icons that an offer link may name in place of a picture's address. */
export const offerLinkIconMap = new Map<string, ReactNode>([
  ['Discover_StaticLink_IDCard', <SvgDiscoverOfferLinkIdCard key="card" aria-hidden />],
  [
    'Discover_StaticLink_InternationalTravel',
    <SvgDiscoverOfferLinkInternationalTravel key="travel" aria-hidden />,
  ],
  ['Discover_StaticLink_Branch', <HeroBranch2 key="branch" aria-hidden />],
]);
