/*
 * Walks one client from a holdings page through payment to log-in and log-out, and checks after
 * each stage which routes the registry still holds. It drives the real stores, with the router's
 * `navigate` borrowed from a probe component.
 */
import { act, render } from '@testing-library/react';
import { I18nextProvider } from 'react-i18next';
import { MemoryRouter, type NavigateFunction, useNavigate } from 'react-router';
import { afterEach, expect, it, vi } from 'vitest';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { usePendingRouteStore } from '@/services/session/usePendingRouteStore';
import { coreTexts } from '../locales/coreTexts';
import { RouteSubscriber } from './RouteSubscriber';

const { i18n } = createI18n(coreTexts, Market.SG);
/**
 * Filled when `Page` renders, so the test can navigate from outside the component tree.
 */
let navigate: NavigateFunction;

function Page() {
  navigate = useNavigate();
  return null;
}

const getWay = () => useRouteRegistryStore.getState().routeStack.map(({ path }) => path);

afterEach(() => void vi.unstubAllGlobals());

it('lets nobody go back into the pages of the client before', async () => {
  // Must be in place before the render, during which the subscriber calls `isLocalPage`.
  vi.stubGlobal('location', { protocol: 'file:', hash: '', search: '' });
  const { setAuthStatus } = useAuthStatusStore.getState();
  const { setPendingAuthenticatedRoutePath } = usePendingRouteStore.getState();
  render(
    <I18nextProvider i18n={i18n}>
      <MemoryRouter initialEntries={['/landing/holdings?id=1']}>
        <RouteSubscriber />
        <Page />
      </MemoryRouter>
    </I18nextProvider>,
  );
  // Makes the later change to UNAUTHENTICATED a real end of a session.
  setAuthStatus(AuthStatus.MFA_VERIFIED);
  await act(async () => navigate('/landing/payment'));
  await act(async () => navigate('/login'));
  expect(getWay()).toEqual(['/landing/holdings?id=1', '/landing/payment', '/login']);

  // The log-in page ends the session as it opens; the page that the next log-in resumes is still known.
  setPendingAuthenticatedRoutePath('/landing/payment');
  // No navigation happens here: the session's end alone cuts the three entries down to the current
  // one.
  setAuthStatus(AuthStatus.UNAUTHENTICATED);
  expect(getWay()).toEqual(['/login']);
  expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBe('/landing/payment');

  // The visit is recorded first and the way forgotten after it, so not even the log-out page
  // remains in the stack. Only the pathname is compared, so the query does not matter.
  await act(async () => navigate('/logout?type=common'));
  expect(getWay()).toEqual([]);
  expect(usePendingRouteStore.getState().pendingAuthenticatedRoutePath).toBeNull();
});
