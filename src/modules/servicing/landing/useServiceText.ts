import { useTranslation } from 'react-i18next';

/** Words a service's title or description: a key of the module's texts, or the back end's own words, which stay as they are. */
export function useServiceText() {
  const { t, i18n } = useTranslation();
  return (text = ''): string => (i18n.exists(text, { nsSeparator: false }) ? t(text) : text);
}
