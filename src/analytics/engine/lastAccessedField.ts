/*
 * Decides whether a click concerns a form field, and finds a name for that field. The check
 * compares tags and classes close to the element; the lookup climbs from the element through its
 * ancestors until an id leads to a text. Both read the page as it is at the time of the call and
 * keep no state.
 */
import { ANALYTICS_ID, LAST_ACCESSED_FIELD_CRITERIA } from '../AnalyticsConstants';
import type { AnalyticsEventRule } from '../AnalyticsPageConfig';
import type { ConfigurationService } from '../ConfigurationService';
import { findByAttribute } from './elements';

/**
 * Step 0 is the element itself, so up to eleven elements are tried.
 */
const ANCESTORS = 10;
const { LAST_ACCESSED_FIELD } = ANALYTICS_ID;

/** Whether a click on the element touches a form field. */
export function isLastAccessedFieldTarget(element: Element, { Constants }: ConfigurationService): boolean {
  const { TAGS = [], CLASSES = [] } = Constants.LAST_ACCESSED_FIELD_CRITERIA ?? {};
  const tags: readonly string[] = [...LAST_ACCESSED_FIELD_CRITERIA.TAGS, ...TAGS];
  const classes: readonly string[] = [...LAST_ACCESSED_FIELD_CRITERIA.CLASSES, ...CLASSES];
  const around = [element, element.parentElement, element.firstElementChild];
  // Classes are compared as parts of this joined text, so a listed "field" would also match
  // "text-field-box".
  const classText = around.map((place) => place?.getAttribute('class') ?? '').join(' ');
  return tags.includes(element.tagName.toLowerCase()) || classes.some((name) => classText.includes(name));
}

function readFieldId(element: Element): string | undefined {
  const parent = element.parentElement;
  // The order decides: an id on the previous sibling wins over the element's own.
  const around = [
    element.previousElementSibling,
    element,
    element.firstElementChild,
    parent,
    parent?.firstElementChild,
    element.nextElementSibling,
  ];
  return around.map((place) => place?.getAttribute(LAST_ACCESSED_FIELD)).find(Boolean) ?? undefined;
}

/** The name of the field at or around the element: that of its rule, else its visible text. */
export function findLastAccessedFieldText(element: Element, rules: readonly AnalyticsEventRule[]): string {
  let place: Element | null = element;
  for (let step = 0; place && step <= ANCESTORS; step += 1, place = place.parentElement) {
    const id = readFieldId(place);
    if (!id) continue;
    // The last rule with the id counts. Without a text there, the first element in the document
    // with that id supplies its content; if that is empty too, the climb goes on.
    const ruleText = rules.findLast(({ analyticsID }) => analyticsID === id)?.data?.customLinkText;
    const text = String(ruleText || findByAttribute(LAST_ACCESSED_FIELD, id)?.textContent || '');
    if (text) return text.replace(/[\r\n\t\f\v]/g, ' ').trim();
  }
  return '';
}
