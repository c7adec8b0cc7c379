import type { ModuleTexts } from '@/modules/shared/frame/createI18n';
import type { TextSource } from '@/modules/shared/locales/TextTable';
import { clientFooterLocales } from './clientFooterLocales';

const read = async (source: TextSource) => (typeof source === 'function' ? source() : source);

/** The texts of a module that shows the client footer, in the languages that the module has. */
export function withClientFooterTexts({ en, ...others }: ModuleTexts): ModuleTexts {
  const footers: Partial<ModuleTexts> = clientFooterLocales;
  const withFooter = Object.entries(others).map(([locale, own]) => [
    locale,
    async () => ({
      ...(await read(own)),
      ...(await read(footers[locale as keyof ModuleTexts] ?? {})),
    }),
  ]);
  return { en: { ...en, ...clientFooterLocales.en }, ...Object.fromEntries(withFooter) };
}
