import { readWords } from '@/design-system/text/SafeHtml';

const BLOCK_TAG_PATTERN = /<(?:div|p|ul|ol|li|h[1-6]|section|article|blockquote|table|tr|td|th)[\s/>]/i;
const STYLE_ATTRIBUTE = /\sstyle\s*=\s*(?:"[^"]*"|'[^']*')/gi;
/** Text on the line after a closing tag begins a paragraph. */
const TEXT_AFTER_CLOSING_TAG = /(<\/[a-z]+>)\n(?=[^\s<])/gi;

/** The back end writes some spaces as markers, also inside tags. */
const restoreSpaces = (text: string) =>
  text.replaceAll('\r\n', '\n').replaceAll('#__blank#', ' ').replaceAll('#__toNbsp#', '&nbsp;');

/** A letter of the back end as paragraphs; not yet sanitised. The hub's form spaces its blocks by itself. */
export function formatServiceNotificationBody(body: string, { isHubForm = false } = {}): string {
  const text = isHubForm ? restoreSpaces(body).replace(STYLE_ATTRIBUTE, '') : restoreSpaces(body);
  return text
    .replace(TEXT_AFTER_CLOSING_TAG, '$1\n\n')
    .split(/\n{2,}/)
    .map((piece) => piece.trim())
    .filter(Boolean)
    .map((piece, place, { length }) => {
      if (!BLOCK_TAG_PATTERN.test(piece)) return `<p>${piece.replaceAll('\n', '<br>')}</p>`;
      const spacing = isHubForm && place < length - 1 ? ' style="margin-bottom:12px"' : '';
      return `<div${spacing}>${piece}</div>`;
    })
    .join('\n');
}

export const formatHubNotificationBody = (body: string): string =>
  formatServiceNotificationBody(body, { isHubForm: true });

export const htmlToPlainText = (html: string): string => readWords(restoreSpaces(html));
