/*
 * Checks that a change of locale reaches the page's store and its subscribers, and then the phone
 * app, whether or not a bridge is there.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useLocale } from './useLocale';
import { useLocaleStore } from './useLocaleStore';

beforeEach(() => useLocaleStore.setState({ currentLocale: 'en' }));
afterEach(() => vi.unstubAllGlobals());

it('switches the page first and the phone app after it, once for each change', async () => {
  const set = vi.fn(async () => expect(useLocaleStore.getState().currentLocale).toBe('zh-HK'));
  vi.stubGlobal('zvBridge', { appLocale: { set } });
  const { setLocale } = renderHook(() => useLocale()).result.current;
  // The second "zh-HK" is already current, "zh-hk" differs in letter case, and the last two name
  // nothing, so one call is left for the phone app.
  for (const locale of ['zh-HK', 'zh-HK', 'zh-hk', '', undefined]) await setLocale(locale);
  expect(set.mock.calls).toEqual([['zh-HK']]);
});

it('changes the language of a browser too, where no phone app answers', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const heard: string[] = [];
  const { result } = renderHook(() => {
    const locale = useLocale();
    locale.useSubscribeLocale((value) => heard.push(value));
    return locale;
  });
  await result.current.setLocale('vi');
  expect(heard).toEqual(['vi']);
  // With no bridge the phone app's part fails, yet the promise resolves: the failure is logged and
  // the page keeps "vi".
  expect(logged).toHaveBeenCalledWith('[SDK Error] AppLocale SDK Error', { message: 'BRIDGE_INJECT_ERROR' });
});
