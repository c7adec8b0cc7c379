import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import { en } from './en';
import { zhTW } from './zh-TW';

const taiwanEn = {
  pages: {
    common: { commonErrorMsg: 'Sorry, we are unable to process your request, please try again later.' },
  },
};

/** The English table stands behind every market's own. A language without texts here still gets the shared screens'. */
export const discoverResourceMap: ModuleTexts = {
  en,
  'zh-CN': {},
  'zh-HK': {},
  'zh-TW': {},
  byMarket: { tw: { en: taiwanEn, 'zh-TW': zhTW } },
};
