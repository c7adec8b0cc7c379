import type { ModuleTexts } from '../frame/createI18n';
import type { TextTable } from '../locales/TextTable';
import { footerEn } from './locales/en';

const toTable = (footer: TextTable) => ({ landing: { footer } });

/** The texts of the client footer, which reads them from the translations of the module that shows it. */
export const clientFooterLocales = {
  en: toTable(footerEn),
  'zh-CN': () => import('./locales/zh-CN').then(({ footerZhCN }) => toTable(footerZhCN)),
  'zh-HK': () => import('./locales/zh-HK').then(({ footerZhHK }) => toTable(footerZhHK)),
} satisfies ModuleTexts;
