import type { Locale } from '@/services/environment/environment';
import type { ModuleTexts } from '../frame/createI18n';
import type { TextSource } from '../locales/TextTable';
import { clientFooterLocales } from './clientFooterLocales';

const read = async (source: TextSource) => (typeof source === 'function' ? source() : source);

/** The texts of a module that shows the client footer, in the languages that the module has. */
export function withClientFooterTexts({ en, byMarket, ...others }: ModuleTexts): ModuleTexts {
  const footers: Partial<ModuleTexts> = clientFooterLocales;
  const withFooter = Object.entries(others).map(([locale, own]) => [
    locale,
    async () => ({
      ...(await read(own)),
      ...(await read(footers[locale as Locale] ?? {})),
    }),
  ]);
  return { en: { ...en, ...clientFooterLocales.en }, byMarket, ...Object.fromEntries(withFooter) };
}
