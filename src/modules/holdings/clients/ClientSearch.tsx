import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SearchBar } from '@/design-system/search-bar/SearchBar';

const TYPING_PAUSE = 300;

/** Searches when the typing pauses, and at once by its buttons. */
export function ClientSearch({ onSearch }: { onSearch: (query: string) => void }) {
  const { t } = useTranslation();
  const [{ text, isDue }, setEntry] = useState({ text: '', isDue: false });
  const searchNow = (query: string) => {
    setEntry({ text: query, isDue: false });
    onSearch(query);
  };

  const searchAfterPause = useEffectEvent(searchNow);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => searchAfterPause(text), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text, isDue]);

  return (
    <SearchBar
      variant="page"
      placeholder={t('pages.clientManagement.searchPlaceholder')}
      value={text}
      onChange={({ target }) => setEntry({ text: target.value, isDue: true })}
      onSearchClick={() => searchNow(text)}
      onClear={() => searchNow('')}
    />
  );
}
