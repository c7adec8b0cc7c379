import { createInstance, type i18n } from 'i18next';
import { Locale, type Market } from '@/services/environment/environment';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { sharedModuleLocales } from '../locales/sharedModuleLocales';
import type { TextSource, TextTable } from '../locales/TextTable';
import { fetchCode } from './fetchCode';

/**
 * The texts of a module by language. English is complete and comes with the module's code, since it stands in for every
 * text and language that is missing. The others are best fetched when they are first shown:
 *
 *   { en, 'zh-CN': () => import('./zh-CN').then(({ zhCN }) => zhCN) }
 */
export interface ModuleTexts extends Readonly<TextsByLanguage> {
  readonly en: TextTable;
  /** What a market adds to a language of the module, or words otherwise. */
  readonly byMarket?: Partial<Record<Market, TextsByLanguage>>;
}

type TextsByLanguage = Partial<Record<Locale, TextSource>>;

export interface ModuleTranslations {
  i18n: i18n;
  /** Settles when the texts of the first language have come; undefined when they are there from the start. */
  loading: Promise<void> | undefined;
}

const NAMESPACE = 'translation';

/** Neither types nor linter see a misspelt key. A key that may be missing, such as a back end's title, names a `defaultValue`. */
const REPORTS_MISSING_TEXTS = import.meta.env.DEV || import.meta.env.VITE_TEST_BUILD === 'Y';

/**
 * Builds the translations of a module for a market, with the shared screens' texts. They follow the application's locale
 * for the life of the page, so they are built once: `useInitI18n` keeps them.
 */
export function createI18n(texts: ModuleTexts, market: Market): ModuleTranslations {
  const { getLocale } = useLocaleStore.getState();
  const instance = createInstance();
  void instance.init({
    resources: {},
    lng: Locale.EN,
    fallbackLng: Locale.EN,
    interpolation: { escapeValue: false },
    saveMissing: REPORTS_MISSING_TEXTS,
    missingKeyHandler: (_languages, _namespace, key, _text, _update, options) => {
      if (options.defaultValue === undefined) console.error('Missing text:', key);
    },
  });

  const add = (locale: Locale, tables: readonly TextTable[]) => {
    for (const table of tables) instance.addResourceBundle(locale, NAMESPACE, table, true, true);
  };

  /** Switches the language, at once when its texts are there. Until they have come, the last language stays. */
  const show = (locale: Locale): Promise<void> | undefined => {
    const own = texts[locale];
    if (own && !instance.hasResourceBundle(locale, NAMESPACE)) {
      const { everyMarket, [market]: ofMarket } = sharedModuleLocales;
      const sources = [
        own,
        texts.byMarket?.[market]?.[locale],
        everyMarket[locale],
        ofMarket?.[locale],
      ].filter((source) => source !== undefined);
      if (!sources.every(isTable)) {
        return fetchCode(() => Promise.all(sources.map((source) => (isTable(source) ? source : source()))))
          .then((tables) => {
            add(locale, tables);
            if (getLocale() === locale) void instance.changeLanguage(locale);
          })
          .catch((error) => {
            console.error('Texts not loaded:', locale, describeFailure(error));
            window.addEventListener('online', () => void show(getLocale()), { once: true });
          });
      }
      add(locale, sources);
    }
    if (instance.language !== locale) void instance.changeLanguage(locale);
    return undefined;
  };

  show(Locale.EN);
  useLocaleStore.subscribe(({ currentLocale }) => void show(currentLocale));
  return { i18n: instance, loading: show(getLocale()) };
}

function isTable(source: TextSource): source is TextTable {
  return typeof source !== 'function';
}
