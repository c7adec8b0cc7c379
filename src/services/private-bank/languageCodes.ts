import { Locale } from '@/services/environment/environment';

/** How the back end names the languages that it speaks. */
const DXA_LANGUAGE_CODES: Partial<Record<Locale, string>> = {
  [Locale.EN]: 'en',
  [Locale.ZH_HK]: 'cn',
  [Locale.ZH_CN]: 'scn',
};

export function toDxaLanguageCode(locale: Locale): string {
  return DXA_LANGUAGE_CODES[locale] ?? 'en';
}

/** Also takes the name of a locale. A text that means neither gives none. */
export function fromDxaLanguageCode(text: string | null | undefined): Locale | undefined {
  const wanted = text?.toLowerCase();
  const locales = Object.keys(DXA_LANGUAGE_CODES) as Locale[];
  return locales.find((locale) => wanted === locale.toLowerCase() || wanted === DXA_LANGUAGE_CODES[locale]);
}
