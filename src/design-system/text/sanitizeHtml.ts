import DOMPurify, { type Config } from 'dompurify';

/** A form asks for secrets in the bank's name. */
const FORM_TAGS = 'form input textarea button select option optgroup datalist fieldset output'.split(' ');

/** For every text of a back end: it is words, lists, tables, links and pictures, and never a part of the application. */
export const TEXT_RULES = {
  // No drawings: their links would pass by the rules for links and replace the application's page.
  USE_PROFILES: { html: true },
  // A style sheet reaches the whole page, and the last four lay links, or themselves, over it.
  FORBID_TAGS: [...FORM_TAGS, 'style', 'map', 'area', 'canvas', 'dialog'],
  // Our own classes could place a text over the page, too.
  FORBID_ATTR: ['class', 'usemap'],
} satisfies Config;

/** Removes the styles that `isUnwanted` names, and leaves every other text as it came. */
function createPurifier(isUnwanted: (property: string, value: string) => boolean) {
  const purifier = DOMPurify();
  purifier.addHook('afterSanitizeAttributes', (element) => {
    if (!element.hasAttribute('style') || !(element instanceof HTMLElement)) return;
    const { style } = element;
    const unwanted = [...style].filter((name) => isUnwanted(name, style.getPropertyValue(name)));
    for (const name of unwanted) style.removeProperty(name);
  });
  return purifier;
}

/** A margin below zero goes through the box that clips a text: it pulls this box, or what follows, over the page. */
const blockPurifier = createPurifier(
  (name, value) => name.startsWith('margin') && !/^(?:\d|auto)/.test(value),
);

/** What moves a text out of its place, or paints around it. */
const REACHING_OUT =
  /^(?:position|margin|transform|translate|scale|rotate|offset|box-shadow|text-shadow|outline|filter|border-image)\b/;

/** Nothing can clip what stands in a line of other words, so it may not leave that line. */
const inlinePurifier = createPurifier((name) => REACHING_OUT.test(name));

export function sanitizeHtml(html: string, isInline = false): string {
  return (isInline ? inlinePurifier : blockPurifier).sanitize(html, TEXT_RULES);
}
