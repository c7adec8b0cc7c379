import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import { en } from './en';

/** The texts of the log-in module. Languages without a table show the English ones. */
export const dxaLoginTexts: ModuleTexts = {
  en,
  'zh-CN': () => import('./zh-CN').then(({ zhCN }) => zhCN),
  'zh-HK': () => import('./zh-HK').then(({ zhHK }) => zhHK),
};
