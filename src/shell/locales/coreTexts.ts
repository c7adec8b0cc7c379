import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import { en } from './en';

/** The shell's own texts. Languages without a table show the English ones. */
export const coreTexts: ModuleTexts = {
  en,
  'zh-CN': () => import('./zh-CN').then(({ zhCN }) => zhCN),
  'zh-HK': () => import('./zh-HK').then(({ zhHK }) => zhHK),
};
