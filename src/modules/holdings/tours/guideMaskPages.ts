import { Locale } from '@/services/environment/environment';

const LANGUAGES: Partial<Record<Locale, string>> = {
  [Locale.EN]: 'En',
  [Locale.ZH_HK]: 'ZhHk',
  [Locale.ZH_CN]: 'ZhCn',
};

interface GuideMaskScreen {
  isTabletWidth: boolean;
  isLandscape: boolean;
}

/** The names of the guide's pictures for a language and a screen. Phones have one for all other languages. */
export function pickGuideMaskPages(
  locale: Locale,
  { isTabletWidth, isLandscape }: GuideMaskScreen,
): string[] {
  const language = LANGUAGES[locale];
  if (!isTabletWidth && !language) return ['guideMaskFallback'];
  const wideScreen = isLandscape ? 'Landscape' : 'Tablet';
  const screen = isTabletWidth ? wideScreen : 'Phone';
  return [1, 2, 3, 4, 5].map((page) => `guideMask${screen}${language ?? 'En'}${page}`);
}
