import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import type { Market } from '@/services/environment/environment';
import { en } from './en';
import { zhTW } from './zh-TW';

const ENGLISH: ModuleTexts = { en };

const taiwanEn = {
  ...en,
  pages: {
    ...en.pages,
    common: { commonErrorMsg: 'Sorry, we are unable to process your request, please try again later.' },
  },
};

/** What a market has beside the English table. A language without texts of its own still gets the shared screens'. */
const discoverResourceMap: Partial<Record<Market, ModuleTexts>> = {
  tw: { en: taiwanEn, 'zh-TW': zhTW },
  cn: { en, 'zh-CN': {} },
};

export const getDiscoverTexts = (market: Market): ModuleTexts => discoverResourceMap[market] ?? ENGLISH;
