import type { DiscoverProduct } from '../records/postLoginRecords';
import type { PreLoginProduct, Promotion } from '../records/preLoginRecords';

/** A product's page on the bank's web site, and its one button. */
export interface ProductPage {
  pdpUrl?: string | undefined;
  /** Where the button leads: a web address or an app link. */
  ssoUrl?: string | undefined;
  ctaLabel?: string | undefined;
  pdpTitle?: string | undefined;
}

export interface ProductDetailParams extends ProductPage {
  productCode?: string | undefined;
}

/** Only a sheet with a title has a title row, and with it a way to close. */
export const BLANK_TITLE = ' ';

export const toProductPage = (product: DiscoverProduct): ProductPage => ({
  pdpUrl: product['product-url'],
  ssoUrl: product.cta?.url,
  ctaLabel: product.cta?.title,
});

export const toPreLoginProductPage = ({
  cardLevelCta,
  pageLevelCta,
}: PreLoginProduct | Promotion): ProductPage => ({
  pdpUrl: cardLevelCta?.link,
  ssoUrl: pageLevelCta?.link,
  ctaLabel: pageLevelCta?.title,
});
