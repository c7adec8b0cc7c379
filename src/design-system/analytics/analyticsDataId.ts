const SEPARATORS = /[^a-zA-Z0-9]+/g;

/**
 * Turns a visible text into the tail of an analytics id: letters, digits and hyphens only, never empty, and the same
 * for the same text. Characters that have no Latin form, such as Chinese ones, stand by their code.
 */
export function generateAnalyticsDataId(text?: string | null): string {
  const latin = (text ?? '')
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .replace(/[đĐ]/g, 'd')
    .replace(/[^\p{ASCII}]/gu, (character) =>
      /[\p{L}\p{N}]/u.test(character) ? `u${character.codePointAt(0)?.toString(16)}` : ' ',
    );
  return latin.replace(SEPARATORS, ' ').trim().replaceAll(' ', '-').toLowerCase() || 'untitled';
}
