import type { Market } from '@/services/environment/environment';

/** The country names that the phone's own components know; the other markets have none. */
export const MarketFullName: Partial<Record<Market, string>> = {
  ae: 'United Arab Emirates',
  cn: 'China',
  hk: 'Hong Kong',
  in: 'India',
  pk: 'Pakistan',
  sg: 'Singapore',
  ng: 'Nigeria',
};
