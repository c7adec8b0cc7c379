import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import type { TextTable } from '@/modules/shared/locales/TextTable';
import { footerEn } from '../locales/footer/en';

const toTable = (footer: TextTable) => ({ landing: { footer } });

/** The texts of the client footer, which reads them from the translations of the module that shows it. */
export const clientFooterLocales = {
  en: toTable(footerEn),
  'zh-CN': () => import('../locales/footer/zh-CN').then(({ footerZhCN }) => toTable(footerZhCN)),
  'zh-HK': () => import('../locales/footer/zh-HK').then(({ footerZhHK }) => toTable(footerZhHK)),
} satisfies ModuleTexts;
