import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import type { Mep, MepOptions } from './mep';
import { useRelvoWebChat } from './useRelvoWebChat';

/** Every start of the chat. */
const starts: [view: string, options: MepOptions][] = [];
const mep = {
  showCustomerChat: (options: MepOptions) => void starts.push(['client', options]),
  portal: (options: MepOptions) => void starts.push(['manager', options]),
  portalResize: vi.fn(),
  changeLanguage: vi.fn(),
  loadDocumentView: vi.fn(),
  set2FAStatus: vi.fn(),
} satisfies Mep;

function open({ isRMUser = false } = {}) {
  const page = renderInLogin(useRelvoWebChat);
  useDxaLoginStore.setState({ moxtraAccessToken: 'token-1', isRMUser });
  return page;
}

const getScripts = () => [...document.head.querySelectorAll<HTMLScriptElement>('script[src*="mxchat"]')];
const succeed = () => act(async () => starts.at(-1)?.[1].onInitSuccess());
const hasDialog = () => document.body.textContent?.includes('pages.relvo.generic-error.title');

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  starts.length = 0;
  window.Mep = mep;
  document.body.innerHTML = '<div id="dxo_chat"><iframe title="of a failed start"></iframe></div>';
  fakeBackEnd(...Array.from({ length: 6 }, () => accepted()));
});

afterEach(() => {
  window.Mep = undefined;
  sessionStorage.clear();
  useLocaleStore.getState().setLocale('en');
});

it('loads the script once and starts the chat once, however often it is asked', async () => {
  vi.useFakeTimers();
  window.Mep = undefined;
  const page = open();
  const { initWebChat } = page.current.app;
  const both = Promise.all([initWebChat(), initWebChat()]);
  const [script, ...others] = getScripts();
  expect(script?.src).toBe('https://chat-test.bank.example/mxchat/zvb/js/mep.js');
  expect(others).toEqual([]);
  script?.dispatchEvent(new Event('load'));
  await vi.advanceTimersByTimeAsync(1000);
  window.Mep = mep;
  await vi.advanceTimersByTimeAsync(500);
  vi.useRealTimers();
  await succeed();
  await both;
  expect(starts).toEqual([
    ['client', expect.objectContaining({ access_token: 'token-1', iframewidth: '0px' })],
  ]);
  expect(document.querySelector('iframe')).toBeNull();
  expect(page.current.app.isWebChatReady).toBe(true);
  script?.remove();
});

it('can be started again after it failed, and drops what the failed start still tells', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const page = open({ isRMUser: true });
  let first = Promise.resolve();
  await act(async () => {
    first = page.current.app.initWebChat();
  });
  await act(async () => starts[0]?.[1].onInitFailure(new Error('refused')));
  await first;
  act(page.current.app.showWebChat);
  await vi.waitFor(() => expect(hasDialog()).toBe(true));
  expect(mep.portalResize).not.toHaveBeenCalled();

  await act(async () => void page.current.app.initWebChat());
  await succeed();
  act(() => starts[0]?.[1].getUnreadMessageCount(3));
  expect(page.current.app).toMatchObject({ isWebChatReady: true, hasWebUnreadMessage: false });
  act(() => starts[1]?.[1].getUnreadMessageCount(3));
  expect(page.current.app.hasWebUnreadMessage).toBe(true);
  expect(starts.map(([view]) => view)).toEqual(['manager', 'manager']);
  expect(error).toHaveBeenCalledWith('[RELVO-WEB] Moxtra init failed', { message: 'refused' });
});

it('loads nothing from outside in the mock environment', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  window.Mep = undefined;
  const page = open();
  useConfigStore.getState().setEnv('mock');
  await act(page.current.app.initWebChat);
  expect(getScripts()).toEqual([]);
  expect(page.current.app.isWebChatReady).toBe(false);
  expect(error).toHaveBeenCalledOnce();
});

it('answers the question that the chat asked, in the language of the application', async () => {
  const page = open();
  await act(async () => void page.current.app.initWebChat());
  act(() => useLocaleStore.getState().setLocale('zh-HK'));
  expect(mep.changeLanguage).not.toHaveBeenCalled();
  await succeed();
  expect(mep.changeLanguage.mock.calls).toEqual([['zh-Hant']]);

  const question = { event_type: 'page_action' };
  await act(async () => starts[0]?.[1].check2FAStatus(question));
  expect(mep.set2FAStatus.mock.calls).toEqual([[JSON.stringify(question), true]]);
  expect(sessionStorage.getItem('2fa_date')).toBeNull();
});
