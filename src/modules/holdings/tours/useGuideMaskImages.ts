import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { pickGuideMaskPages } from './guideMaskPages';

/** By file. Only those that are shown are fetched. */
const addresses: Readonly<Record<string, string>> = import.meta.glob('@/assets/holdings/guide-mask/*.png', {
  eager: true,
  query: '?url',
  import: 'default',
});

/** The pictures of the guide for the client's language and screen. */
export function useGuideMaskImages(): string[] {
  const locale = useLocaleStore((state) => state.currentLocale);
  const isTabletWidth = useMediaQuery({ minWidth: 768, maxWidth: 1366 });
  const isLandscape = useMediaQuery({ query: '(orientation: landscape)' });
  return pickGuideMaskPages(locale, { isTabletWidth, isLandscape }).flatMap(
    (page) => addresses[`/src/assets/holdings/guide-mask/${page}.png`] ?? [],
  );
}
