import { matchRoutes } from 'react-router';
import { toLoggablePath } from '../logging/describeFailure';
import { deploymentSettings } from '../settings';
import { useRouteRegistryStore } from './useRouteRegistryStore';
import { useSystemPreferenceStore } from './useSystemPreferenceStore';

/** The scheme of the app's own links: a target that begins with it is an in-app path. */
export const APP_SCHEME = 'duradaze://';

const CATCH_ALL_PATHS: readonly unknown[] = ['/*', '*'];

/** Whether an address is an ordinary web address of the bank that the phone app also handles. */
export function isUniversalLink(address: string): boolean {
  const [location = ''] = address.toLowerCase().split('?');
  const [protocol, , host, first, second] = location.split('/');
  if (protocol !== 'http:' && protocol !== 'https:') return false;
  const { retailWeb, mobileWeb } = deploymentSettings.universalLinkHosts;
  return (
    (host === retailWeb && first === 'duradaze') ||
    (host === mobileWeb && Boolean(first) && second === 'zvmob')
  );
}

/** Turns a universal link into the app's own; every other address comes back unchanged. */
export function convertUniversalToDeepLink(address: string): string {
  if (!isUniversalLink(address)) return address;
  console.log('Convert Universal Link:', toLoggablePath(address));

  const link = findShortLink(address) ?? findRouteLink(address);
  if (link !== undefined) return link;
  if (address.includes('?ngroute=')) return address;

  console.error(`No deep link found with url: ${toLoggablePath(address)}`);
  throw new Error('CONVERT_DEEPLINK_FAILED');
}

function findShortLink(address: string): string | undefined {
  const { search, searchParams } = new URL(address);
  const { shortLinks } = useSystemPreferenceStore.getState().systemPreference;
  const findLink = (key: string | undefined) => shortLinks?.find((shortLink) => shortLink.key === key)?.value;

  for (const value of [...searchParams.values()].reverse()) {
    const link = findLink(value);
    if (link !== undefined) return link;
  }

  const [firstName] = searchParams.keys();
  const link = findLink(firstName);
  const separator = search.indexOf('&');
  if (link === undefined || separator < 0) return link;
  return `${link}${link.includes('?') ? '&' : '?'}${search.slice(separator + 1)}`;
}

function findRouteLink(address: string): string | undefined {
  const marker = '?route=';
  const start = address.indexOf(marker);
  if (start < 0) return undefined;

  const [route = ''] = (new URL(address).searchParams.get('route') ?? '').split('?');
  const match = matchRoutes(useRouteRegistryStore.getState().routeObjects, `/${route}`)?.at(-1);
  if (!match || CATCH_ALL_PATHS.includes(match.route.path)) return undefined;
  return APP_SCHEME + address.slice(start + marker.length);
}
