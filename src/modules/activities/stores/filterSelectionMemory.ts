import type { FilterSelection } from './filterSelection';

/** The client's last choices on each filter bar, by the bar's key. */
export const filterSelectionMemory = new Map<string, FilterSelection>();

export function clearFilterSelection(filterKey: string): void {
  filterSelectionMemory.delete(filterKey);
}
