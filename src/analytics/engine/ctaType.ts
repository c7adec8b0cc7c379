const QUICK_LINK = '.items-center.flex.flex-col.w-20.mx-2';

/** The kind of element that was clicked, in the words that the reports know. */
export function detectCtaType(element: Element): string {
  const type = element.getAttribute('type')?.toLowerCase();
  if (element.getAttribute('data-testid')?.includes('carousel')) return 'carousel';
  if (element.tagName === 'BUTTON' || type === 'button') return 'button';
  // The reports know the misspelt word.
  if (type === 'checkbox') return 'checkox';
  if (element.tagName !== 'A' && element.parentElement?.tagName !== 'A') return 'button';
  if (element.querySelector('.main-nav-icon')) return 'nav-link';
  if (element.querySelector(QUICK_LINK)) return 'quick-link';
  return element.lastElementChild?.tagName === 'IMG' ? 'icon' : 'link';
}
