import { type DependencyList, useMemo } from 'react';
import { useAppLocaleSdk } from '@/services/bridge/useAppLocaleSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { isMember, Locale } from './environment';
import { getUrlParam } from './urlParams';
import { useLocaleStore } from './useLocaleStore';
import { useStoreListener } from './useStoreListener';

const store = useLocaleStore.getState();

function getPreDefinedLocale(): Locale {
  const named = getUrlParam('locale');
  return isMember(Locale, named) ? named : store.getLocale();
}

/** Calls back with the locale after every write to its store. */
function useSubscribeLocale(callback: (locale: Locale) => void, dependencies: DependencyList = []): void {
  useStoreListener(useLocaleStore, ({ currentLocale }) => callback(currentLocale), dependencies);
}

/** Reads and writes the locale without redrawing the caller. */
export function useLocale() {
  const appLocale = useAppLocaleSdk();
  return useMemo(
    () => ({
      getPreDefinedLocale,
      getLocale: store.getLocale,
      /** Takes a known, new locale and then has the phone app switch too; never rejects. */
      setLocale: async (locale: string | undefined): Promise<void> => {
        if (!isMember(Locale, locale) || locale === store.getLocale()) return;
        store.setLocale(locale);
        try {
          await appLocale.set(locale);
        } catch (error) {
          console.error('[SDK Error] AppLocale SDK Error', describeFailure(error));
        }
      },
      useSubscribeLocale,
    }),
    [appLocale],
  );
}
