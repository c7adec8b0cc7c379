import DOMPurify from 'dompurify';
import { notificationTextPatterns } from './notificationTextPatterns';

/** An instance of its own: the hook must not reach the texts of other screens. */
const purifier = DOMPurify();

// The library lets "data:" pictures and films through, whatever addresses are allowed.
purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const isAddress = attribute.attrName === 'src' || attribute.attrName === 'href';
  if (isAddress && /^\s*data:/i.test(attribute.attrValue)) attribute.keepAttr = false;
});

const RULES = {
  ALLOWED_URI_REGEXP: notificationTextPatterns.allowedUriForDescription,
  // No drawings: their links would pass by the link rule and replace the application's page.
  USE_PROFILES: { html: true },
  // A style sheet reaches the whole page, and a form asks for secrets in the bank's name.
  FORBID_TAGS: ['style', 'form', 'input', 'textarea', 'button', 'select'],
};
const LETTER_RULES = { ...RULES, ADD_ATTR: ['target'], FORBID_ATTR: ['style'] };

export function sanitizeNotice(html: string, isLetter: boolean): string {
  return purifier.sanitize(html, isLetter ? LETTER_RULES : RULES);
}
