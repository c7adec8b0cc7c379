import { offersLocales } from '@/modules/offers/locales/offersLocales';
import { withClientFooterTexts } from '@/modules/shared/client-footer/withClientFooterTexts';
import { en } from './en';

/** The texts of the module. Languages without a table show the English ones. */
export const holdingsTexts = withClientFooterTexts({
  en,
  'zh-CN': () => import('./zh-CN').then(({ zhCN }) => ({ ...zhCN, ...offersLocales.cnZh })),
  'zh-HK': () => import('./zh-HK').then(({ zhHK }) => zhHK),
  byMarket: {
    ae: { en: offersLocales.aeEn },
    sg: { en: offersLocales.sgEn },
    in: { en: offersLocales.inEn },
    cn: { en: offersLocales.cnEn },
  },
});
