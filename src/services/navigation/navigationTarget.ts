import type { ModuleName } from '../configuration/moduleName';
import { describeFailure } from '../logging/describeFailure';
import { APP_SCHEME, convertUniversalToDeepLink } from './universalLink';
import type { NavigationState } from './useRouteRegistryStore';

/** Prefix of every module route that needs a log-in; the word after it names the module. */
export const LANDING_PATH_PREFIX = '/landing';
/** Prefix of the module routes that need none. */
export const PUBLIC_PATH_PREFIX = '/public';

export interface NavigationTarget {
  pathname: string;
  module?: ModuleName;
  /** With or without a leading "?". */
  search?: string | URLSearchParams | Record<string, string> | [string, string][];
  state?: NavigationState;
}

const FULL_PATH = new RegExp(`^(${LANDING_PATH_PREFIX}|${PUBLIC_PATH_PREFIX})(?=[/?]|$)`);

function getCurrentModule(): string | undefined {
  return /^#\/landing\/([^/?]+)/.exec(window.location.hash)?.[1];
}

function completePath(pathname: string, module = getCurrentModule()): string {
  const path = pathname.startsWith(APP_SCHEME) ? `/${pathname.slice(APP_SCHEME.length)}` : pathname;
  if (FULL_PATH.test(path) || !module) return path;
  return `${LANDING_PATH_PREFIX}/${module}${path}`;
}

function toQuery(search: NavigationTarget['search'] = ''): string {
  return typeof search === 'string' ? search.replace(/^\?/, '') : new URLSearchParams(search).toString();
}

/** The full route, with its query, that a target means; nothing for a universal link without a counterpart. */
export function resolveTarget(target: string | NavigationTarget): string | undefined {
  if (typeof target !== 'string') {
    if (isOutsideAddress(target.pathname)) return target.pathname;
    return join(completePath(target.pathname, target.module), toQuery(target.search));
  }
  try {
    const link = convertUniversalToDeepLink(target);
    if (isOutsideAddress(link)) return link;
    const queryStart = link.indexOf('?');
    if (queryStart < 0) return completePath(link);
    return join(completePath(link.slice(0, queryStart)), link.slice(queryStart + 1));
  } catch (error) {
    console.error('Error in convertUniversalToDeepLink:', describeFailure(error));
    return undefined;
  }
}

const join = (path: string, query: string) => (query ? `${path}?${query}` : path);

/** Such an address ("https://…", "tel:…") is no route and must never be taken for one. */
export function isOutsideAddress(target: string): boolean {
  return /^\s*[a-z][a-z\d+.-]*:/i.test(target) && !target.startsWith(APP_SCHEME);
}
