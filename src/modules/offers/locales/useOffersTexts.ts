import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { ENGLISH_TEXTS } from './offersLocales';

type Texts = typeof ENGLISH_TEXTS;

/** A button needs a word; any other text may be empty on purpose. */
const NEVER_EMPTY = ['more', 'less'];

/** One group of the offers' texts, from the translations of the screen that shows them; English where those have none. */
export function useOffersTexts<Group extends keyof Texts>(group: Group): Texts[Group] {
  const { t } = useTranslation();
  return useMemo(() => {
    const entries = Object.entries(ENGLISH_TEXTS[group]).map(([key, english]) => {
      const text = t(`offers.${group}.${key}`, { defaultValue: english });
      return [key, !text && NEVER_EMPTY.includes(key) ? english : text];
    });
    return Object.fromEntries(entries);
  }, [t, group]);
}
