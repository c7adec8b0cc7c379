import { withClientFooterTexts } from '@/modules/shared/client-footer/withClientFooterTexts';
import { en } from './en';

/** The texts of the module, in every market. What a language's table lacks is shown in English. */
export const investLocales = withClientFooterTexts({
  en,
  'zh-CN': () => import('./zh-CN').then(({ zhCN }) => zhCN),
  'zh-HK': () => import('./zh-HK').then(({ zhHK }) => zhHK),
});
