import { decodeText } from '@/modules/shared/single-sign-on/buildLaunchRequest';
import type { ProductDetailParams } from './productPage';

const NAMES = ['pdpUrl', 'ssoUrl', 'ctaLabel', 'productCode', 'pdpTitle'] as const;

/** The product page that a link, or else the page's own address, names in its query. */
export function parseProductDetailParams(link = window.location.hash): ProductDetailParams {
  const query = new URLSearchParams(/\?(.*)/s.exec(link)?.[1]);
  const params: ProductDetailParams = {};
  for (const name of NAMES) {
    const value = query.get(name);
    // Some links encode their values twice. One encoded once may hold a plain "%" by now, and stays as it is.
    if (value) params[name] = decodeText(value);
  }
  return params;
}
