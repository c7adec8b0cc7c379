import { withClientFooterTexts } from '@/modules/shared/client-footer/withClientFooterTexts';
import { en } from './en';

/** The texts of the module, in every market. Languages without a table show the English ones. */
export const activitiesLocales = withClientFooterTexts({
  en,
  'zh-CN': () => import('./zh-CN').then(({ zhCN }) => zhCN),
  'zh-HK': () => import('./zh-HK').then(({ zhHK }) => zhHK),
});
