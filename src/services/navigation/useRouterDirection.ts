/*
 * Turns a navigation target into one of several outcomes: a router navigation, a virtual route's
 * callback, or a request handed to `requestNavigation`. `goto` resolves and sorts the target;
 * `back`, `forward` and `reload` let the router walk the browser history or, on a local page, take
 * the entry from the route registry and navigate to its path. A page that `goto` navigates to gets
 * the address of the page being left as `from` in its state.
 */
import { isValidElement, useMemo } from 'react';
import { matchRoutes, type NavigateFunction } from 'react-router';
import { safeSessionStorage } from '../browserStorage';
import { toLoggablePath } from '../logging/describeFailure';
import { usePendingRouteStore } from '../session/usePendingRouteStore';
import { isAccessGranted } from './isAccessGranted';
import { isLocalPage } from './isLocalPage';
import { requestNavigation } from './navigationRequest';
import { isOutsideAddress, type NavigationTarget, resolveTarget } from './navigationTarget';
import { TransitionDirection } from './TransitionDirection';
import { passNextStep } from './useCaughtBack';
import { checkMaintenance } from './useModuleMaintenance';
import { type NavigationState, useRouteRegistryStore } from './useRouteRegistryStore';
import { VirtualRoute, type VirtualRouteProps } from './VirtualRoute';

/** Session storage: the page that `back` left last; the route transitions read it. */
export const LAST_PATH_KEY = 'lastPath';

export interface NavigationOptions {
  state?: NavigationState;
  replace?: boolean;
}

export interface RouterDirection {
  /** Takes a path, short or full, a deep link, a universal link or a record. */
  goto: (target: string | NavigationTarget, options?: NavigationOptions) => void;
  back: (steps?: number) => void;
  forward: () => void;
  reload: () => void;
  getCurrentPath: () => string;
  /** The page's own query, not the one inside the hash. */
  getQueryParamsAsObject: () => Record<string, string>;
}

/** The way in which screens navigate; `navigate` comes from the router's `useNavigate`. */
export function useRouterDirection(navigate: NavigateFunction): RouterDirection {
  // The record keeps its identity while `navigate` stays the same, so it can stand in dependency
  // lists.
  return useMemo(() => createRouterDirection(navigate), [navigate]);
}

function getPageBeingLeft(): string {
  // Hash first, then the page's query: `#/accounts` with `?lang=en` gives `/accounts?lang=en`.
  return window.location.hash.replace(/^#/, '') + window.location.search;
}

function createRouterDirection(navigate: NavigateFunction): RouterDirection {
  // Holds the getter, not a snapshot: each `registry()` reads the state of that moment.
  const registry = useRouteRegistryStore.getState;

  const goto: RouterDirection['goto'] = (target, options = {}) => {
    const path = resolveTarget(target);
    if (!path) return;
    if (isOutsideAddress(path)) {
      requestNavigation(target);
      return;
    }

    usePendingRouteStore.getState().setCurrentRoutingPath(path);
    console.log('goto:', toLoggablePath(path));
    if (checkMaintenance(path)) return;

    // The last match is the innermost route of the branch, the one whose element and access fields
    // count here.
    const match = matchRoutes(registry().routeObjects, path)?.at(-1);
    if (!match) {
      requestNavigation(target);
      return;
    }

    const { element, fallbackPath, requiredAuthLevel } = match.route;
    // Compared by element type, so a `VirtualRoute` wrapped in another component would be
    // navigated to as a page.
    if (isValidElement<VirtualRouteProps>(element) && element.type === VirtualRoute) {
      if (requiredAuthLevel && fallbackPath && !isAccessGranted(requiredAuthLevel)) {
        usePendingRouteStore.getState().setPendingAuthenticatedRoutePath(path);
        navigate(fallbackPath);
        return;
      }
      // Joining the pieces again keeps later question marks: `/a?next=/b?c=1` yields `next` as
      // `/b?c=1`.
      element.props.onRoute(match.params, new URLSearchParams(path.split('?').slice(1).join('?')));
      return;
    }

    // A record's own state wins over the one in the options, and `from` overwrites a field of that
    // name in either.
    const givenState = (typeof target === 'string' ? undefined : target.state) ?? options.state;
    const state = { ...givenState, from: getPageBeingLeft() };
    navigate(path, { state, replace: options.replace });
    if (options.replace && isLocalPage()) registry().replaceRoute(path, state);
  };

  const back = (steps = -1) => {
    // Negative steps are rounded towards zero: -2.5 becomes -2.
    const wholeSteps = Math.ceil(steps);
    const from = getPageBeingLeft();
    safeSessionStorage.setItem(LAST_PATH_KEY, from);
    if (!isLocalPage()) {
      passNextStep();
      navigate(wholeSteps);
      return;
    }
    let reached = registry().popRoute();
    // One entry is popped already, so -3 pops two more. When the entries run out early, the last
    // one reached is kept.
    for (let step = 1; step < -wholeSteps; step += 1) reached = registry().popRoute() ?? reached;
    if (!reached) return;
    navigate(reached.path, {
      state: { ...reached.state, from, transitionDirection: TransitionDirection.Pop },
    });
  };

  const forward = () => {
    if (!isLocalPage()) {
      navigate(1);
      return;
    }
    const entry = registry().forwardRoute();
    if (entry) navigate(entry.path, { state: entry.state });
  };

  const reload = () => {
    if (!isLocalPage()) {
      navigate(0);
      return;
    }
    const entry = registry().getCurrentRoute();
    if (entry) navigate(entry.path, { state: entry.state, replace: true });
  };

  return {
    goto,
    back,
    forward,
    reload,
    getCurrentPath: () =>
      registry().getCurrentRoute()?.path.replace(/\?.*$/s, '') ?? window.location.pathname,
    // Of a repeated key the last value holds: `?a=1&a=2` gives `a` as `2`.
    getQueryParamsAsObject: () => Object.fromEntries(new URLSearchParams(window.location.search)),
  };
}
