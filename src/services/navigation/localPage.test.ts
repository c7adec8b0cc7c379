import { renderHook } from '@testing-library/react';
import type { Location } from 'react-router';
import { beforeEach, expect, it, vi } from 'vitest';
import { recordVisit } from './recordVisit';
import { useRouteRegistryStore } from './useRouteRegistryStore';
import { useRouterDirection } from './useRouterDirection';

const navigate = vi.fn();
const visit = (pathname: string, search = '', type: 'PUSH' | 'REPLACE' = 'PUSH') =>
  recordVisit({ pathname, search, hash: '', key: pathname, state: { of: pathname } } as Location, type);
const getPaths = () => useRouteRegistryStore.getState().routeStack.map(({ path }) => path);

beforeEach(() => {
  navigate.mockReset();
  vi.stubGlobal('location', { protocol: 'file:', hash: '#/d?q=1', search: '', pathname: '/index.html' });
  useRouteRegistryStore.getState().resetRouteStack();
  return () => vi.unstubAllGlobals();
});

it('keeps paths with their query, and replaces the entry of a page that redirected', () => {
  visit('/a', '?id=1');
  visit('/a', '?id=1');
  visit('/refused');
  visit('/login', '', 'REPLACE');
  expect(getPaths()).toEqual(['/a?id=1', '/login']);
});

it('goes back, forward and reloads along the stack', () => {
  const { back, forward, reload, getCurrentPath } = renderHook(() => useRouterDirection(navigate)).result
    .current;
  visit('/a', '?id=1');
  for (const path of ['/b', '/c', '/d']) visit(path);

  back(-3);
  expect(navigate).toHaveBeenLastCalledWith('/a?id=1', {
    state: { of: '/a', from: '/d?q=1', transitionDirection: 'pop' },
  });
  expect(sessionStorage.getItem('lastPath')).toBe('/d?q=1');
  expect(getCurrentPath()).toBe('/a');

  back();
  expect(navigate).toHaveBeenCalledTimes(1);

  forward();
  expect(navigate).toHaveBeenLastCalledWith('/b', { state: { of: '/b' } });
  reload();
  expect(navigate).toHaveBeenLastCalledWith('/b', { state: { of: '/b' }, replace: true });

  visit('/e');
  forward();
  expect(getPaths()).toEqual(['/a?id=1', '/b', '/e']);
  expect(navigate).toHaveBeenCalledTimes(3);
});

it('can be cut down to the page now shown', () => {
  for (const path of ['/a', '/b', '/c']) visit(path);
  useRouteRegistryStore.getState().popRoute();
  useRouteRegistryStore.getState().cutRouteStackToCurrent();
  expect(getPaths()).toEqual(['/b']);
  expect(useRouteRegistryStore.getState().popRoute()).toBeUndefined();
});
