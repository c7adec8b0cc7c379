import DOMPurify, { type Config } from 'dompurify';

/** For every text of a back end: it is words, lists, tables, links and pictures, and never a part of the application. */
export const TEXT_RULES = {
  // No drawings: their links would pass by the rules for links and replace the application's page.
  USE_PROFILES: { html: true },
  FORBID_TAGS: [
    // A style sheet reaches the whole page.
    'style',
    // A form asks for secrets in the bank's name.
    ...[
      'form',
      'input',
      'textarea',
      'button',
      'select',
      'option',
      'optgroup',
      'datalist',
      'fieldset',
      'output',
    ],
    // These lay links, or themselves, over the page.
    ...['map', 'area', 'canvas', 'dialog'],
  ],
  // Our own classes could place a text over the page, too.
  FORBID_ATTR: ['class', 'usemap'],
} satisfies Config;

/** What moves a text out of its place, or paints around it. */
const REACHING_OUT =
  /^(?:position|margin|transform|translate|scale|rotate|offset|box-shadow|text-shadow|outline|filter|border-image)\b/;

/** Nothing can clip what stands in a line of other words, so it may not leave that line. */
const inlinePurifier = DOMPurify();
inlinePurifier.addHook('afterSanitizeAttributes', (element) => {
  if (!element.hasAttribute('style') || !(element instanceof HTMLElement)) return;
  const reachingOut = [...element.style].filter((property) => REACHING_OUT.test(property));
  for (const property of reachingOut) element.style.removeProperty(property);
});

export function sanitizeHtml(html: string, isInline = false): string {
  return (isInline ? inlinePurifier : DOMPurify).sanitize(html, TEXT_RULES);
}
