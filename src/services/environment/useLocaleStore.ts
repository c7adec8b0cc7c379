/*
 * Holds the page's current locale, English at first, in a zustand store; setLocale neither checks
 * nor compares, so even an equal locale notifies the listeners.
 */
import { create } from 'zustand';
import { Locale } from './environment';
import { createInstanceId } from './instanceId';

interface LocaleState {
  instanceId: string;
  currentLocale: Locale;
  setLocale: (locale: Locale) => void;
  getLocale: () => Locale;
}

export const useLocaleStore = create<LocaleState>()((set, get) => ({
  instanceId: createInstanceId(),
  currentLocale: Locale.EN,
  setLocale: (currentLocale) => set({ currentLocale }),
  getLocale: () => get().currentLocale,
}));

console.log('useLocaleStore - instanceId', useLocaleStore.getState().instanceId);
