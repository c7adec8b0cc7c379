import DOMPurify from 'dompurify';
import { TEXT_RULES } from '@/design-system/text/sanitizeHtml';
import { notificationTextPatterns } from './notificationTextPatterns';

/** An instance of its own: the hook must not reach the texts of other screens. */
const purifier = DOMPurify();

// The library lets "data:" pictures and films through, whatever addresses are allowed.
purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const isAddress = attribute.attrName === 'src' || attribute.attrName === 'href';
  if (isAddress && /^\s*data:/i.test(attribute.attrValue)) attribute.keepAttr = false;
});

const RULES = { ...TEXT_RULES, ALLOWED_URI_REGEXP: notificationTextPatterns.allowedUriForDescription };
const LETTER_RULES = { ...RULES, ADD_ATTR: ['target'], FORBID_ATTR: [...TEXT_RULES.FORBID_ATTR, 'style'] };

export function sanitizeNotice(html: string, isLetter: boolean): string {
  return purifier.sanitize(html, isLetter ? LETTER_RULES : RULES);
}
