/** Stands in for every text that a market or language lacks. */
export const ENGLISH_TEXTS = {
  'content-feed': {
    customerNeedsTitle: 'Articles curated for your needs',
    more: 'MORE',
    less: 'LESS',
    contentFeedHeader: 'Latest Insights',
  },
  'invest-suggest': { dividerText: 'Diversify Your Portfolio' },
  holdingBanner: { defaultBannerTitle: 'Welcome to our DE Dazuvi App', defaultBannerCtaLabel: '' },
};

const greet = (defaultBannerTitle: string) => ({
  holdingBanner: { ...ENGLISH_TEXTS.holdingBanner, defaultBannerTitle },
});

const english = { offers: ENGLISH_TEXTS };
const bannerOnly = { offers: { holdingBanner: ENGLISH_TEXTS.holdingBanner } };

/** The mainland shows feed and suggestions without headings. */
const mainland = {
  ...ENGLISH_TEXTS,
  'content-feed': { customerNeedsTitle: '', more: '', less: '', contentFeedHeader: '' },
  'invest-suggest': { dividerText: '' },
};

/** By market and language. The module that shows the offers merges them into its own texts. */
export const offersLocales = {
  aeEn: english,
  cnEn: { offers: mainland },
  cnZh: { offers: { ...mainland, ...greet('欢迎体验Kestrova移动银行App') } },
  inEn: english,
  sgEn: english,
  sgZh: { offers: { ...ENGLISH_TEXTS, 'invest-suggest': { dividerText: '分散您的投资组合' } } },
  twEn: { offers: {} },
  twZh: { offers: {} },
  fkEn: bannerOnly,
  vnEn: bannerOnly,
  vnVi: { offers: greet('Chào mừng bạn đến với ứng dụng DE Dazuvi của chúng tôi') },
};
