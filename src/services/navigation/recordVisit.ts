import { createPath, type Location, type NavigationType } from 'react-router';
import { isLocalPage } from './isLocalPage';
import { notePlace } from './useCaughtBack';
import { useRouteRegistryStore } from './useRouteRegistryStore';

const visitListeners = new Set<() => void>();

/** Calls `listener` whenever the page shown has changed, for what must outlive the screen that began it. */
export function onVisit(listener: () => void): () => void {
  visitListeners.add(listener);
  return () => {
    visitListeners.delete(listener);
  };
}

/**
 * Keeps the route stack in step with the router; the shell calls it on every change of location. A replacing
 * navigation replaces the entry, so that Back never returns to a page that redirected or was refused.
 */
export function recordVisit(
  { pathname, search, state }: Location,
  navigationType: `${NavigationType}`,
): void {
  notePlace();
  for (const listener of visitListeners) listener();
  if (!isLocalPage()) return;
  const { pushRoute, replaceRoute } = useRouteRegistryStore.getState();
  const record = navigationType === 'REPLACE' ? replaceRoute : pushRoute;
  record(createPath({ pathname, search }), state);
}
