import { createIcon } from '@/icons/createIcon';

/** A pie chart with two slices set off. */
export const MarketViewsIcon = /*#__PURE__*/ createIcon({
  name: 'MarketViewsIcon',
  size: 47,
  kind: 'fixed',
  draw: () => (
    <>
      <path d="M22 25V6a19 19 0 1 0 13.4 32.4z" fill="#0F7AED" />
      <path d="M25 22V3a19 19 0 0 1 19 19z" fill="#38D200" />
      <path d="M26.5 25H44a19 19 0 0 1-5.5 12z" fill="#92E773" />
    </>
  ),
});
