/**
 * Small wrappers around the DOM's focus functions for the keyboard code. The two that set focus
 * return whether there was an element to call, not whether it took the focus.
 */
export const focusUtils = {
  focusById(id: string): boolean {
    const element = document.getElementById(id);
    if (!(element instanceof HTMLElement)) return false;
    element.focus();
    return true;
  },

  focusElement(element: HTMLElement | null | undefined, options?: FocusOptions): boolean {
    if (!element) return false;
    element.focus(options);
    return true;
  },

  getFocusedElement(): Element | null {
    return document.activeElement;
  },

  // Looks at the element's own attributes and computed style; a tabindex is not considered.
  isFocusable(element: Element): boolean {
    if (element.hasAttribute('disabled') || element.getAttribute('aria-disabled') === 'true') return false;
    const { display, visibility } = window.getComputedStyle(element);
    return display !== 'none' && visibility !== 'hidden';
  },
};
