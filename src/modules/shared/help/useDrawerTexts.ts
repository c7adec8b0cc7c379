import { useTranslation } from 'react-i18next';

/** The texts of the help drawer. What a market's drawer shows is what its table holds. */
export function useDrawerTexts() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.useful-link-drawer' });
  return {
    t,
    /** Whether the market's table holds the text, or the group of texts. */
    has: (key: string): boolean => Boolean(t(key, { defaultValue: '', returnObjects: true })),
  };
}
