import type { Locale, Market } from '@/services/environment/environment';
import { aeEn } from './aeEn';
import { cnEn } from './cnEn';
import { en } from './en';
import { fkEn } from './fkEn';
import { inEn } from './inEn';
import type { TextSource } from './TextTable';
import { twEn } from './twEn';
import { vnEn } from './vnEn';

type Tables = Partial<Record<Locale, TextSource>>;

/**
 * The texts of the shared screens: what every market shares, and what a market adds or words its own way. English comes
 * with the first page; the other languages are fetched when they are first shown.
 */
export const sharedModuleLocales: { everyMarket: Tables } & Partial<Record<Market, Tables>> = {
  everyMarket: {
    en,
    'zh-CN': () => import('./zhCn').then(({ zhCn }) => zhCn),
    'zh-HK': () => import('./zhHk').then(({ zhHk }) => zhHk),
  },
  ae: {
    en: aeEn,
    'zh-CN': () => import('./aeZhCn').then(({ aeZhCn }) => aeZhCn),
    'zh-HK': () => import('./aeZhHk').then(({ aeZhHk }) => aeZhHk),
  },
  in: { en: inEn },
  cn: { en: cnEn, 'zh-CN': () => import('./cnZh').then(({ cnZh }) => cnZh) },
  tw: { en: twEn, 'zh-TW': () => import('./twZh').then(({ twZh }) => twZh) },
  fk: { en: fkEn },
  vn: { en: vnEn, vi: () => import('./vnVi').then(({ vnVi }) => vnVi) },
};
