export type ChatLocale = 'en' | 'zh-Hant' | 'zh-Hans';

/** The chat speaks English and both forms of Chinese. */
export function toChatLocale(language = ''): ChatLocale {
  const text = language.trim().toLowerCase();
  const [first, second = ''] = text.split(/[-_]/);
  if (first !== 'zh') return 'en';
  return ['hk', 'tw'].includes(second) || text.includes('hant') ? 'zh-Hant' : 'zh-Hans';
}
