import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';

/** The chosen option of each filter of a bar. */
export type FilterSelection = Readonly<Partial<Record<string, FilterOption>>>;

/** By the bar's key, so that a bar that is drawn anew finds its choices again. */
export const filterSelectionMemory = new Map<string, FilterSelection>();

export function clearFilterSelection(filterKey: string): void {
  filterSelectionMemory.delete(filterKey);
}
