import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { deploymentSettings } from '@/services/settings';
import { RM_SSO_ENDPOINTS } from '../platform/rmSsoEndpoints';
import { createRmSignOnAddress } from './rmSignOnAddress';
import { useDxaRmSsoLogin } from './useDxaRmSsoLogin';
import { useDxaSsoResponse } from './useDxaSsoResponse';
import { useRmSsoCheck } from './useRmSsoCheck';

const useManager = () => ({ ...useRmSsoCheck(), ...useDxaRmSsoLogin({}), ...useDxaSsoResponse({}) });
const replace = vi.fn();

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('location', { ...window.location, pathname: '/dxa/', hash: '', search: '', replace });
});

afterEach(() => {
  vi.unstubAllGlobals();
  replace.mockReset();
});

const GENERAL = 'Your instruction could not be processed at this time.';

it.each<[string, Parameters<typeof fakeBackEnd>[number], unknown, number]>([
  ['holds a sign-on', { status: 200 }, true, 0],
  ['holds none', { status: 401 }, false, 1],
  ['can not ask', 'ERR_NETWORK', false, 1],
  ['is refused', { status: 500 }, 'RM_SSO_CHECK_REFUSED', 0],
])('the check of a browser that %s', async (_, answer, outcome, departures) => {
  const sent = fakeBackEnd(answer ?? '');
  const page = renderInLogin(useManager);
  await act(async () => {
    const result = await page.current.app.ensureRmSsoAuthenticated().catch(({ code }) => code);
    expect(result).toBe(outcome);
  });
  expect(sent[0]?.headers['X-Requested-With']).toBe('XMLHttpRequest');
  expect(replace).toHaveBeenCalledTimes(departures);
  expect(screen.queryAllByText(GENERAL)).toHaveLength(typeof outcome === 'string' ? 1 : 0);
});

it.each([
  ['/dxa/index.html', '/dxa/#/login/rm'],
  ['/dxapilot/index.html', '/dxapilot/#/login/rm'],
])('signs on from %s and comes back to %s', (pagePath, way) => {
  const { searchParams } = new URL(createRmSignOnAddress(RM_SSO_ENDPOINTS.sit, pagePath));
  const { application, identityProvider } = deploymentSettings.managerSignOn.sit;
  expect(Object.fromEntries(searchParams)).toEqual({
    idp: identityProvider,
    relayState: application + way,
  });
});

const REQUEST = {
  newUI: true,
  securityNonce: 'n',
  tmxSessionId: '-',
  userId: '1234567',
  userType: 'SSO',
  password: '',
} as const;

it('logs a manager in whom the directory has signed in; he needs no one-time password', async () => {
  fakeBackEnd(accepted({ sessionNonce: 'session' }));
  const page = renderInLogin(useManager);
  useDxaLoginStore.getState().setIsRMUser(true);
  await act(async () => void (await page.current.app.executeRmSsoLogin(REQUEST)));
  expect(useDxaLoginStore.getState().commonJourneyContext.otpValidated).toBe(true);
});

it('makes nobody a tester by an address, though it name his user id', async () => {
  fakeBackEnd(accepted({ sessionNonce: 'session' }));
  const page = renderInLogin(useManager, { testerUsername: { value: REQUEST.userId } });
  useTesterModeStore.getState().setTesterMode(true);
  await act(async () => void (await page.current.app.executeRmSsoLogin(REQUEST)));
  expect(useTesterModeStore.getState().isTesterMode).toBe(false);
});

it.each([
  ['without access', refused('ERR_QBT_RM_PSID_NO_DXO_ACCESS'), 'Need help?'],
  ['for another reason', refused('ERR_QBT_LOGIN_ACCOUNT_LOCKED'), GENERAL],
  ['by an answer without session nonce', accepted({}), GENERAL],
])('leaves a manager refused %s on his page', async (_, answer, text) => {
  fakeBackEnd(answer);
  const page = renderInLogin(useManager);
  await act(() => expect(page.current.app.executeRmSsoLogin(REQUEST)).rejects.toBeDefined());
  expect(screen.getByText(text)).toBeTruthy();
  await press('OK');
  expect(page.current.path).toBe('/start');
});

it('takes over a single sign-on, whose client has typed his code elsewhere', async () => {
  fakeBackEnd(accepted({ userId: 'client_1' }));
  const page = renderInLogin(useManager);
  await act(async () => void (await page.current.app.executeSsoResponse()));
  expect(useDxaLoginStore.getState().commonJourneyContext).toMatchObject({
    otpValidated: true,
    postHighlightsFlag: true,
  });
});
