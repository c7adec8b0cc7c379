/**
 * Sizes icons from the custom properties on each svg: up to a viewport of 402px they scale with
 * it, so 16 becomes about 14.9px at 375px.
 */
export const RESPONSIVE_ICON_CLASS = 'nalvo-icon-responsive-size';

const STYLE_ELEMENT_ID = 'nalvo-icons-responsive';

const RULE = `
.${RESPONSIVE_ICON_CLASS} {
  width: calc(var(--icon-width) * 1px);
  height: calc(var(--icon-height) * 1px);
}
@media (max-width: 402px) {
  .${RESPONSIVE_ICON_CLASS} {
    width: calc(var(--icon-width) / 402 * 100vw);
    height: calc(var(--icon-height) / 402 * 100vw);
  }
}`;

/** Puts the rule that sizes all icons into the page, once. */
export function placeResponsiveIconRule(): void {
  // Does nothing without a DOM, or when the element's id is already in the page.
  if (typeof document === 'undefined' || document.getElementById(STYLE_ELEMENT_ID)) return;
  const element = document.createElement('style');
  element.id = STYLE_ELEMENT_ID;
  element.textContent = RULE;
  document.head.append(element);
}
