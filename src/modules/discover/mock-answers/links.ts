import { deploymentSettings } from '@/services/settings';

export const webPage = (path: string) => `${deploymentSettings.origins.publicWeb}/${path}`;

export const toSlug = (name: string) => name.toLowerCase().replace(/[^a-z\d]+/g, '-');

/** One page stands for all products of all markets, and names the product that its address does. */
export const productPage = (market: string, slug: string) => webPage(`products/${market}/${slug}`);

export const applicationPage = (market: string, slug: string) => webPage(`apply/${market}/${slug}`);

export const inExternalBrowser = (address: string) =>
  `duradaze://public/common/openlink?type=externalbrower&link=${encodeURIComponent(address)}`;

export const inWebView = (address: string) =>
  `duradaze://public/common/openlink?link=${encodeURIComponent(address)}`;

export const INVEST_TAB = 'duradaze://landing/invest';
