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

/** The sizes that the sheet of the offers knows. */
const OFFER_SIZE = /^zv-offer-fs-(?:1[2-9]|2\d|3[0-2])$/;

const purifier = DOMPurify();

purifier.addHook('uponSanitizeAttribute', (element, attribute) => {
  if (attribute.attrName !== 'class') return;
  const sizes = attribute.attrValue.split(/\s+/).filter((name) => OFFER_SIZE.test(name));
  element.setAttribute('class', sizes.join(' '));
  attribute.forceKeepAttr = sizes.length > 0;
});

/** A margin below zero goes through the box that clips a text: it pulls this box, or what follows, over the page. */
purifier.addHook('afterSanitizeAttributes', (element) => {
  if (!element.hasAttribute('style') || !(element instanceof HTMLElement)) return;
  const { style } = element;
  const pulling = [...style].filter(
    (name) => name.startsWith('margin') && !/^(?:\d|auto)/.test(style.getPropertyValue(name)),
  );
  for (const name of pulling) style.removeProperty(name);
});

export const sanitizeHtml = (html: string): string => purifier.sanitize(html, TEXT_RULES);
