import { act, render, renderHook, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Locale, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { useRestContext } from '@/services/session/useRestContext';
import { createI18n, type ModuleTexts } from './createI18n';
import { LocaleSync } from './LocaleSync';
import { useInitI18n } from './useInitI18n';

const createTexts = (): ModuleTexts => ({
  en: { greeting: 'Hello', farewell: 'Goodbye' },
  'zh-CN': async () => ({ greeting: '您好' }),
  'zh-HK': { greeting: '您好嗎' },
});
const { setLocale } = useLocaleStore.getState();

interface RootProps {
  texts: ModuleTexts;
  onDraw: (text: string, i18n: unknown) => void;
}

function Root({ texts, onDraw }: RootProps) {
  const i18n = useInitI18n(texts);
  return (
    <I18nextProvider i18n={i18n}>
      <Greeting onDraw={(text) => onDraw(text, i18n)} />
    </I18nextProvider>
  );
}

function Greeting({ onDraw }: { onDraw: (text: string) => void }) {
  const { t } = useTranslation();
  onDraw(t('greeting'));
  return t('greeting');
}

beforeEach(() => setLocale(Locale.EN));

describe('translations', () => {
  it.each([
    [Market.SG, 'biometric.key.biometric', 'Biometrics'],
    [Market.HK, 'multi-factor-form.title', 'Verification'],
    [Market.TW, 'multi-factor-form.title', 'SMS OTP'],
    [Market.TW, 'biometric.error.not-enroll.action.ok', 'OK'],
    [Market.CN, 'note-card.showMore', 'More'],
    // What only some markets have is absent elsewhere: screens leave it out.
    [Market.SG, 'useful-link-drawer.about-drawer.need-help.contact-us', ''],
    [Market.AE, 'useful-link-drawer.icp', ''],
    [Market.AE, 'multi-factor-form.note', ''],
  ])('word the shared screens for the market %s: %s', (market, key, expected) => {
    const { i18n } = createI18n(createTexts(), market);
    expect(i18n.t(`shared-modules.${key}`, { defaultValue: '' })).toBe(expected);
  });

  it('follow the locale; what a language lacks is shown in English', async () => {
    const { i18n } = createI18n(createTexts(), Market.AE);
    setLocale(Locale.ZH_HK);
    await expect.poll(() => [i18n.t('greeting'), i18n.t('farewell')]).toEqual(['您好嗎', 'Goodbye']);

    setLocale(Locale.ZH_CN);
    expect(i18n.t('greeting')).toBe('您好嗎');
    await expect.poll(() => i18n.t('greeting')).toBe('您好');
    expect(i18n.t('shared-modules.multi-factor-form.resend.countdown', { countdown: 5 })).toContain('5秒');

    setLocale(Locale.VI);
    expect(i18n.t('greeting')).toBe('Hello');
  });

  it('are asked for again when the connection is back', async () => {
    const logged = vi.spyOn(console, 'error').mockReturnValue();
    const load = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ greeting: '您好' });
    const { i18n } = createI18n({ ...createTexts(), 'zh-CN': load }, Market.AE);
    setLocale(Locale.ZH_CN);
    await expect.poll(() => logged.mock.calls.length).toBe(1);
    expect(i18n.t('greeting')).toBe('Hello');
    window.dispatchEvent(new Event('online'));
    await expect.poll(() => i18n.t('greeting')).toBe('您好');
  });

  it('report a key that no table has, unless it names a default', () => {
    const logged = vi.spyOn(console, 'error').mockReturnValue();
    const { i18n } = createI18n(createTexts(), Market.AE);
    i18n.t('greting');
    i18n.t('a title of the back end', { defaultValue: '' });
    expect(logged.mock.calls).toEqual([['Missing text:', 'greting']]);
  });

  it.each([
    [Locale.ZH_CN, '联系我们'],
    [Locale.ZH_HK, '聯絡我們'],
  ])('word the help drawer and the general error of the Emirates in %s', async (locale, contactUs) => {
    setLocale(locale);
    const { i18n, loading } = createI18n(createTexts(), Market.AE);
    await loading;
    const t = i18n.getFixedT(null, null, 'shared-modules');
    expect(t('useful-link-drawer.about-drawer.need-help.contact-us.title')).toBe(contactUs);
    expect(t('useful-link-drawer.about-drawer.need-help.contact-us.local-number')).toBe('600 555 0100');
    expect(t('error.common.GENERAL_EXCEPTION')).toMatch(/^我/);
  });

  it('word the general error in Vietnamese', async () => {
    setLocale(Locale.VI);
    const { i18n, loading } = createI18n({ en: {}, vi: {} }, Market.VN);
    await loading;
    expect(i18n.t('shared-modules.error.common.GENERAL_EXCEPTION')).toMatch(/^Chúng tôi/);
  });

  it('show no other language first, and are built once for a market', async () => {
    useConfigStore.getState().setMarket(Market.AE);
    setLocale(Locale.ZH_CN);
    const texts = createTexts();
    const onDraw = vi.fn();
    const page = (
      <Suspense>
        <Root texts={texts} onDraw={onDraw} />
      </Suspense>
    );
    const { rerender } = await act(async () => render(page));
    expect(await screen.findByText('您好')).toBeTruthy();
    rerender(page);
    const drawings = onDraw.mock.calls;
    expect(drawings.every(([text, i18n]) => text === '您好' && i18n === drawings[0]?.[1])).toBe(true);
  });
});

it('the page and the back end learn the language at once and at every change', () => {
  const { getRestRequestHeader } = renderHook(useRestContext).result.current;
  const getLanguage = () => getRestRequestHeader().language;
  setLocale(Locale.ZH_HK);
  render(<LocaleSync />);
  expect([getLanguage(), document.documentElement.lang]).toEqual(['zh-HK', 'zh-HK']);

  act(() => setLocale(Locale.EN));
  expect([getLanguage(), document.documentElement.lang]).toEqual(['en', 'en']);
});
