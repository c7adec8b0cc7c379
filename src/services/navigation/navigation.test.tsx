import { act, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { HashRouter, Navigate, Outlet, Route, Routes, useLocation, useNavigate } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ModuleName } from '../configuration/moduleName';
import { Envs } from '../environment/environment';
import { useConfigStore } from '../environment/useConfigStore';
import { AppEvent } from '../events/AppEvent';
import { EventBus } from '../events/EventBus';
import { AuthStatus, useAuthStatusStore } from '../session/useAuthStatusStore';
import { usePendingRouteStore } from '../session/usePendingRouteStore';
import { AuthRoute } from './AuthRoute';
import { isRaisedByGoto } from './navigationRequest';
import { RouteRegistrar } from './RouteRegistrar';
import { useAuthenticatedRouting } from './useAuthenticatedRouting';
import { useMaintenanceStore } from './useMaintenanceStore';
import { type RouterDirection, useRouterDirection } from './useRouterDirection';
import { VirtualRoute } from './VirtualRoute';

const onRoute = vi.fn();
let linkAtStart: string | undefined;
let direction: RouterDirection;
let resumeAfterLogin: () => void;
let locationState: Record<string, unknown> | null;

function Probe() {
  const { pathname, search, state } = useLocation();
  direction = useRouterDirection(useNavigate());
  resumeAfterLogin = useAuthenticatedRouting().processAuthenticatedRouting;
  locationState = state;
  useEffect(() => {
    if (linkAtStart) direction.goto(linkAtStart);
  }, []);
  return <output>{pathname + search}</output>;
}

function renderAt(path: string) {
  window.location.hash = path;
  render(
    <HashRouter>
      <RouteRegistrar module={ModuleName.CORE}>
        <Probe />
        <Routes>
          <Route path="/" element={null} />
          <Route path="/login" element={null} />
          <Route path="/otp-entry" element={null} />
          <Route element={<AuthRoute fallbackPath="/login" navigate={Navigate} outlet={Outlet} />}>
            <Route path="/landing" element={<Outlet />}>
              <Route path="holdings/*" element={null} />
              <Route path="discover/*" element={null} />
              <Route path="servicing/*" element={null} />
              <Route path="common/*">
                <Route path="sso/:system" element={<VirtualRoute onRoute={onRoute} />} />
              </Route>
            </Route>
          </Route>
        </Routes>
      </RouteRegistrar>
    </HashRouter>,
  );
}

const getShownPath = () => screen.getByRole('status').textContent;
const goto: RouterDirection['goto'] = (...parameters) => act(() => direction.goto(...parameters));

beforeEach(() => {
  onRoute.mockReset();
  linkAtStart = undefined;
  useConfigStore.getState().setEnv(Envs.SIT);
  useConfigStore.getState().setConfig(ModuleName.COMMON, {
    landingRoute: { value: '/landing/holdings' },
    landingFallbackRoute: { value: '/landing/discover' },
  });
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  usePendingRouteStore.setState({ pendingAuthenticatedRoutePath: null, currentRoutingPath: '' });
  useMaintenanceStore.getState().resetMaintenanceList();
});

afterEach(() => vi.useRealTimers());

describe('goto', () => {
  it.each([
    ['/landing/holdings', '/post-otp-entry', '/landing/holdings/post-otp-entry'],
    ['/landing/holdings?tab=1', '/detail?id=7&note=a?b', '/landing/holdings/detail?id=7&note=a?b'],
    ['/landing/holdings', 'duradaze://landing/discover', '/landing/discover'],
    ['/login', '/otp-entry', '/otp-entry'],
    [
      '/landing/holdings',
      { pathname: '/notification/intro', module: ModuleName.SERVICING, search: '?source=inbox' },
      '/landing/servicing/notification/intro?source=inbox',
    ],
    [
      '/landing/holdings',
      { pathname: '/publications', search: { source: 'a b' } },
      '/landing/holdings/publications?source=a+b',
    ],
  ])('leads from %s by %o to %s', (start, target, expected) => {
    renderAt(start);
    goto(target, { state: { given: true } });
    expect(getShownPath()).toBe(expected);
    expect(locationState).toEqual({ given: true, from: start });
  });

  it('knows the routes when a link arrives while the page starts', () => {
    linkAtStart = 'duradaze://landing/discover';
    renderAt('/login');
    expect(getShownPath()).toBe('/landing/discover');
  });

  it('runs the action of a virtual route and stays', () => {
    renderAt('/landing/holdings');
    goto('duradaze://landing/common/sso/trading?targetFunction=buy&targetFunction=sell');
    const [pathParams, searchParams] = onRoute.mock.lastCall ?? [];
    expect(pathParams).toMatchObject({ system: 'trading' });
    expect(searchParams.getAll('targetFunction')).toEqual(['buy', 'sell']);
    expect(getShownPath()).toBe('/landing/holdings');
  });

  it('keeps a refused virtual route for after the log-in, except in the mock environment', () => {
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
    renderAt('/otp-entry');
    goto('/landing/common/sso/trading?a=1');
    expect(onRoute).not.toHaveBeenCalled();
    expect(getShownPath()).toBe('/login');
    expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBe(
      '/landing/common/sso/trading?a=1',
    );

    useConfigStore.getState().setEnv(Envs.MOCK);
    goto('/landing/common/sso/trading?a=1');
    expect(onRoute).toHaveBeenCalledOnce();
  });

  it.each([
    ['a path that matches no route', 'duradaze://landing/nowhere'],
    ['an address of the web', 'HTTPS://elsewhere.example/landing/holdings'],
    ['such an address in a record', { pathname: 'https://elsewhere.example' }],
    ['a phone number', 'tel:+6561234567'],
  ])('hands %s to the listeners once, marked as its own, and stays', (_, target) => {
    const heard = vi.fn();
    const answerLikeTheShell = (link: unknown) => {
      heard(link, isRaisedByGoto());
      if (!isRaisedByGoto()) direction.goto(String(link));
    };
    EventBus.getInstance().on(AppEvent.NavigationRequest, answerLikeTheShell);
    renderAt('/landing/servicing');
    goto(target);
    EventBus.getInstance().off(AppEvent.NavigationRequest, answerLikeTheShell);

    expect(heard.mock.calls).toEqual([[target, true]]);
    expect(isRaisedByGoto()).toBe(false);
    expect(getShownPath()).toBe('/landing/servicing');
  });

  it('stays when the path is under maintenance', () => {
    useMaintenanceStore.getState().setMaintenanceList({
      '/landing/discover': {
        featureEndpoint: '/landing/discover',
        startDateSecond: 0,
        endDateSecond: Number.MAX_SAFE_INTEGER,
      },
    });
    renderAt('/landing/holdings');
    goto('/landing/discover?x=1');
    expect(getShownPath()).toBe('/landing/holdings');
  });
});

describe('the route guard', () => {
  it('remembers a route refused to the navigation hook, and forgets a stale one when an address was typed', () => {
    useAuthStatusStore.getState().resetAuthStatus();
    renderAt('/login');
    goto('/landing/discover?id=ü 1');
    expect(getShownPath()).toBe('/login');
    expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBe('/landing/discover?id=ü 1');

    act(() => {
      window.location.hash = '/landing/servicing';
      window.dispatchEvent(new PopStateEvent('popstate'));
    });
    expect(getShownPath()).toBe('/login');
    expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBe('');
  });

  it('lets everybody in and remembers nothing in the mock environment', () => {
    useConfigStore.getState().setEnv(Envs.MOCK);
    useAuthStatusStore.getState().resetAuthStatus();
    renderAt('/landing/holdings');
    expect(getShownPath()).toBe('/landing/holdings');
    expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBeNull();
  });

  it('leads a client who comes to a virtual route by its address to the start', () => {
    renderAt('/landing/common/sso/trading');
    expect(getShownPath()).toBe('/');
    expect(onRoute).not.toHaveBeenCalled();
  });
});

describe('processAuthenticatedRouting', () => {
  it('opens the landing route, then the route that was refused', () => {
    vi.useFakeTimers();
    renderAt('/login');
    usePendingRouteStore.getState().setPendingAuthenticatedRoutePath('/landing/servicing?id=1');
    act(() => resumeAfterLogin());
    expect(getShownPath()).toBe('/landing/holdings');
    expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBeNull();
    act(() => vi.advanceTimersByTime(50));
    expect(getShownPath()).toBe('/landing/servicing?id=1');
  });

  it('opens the fallback while the landing route is under maintenance', () => {
    useMaintenanceStore.getState().setMaintenanceList({
      '/landing/holdings': {
        featureEndpoint: '/landing/holdings',
        startDateSecond: Number.MAX_SAFE_INTEGER,
        endDateSecond: 0,
      },
    });
    renderAt('/login');
    act(() => resumeAfterLogin());
    expect(getShownPath()).toBe('/landing/discover');
  });
});
