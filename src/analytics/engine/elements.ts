import { ANALYTICS_ID } from '../AnalyticsConstants';

type Place = Element | null | undefined;

const { COMMON, CLOSEST_CHECK } = ANALYTICS_ID;

/** The element, its parent, and the same of the focused element: a click may land beside the marked one. */
const placesAround = (element: Place): Place[] => {
  const focused = document.activeElement;
  return [element, element?.parentElement, focused, focused?.parentElement];
};

const findFirst = <T>(places: readonly Place[], read: (place: Element) => T | null): T | undefined => {
  for (const place of places) {
    const found = place && read(place);
    if (found) return found;
  }
  return undefined;
};

/** An attribute near a clicked element, or on a marked element around it. */
export function getAnalyticsAttribute(element: Place, name: string): string | undefined {
  const around = () => element?.closest(`[${name}][${CLOSEST_CHECK}="yes"]`)?.getAttribute(name);
  return findFirst(placesAround(element), (place) => place.getAttribute(name)) || around() || undefined;
}

/** The first result of a lookup with each attribute that may carry an analytics id. */
export function checkWithCommonIds<T>(lookup: (attribute: string) => T | undefined): T | undefined {
  for (const attribute of COMMON) {
    const found = lookup(attribute);
    if (found) return found;
  }
  return undefined;
}

/** The marked element that a click counts for. */
export const findCtaElement = (target: Element): Element | undefined =>
  checkWithCommonIds((attribute) =>
    findFirst(placesAround(target), (place) => (place.hasAttribute(attribute) ? place : null)),
  );

/** The analytics id of the focused element. */
export const findCommonIds = (): string | undefined =>
  checkWithCommonIds((attribute) => findFirst(placesAround(null), (place) => place.getAttribute(attribute)));

/** The element with an attribute of that value. Values may hold any character, so they stay out of the selector. */
export const findByAttribute = (attribute: string, value: string): Element | undefined =>
  [...document.querySelectorAll(`[${attribute}]`)].find(
    (element) => element.getAttribute(attribute) === value,
  );

export const getElementByCommonIds = (id: string): Element | undefined =>
  checkWithCommonIds((attribute) => findByAttribute(attribute, id));
