import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { endSession } from '@/services/session/sessionNumber';
import { useRelvoMobileChat } from './useRelvoMobileChat';

let host: HostControls;
let sent: ReturnType<typeof fakeBackEnd>;

function open() {
  const page = renderInLogin(useRelvoMobileChat);
  useDxaLoginStore.getState().setMoxtraAccessToken('token-1');
  return page;
}

const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
const getCalls = (method: string) => host.calls.filter((call) => call.method === method);
const getAudit = () => sent.map(({ body = '' }) => JSON.parse(body).requestBody.eventType);

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  useLocaleStore.getState().setLocale('en');
  host = installHost('ios');
  sent = fakeBackEnd(...Array.from({ length: 5 }, () => accepted()));
});

afterEach(() => {
  vi.useRealTimers();
  Object.assign(window, {
    zvBridge: undefined,
    hostControls: undefined,
    device: undefined,
    appInfo: undefined,
  });
});

it('shows a dot for unread messages until the client reads them', async () => {
  host.answers['zvMoxtra.triggerUnreadMessageCallback'] = 2;
  const page = open();
  await act(page.current.app.initMobileChat);
  await wait(1);
  expect(page.current.app.hasUnreadMessage).toBe(true);
  expect(getCalls('config')[0]?.args).toEqual([
    {
      moxtraDomain: 'https://chat-test.bank.example/mxchat',
      moxtraMep: 'https://chat-test.bank.example/mxchat/zvb-integration/api/v1',
      moxtraApi: 'https://chat-test.bank.example/mxchat/v1',
      accessToken: 'token-1',
    },
  ]);

  const { openChat } = page.current.app;
  await act(async () => void (await Promise.all([openChat(), openChat()])));
  await wait(1500);
  expect(page.current.app.hasUnreadMessage).toBe(false);
  expect(getCalls('triggerUnreadMessageCallback')).toHaveLength(1);
  await wait(8500);
  expect(page.current.app.hasUnreadMessage).toBe(true);
  expect(getCalls('showChat')).toHaveLength(1);
  expect(getCalls('config')).toHaveLength(1);
  expect(getAudit()).toEqual(['chat_init', 'chat_open']);
});

it('shows relationship managers their own view', async () => {
  const page = open();
  useDxaLoginStore.getState().setIsRMUser(true);
  await act(page.current.app.openChat);
  expect(getCalls('showRM')).toHaveLength(1);
  expect(getCalls('showChat')).toHaveLength(0);
});

it('tells only a client who opens the chat that it is not available', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  host.rejections['zvMoxtra.config'] = 'gone';
  const page = open();
  const getDialog = () => document.body.textContent?.includes('pages.relvo.generic-error.title');
  await act(page.current.app.initMobileChat);
  await wait(100);
  expect(getDialog()).toBe(false);
  await act(page.current.app.openChat);
  await wait(100);
  expect(getDialog()).toBe(true);
  expect(error).toHaveBeenCalledWith('[relvo] Moxtra configuration failed:', { message: 'gone' });
});

it.each([
  ['isMoxtraInitialised', 0],
  ['config', 1],
])('sends nothing of a client who logs out while the phone answers to "%s"', async (method, setUps) => {
  let answer: (isReady: boolean) => void = () => {};
  host.answers[`zvMoxtra.${method}`] = new Promise((resolve) => {
    answer = resolve;
  });
  const page = open();
  act(() => void page.current.app.initMobileChat());
  await wait(1);
  endSession();
  answer(false);
  await wait(1);
  expect(getCalls('config')).toHaveLength(setUps);
  expect(getAudit()).toEqual([]);
});

it('speaks the language of the application', async () => {
  const page = open();
  await act(page.current.app.initMobileChat);
  for (const locale of ['vi', 'zh-HK', 'zh-TW'] as const) {
    act(() => useLocaleStore.getState().setLocale(locale));
    await wait(1);
  }
  expect(getCalls('changeLanguage').map(({ args }) => args)).toEqual([['zh-Hant']]);
  expect(getAudit()).toEqual(['chat_init', 'change_language']);
});
