/*
 * Draws three texts from two groups in one line, to see which come from the translations and which
 * fall back to English.
 */
import { renderInOffers } from '@kit/renderInOffers';
import { screen } from '@testing-library/react';
import { afterAll, expect, it } from 'vitest';
import { Locale, Market } from '@/services/environment/environment';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { useOffersTexts } from './useOffersTexts';

function Texts() {
  const { contentFeedHeader, more } = useOffersTexts('content-feed');
  return <p>{[contentFeedHeader, more, useOffersTexts('holdingBanner').defaultBannerTitle].join('|')}</p>;
}

afterAll(() => useLocaleStore.getState().setLocale(Locale.EN));

// An empty heading stays empty, since a translation may leave it out on purpose. An empty `more`
// labels a button, so the English word takes its place: hence "|MORE|" at the start.
it.each([
  [Market.HK, Locale.EN, 'Latest Insights|MORE|Welcome to our DE Dazuvi App'],
  [Market.CN, Locale.EN, '|MORE|Welcome to our DE Dazuvi App'],
  [Market.SG, Locale.ZH_CN, '|MORE|欢迎体验Kestrova移动银行App'],
])('in %s and %s shows no bare key and no wordless button', async (market, locale, expected) => {
  renderInOffers(<Texts />, { market, prepare: () => useLocaleStore.getState().setLocale(locale) });
  expect(await screen.findByText(expected)).toBeTruthy();
});
