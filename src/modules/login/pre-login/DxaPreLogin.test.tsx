import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { openInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { AxiosError } from 'axios';
import { useLocation } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { Locale } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { deploymentSettings } from '@/services/settings';
import { DxaPreLogin } from './DxaPreLogin';
import { MAINTENANCE_POLL_INTERVAL_MS } from './useDxaMaintenanceCheck';

const Path = () => <output>{useLocation().pathname}</output>;
const open = (prepare?: () => void) =>
  openInLogin(
    <>
      <DxaPreLogin />
      <Path />
    </>,
    '/pre-login',
    prepare,
  );

const expectPath = (path: string) => waitFor(() => expect(screen.getByRole('status').textContent).toBe(path));
const REGISTERED = { userId: 'client_1', deviceIdentifier: 'd', registerStatus: true };

let host: HostControls;
const upgradeFile = vi.fn<typeof fetch>();

beforeEach(() => {
  localStorage.clear();
  host = installHost('ios');
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('fetch', upgradeFile.mockResolvedValue(Response.json({})));
  fakeBackEnd(...Array.from({ length: 9 }, () => accepted()));
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  useLocaleStore.getState().setLocale(Locale.EN);
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

describe('Login leads', () => {
  it.each<[string, Partial<Record<'answers' | 'rejections', Record<string, unknown>>>, string, string]>([
    ['a phone without a registration', { answers: { 'biometric.getDeviceStatus': 'lock' } }, '', '/login'],
    ['an unreadable registration', { rejections: { 'biometric.loadInfo': new Error('x') } }, '', '/login'],
    [
      'a locked phone',
      { answers: { 'biometric.loadInfo': REGISTERED, 'biometric.getDeviceStatus': 'lock' } },
      'Face ID failed',
      '/login',
    ],
    [
      'a phone that knows new faces',
      { rejections: { 'biometric.loadInfo': 'enrollmentChange' } },
      'Face ID change is detected.',
      '/bio-register',
    ],
  ])('%s on', async (_, behaviour, dialog, path) => {
    Object.assign(host, behaviour);
    open();
    await press('Login');
    if (dialog) {
      expect((await screen.findByRole('dialog')).textContent).toContain(dialog);
      await press(screen.queryByRole('button', { name: 'OK' }) ? 'OK' : 'Ok');
    }
    await expectPath(path);
  });

  it('past the privacy notice, once', async () => {
    open(() => useConfigStore.getState().setConfig('login', { enablePrivacyNotice: { value: 'Y' } }));
    await press('Login');
    await press('Not now');
    await expectPath('/pre-login');
    await press('Login');
    await expectPath('/login');
  });
});

it('leads to the help of the public web site, and to its news of the markets', async () => {
  const commentary = { publicationHeading: 'Rates', summaries: [{ bullet: 'They fall' }] };
  fakeBackEnd(...Array.from({ length: 9 }, () => accepted({ language: { en: commentary } })));
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  open();
  await screen.findByText('They fall');
  await press('Read more');
  const outlook = '/hk/market-outlook/?intcid=post-dxo&lang=en&ctry=HK&seg=DXA&channel=DXO';
  expect(openWindow.mock.calls[0]?.[0]).toBe(deploymentSettings.origins.publicWeb + outlook);

  await press('Help & About');
  const help = await screen.findByRole('dialog', { name: 'Help & About' });
  const pages = within(help).getAllByRole<HTMLAnchorElement>('link');
  expect(pages.map(({ textContent }) => textContent)).toEqual([
    'Terms of Use',
    'Security Tips',
    'Fighting Fraud',
    'Privacy Notice',
    'ZV Sustainability Homepage',
    'ZV Private Bank Homepage',
    'Online Guide',
    'Contact Us',
  ]);
  expect(pages[6]?.href).toMatch(/guide-desktop\.pdf$/);
});

it('leads on although the news cannot be drawn', async () => {
  const unreadable = { language: { en: { publicationHeading: { text: 'Markets' } } } };
  fakeBackEnd(...Array.from({ length: 9 }, () => accepted(unreadable)));
  open();
  const getErrors = () => vi.mocked(console.error).mock.calls.join();
  await waitFor(() => expect(getErrors()).toContain('not valid as a React child'));
  await press('Login');
  await expectPath('/login');
});

it('stands behind a dialog while the bank is closed, and lets staff through after ten taps', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const isShown = () => screen.queryByRole('dialog', { name: 'System Maintenance' }) !== null;
  const nextAnswer = () => act(() => vi.advanceTimersByTimeAsync(MAINTENANCE_POLL_INTERVAL_MS + 500));
  const { step, answerWith } = changingAnswer();
  fakeBackEnd(...Array.from({ length: 9 }, () => step));
  open();
  await act(() => vi.advanceTimersByTimeAsync(500));
  expect(isShown()).toBe(false);
  answerWith(new AxiosError('Offline', AxiosError.ERR_NETWORK));
  await nextAnswer();
  expect(isShown()).toBe(false);
  answerWith(refused());
  await nextAnswer();
  expect(isShown()).toBe(true);
  answerWith(accepted());
  await nextAnswer();
  expect(isShown()).toBe(false);

  answerWith({ status: 503 });
  await nextAnswer();
  const icon = screen.getByRole('dialog').querySelector('svg');
  for (let tap = 0; tap < 9; tap += 1) icon?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  await expectPath('/pre-login');
  act(() => void icon?.dispatchEvent(new MouseEvent('click', { bubbles: true })));
  await expectPath('/login');
});

function changingAnswer() {
  let answer: ReturnType<typeof accepted | typeof refused> | { status: number } | Error = accepted();
  return {
    step: () => {
      if (answer instanceof Error) throw answer;
      return answer;
    },
    answerWith: (next: typeof answer) => {
      answer = next;
    },
  };
}

it.each([
  ['a client', false, 'https://store.example/app', 'https://store.example/app'],
  ['a client whose store page may not be opened', false, 'javascript:alert(1)', undefined],
  ['a relationship manager', true, undefined, undefined],
])('sends %s with an old app to its store, or to the web site', async (_, isRMUser, updateURL, opened) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  const iphone = { allowedVersion: isRMUser ? '1' : '10.0.1', rmAllowedVersion: '11', updateURL };
  upgradeFile.mockResolvedValue(Response.json({ settings: { wrapper: { iphone } } }));
  open(() => useDxaLoginStore.setState({ isManagerApp: isRMUser }));
  await press('Upgrade Now');
  const home = `${deploymentSettings.origins.publicWeb}/private-bank`;
  expect(openWindow).toHaveBeenCalledExactlyOnceWith(opened ?? home, '_system');
  expect(upgradeFile).toHaveBeenCalledWith(deploymentSettings.forcedUpgradeFile.test, { cache: 'no-store' });
  expect(screen.getByRole('dialog').textContent).toContain('Upgrade Required');
});

it('speaks the language that the client chooses, with him, the phone and the back end', async () => {
  open();
  await press('EN');
  await press('简体中文');
  expect(await screen.findByRole('button', { name: '登录' })).toBeTruthy();
  expect(useDxaRequestHeaderStore.getState().requestHeader.language).toBe('scn');
  expect(host.calls).toContainEqual({ service: 'appLocale', method: 'set', args: ['zh-CN'] });
});

it('asks once on Android whether it may use the location, and thanks once for a rating', async () => {
  host = installHost('android');
  open(() => useDxaLoginStore.getState().setFeedbackSubmitted(true));
  expect(await screen.findByText('Thanks, feedback submitted.')).toBeTruthy();
  expect(useDxaLoginStore.getState().feedbackSubmitted).toBe(false);
  await userEvent.click(screen.getByRole('button', { name: 'Reject' }));
  expect(localStorage.getItem('location-notice')).toBe('N');
});
