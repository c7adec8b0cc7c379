/** One focusable thing of a component, in display order; callers may add fields of their own. */
export interface NavigationItem {
  id?: string;
  element?: HTMLElement | null;
  disabled?: boolean;
  hidden?: boolean;
}

export function isNavigable(item: NavigationItem | null | undefined): item is NavigationItem {
  return Boolean(item) && !item?.disabled && !item?.hidden;
}
