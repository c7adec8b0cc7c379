import { decodeText } from '@/modules/shared/single-sign-on/buildLaunchRequest';
import { CommonVirtualRoutesPath } from '@/modules/shared/single-sign-on/useCommonVirtualRoutesStore';
import { toWebAddress } from '@/services/bridge/openableAddress';
import { deploymentSettings } from '@/services/settings';
import { isAppLink } from '../common/appLink';
import { DiscoverVirtualRoutesPath } from '../paths';
import type { ProductPage } from './productPage';

/** Routes that open whatever address their query names. */
const OPENING_ROUTES = [CommonVirtualRoutesPath.OPEN_LINK, DiscoverVirtualRoutesPath.PRODUCT_DETAIL];

function getOrigin(address: string): string | undefined {
  const webAddress = toWebAddress(address);
  return webAddress && new URL(webAddress).origin;
}

/** Routers decode a path and ignore its case; browsers also drop tabs and line breaks from it. */
function staysInTheApp(link: string): boolean {
  const [path = ''] = link.split('?');
  const route = path
    .replace(/%[\da-f]{2}/gi, decodeText)
    .replace(/\s/g, '')
    .toLowerCase();
  return !OPENING_ROUTES.some((opening) => route.includes(opening));
}

/**
 * For a page that the application's address names, which anybody can write: whether both the page and what its button
 * opens are the bank's.
 */
export function isBanksOwnPage({ pdpUrl = '', ssoUrl = '' }: ProductPage, iframeUrl: string): boolean {
  const origins = [window.location.origin, getOrigin(iframeUrl), ...deploymentSettings.productPageOrigins];
  const isOwn = (address: string) => {
    const origin = getOrigin(address);
    return origin !== undefined && origins.includes(origin);
  };
  return isOwn(pdpUrl) && (isAppLink(ssoUrl) ? staysInTheApp(ssoUrl) : isOwn(ssoUrl));
}
