import { withClientFooterTexts } from '@/modules/shared/client-footer/withClientFooterTexts';
import { servicingEn } from './en';

/** The texts of the module, in every market. Languages without a table show the English ones. */
export const servicingTexts = withClientFooterTexts({
  en: servicingEn,
  'zh-CN': () => import('./zh-CN').then(({ servicingCnZh }) => servicingCnZh),
  'zh-HK': () => import('./zh-HK').then(({ servicingHkZh }) => servicingHkZh),
});
