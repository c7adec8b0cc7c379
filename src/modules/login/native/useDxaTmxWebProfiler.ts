import { useTmxWebProfiler } from '@/services/profiling/useTmxWebProfiler';

/** By the route that a profile is taken on. */
const DXA_TMX_PAGE_IDS: readonly (readonly [pageId: number, route: RegExp])[] = [
  [852510, /^\/(pre-login|login|login\/rm|ssoLogin)$/],
  [852511, /^\/(signup|forget-username)$/],
  [852512, /^\/forget-password$/],
];

function findPageId(): number | undefined {
  const [route = ''] = window.location.hash.replace(/^#/, '').split('?');
  return DXA_TMX_PAGE_IDS.find(([, pattern]) => pattern.test(route))?.[0];
}

/** Profiles the browser with the page ids that the private bank has registered. */
export function useDxaTmxWebProfiler() {
  const { config, profile } = useTmxWebProfiler();
  return { config, profile: (pageId = findPageId()) => profile(pageId) };
}
