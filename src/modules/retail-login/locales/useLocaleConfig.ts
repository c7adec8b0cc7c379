import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import { BusinessUnit, type Market } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { cnEn } from './cnEn';
import { en } from './en';
import { aeEn, fkEn, hkEn, inEn, vnEn } from './marketsEn';
import { twEn } from './twEn';

type ResourceMap = Partial<Record<Market, ModuleTexts>>;

/** What markets say in their own English; it goes over the texts that they share. */
const byMarket = {
  ae: { en: aeEn },
  in: { en: inEn },
  cn: { en: cnEn },
  tw: { en: twEn },
  vn: { en: vnEn },
  fk: { en: fkEn },
  hk: { en: hkEn },
};

const english = { en, byMarket };

const RETAIL: ResourceMap = {
  ae: english,
  in: english,
  cn: { ...english, 'zh-CN': () => import('./cnZh').then(({ cnZh }) => cnZh) },
  tw: { ...english, 'zh-TW': () => import('./twZh').then(({ twZh }) => twZh) },
  vn: { ...english, vi: () => import('./vnVi').then(({ vnVi }) => vnVi) },
  fk: english,
};

/** Hong Kong has no Chinese texts of its own yet; naming the language brings those of the shared screens. */
const SMALL_BUSINESS: ResourceMap = { hk: { ...english, 'zh-HK': {} } };

export const textsOfOtherMarkets: ModuleTexts = { en };

/** The texts of the current business unit, by market. */
export function useLocaleConfig() {
  const { getBusinessUnit } = useEnvContext();
  return { getLocaleConfig: () => (getBusinessUnit() === BusinessUnit.SME ? SMALL_BUSINESS : RETAIL) };
}
