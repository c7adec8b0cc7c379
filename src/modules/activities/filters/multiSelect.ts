import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import { ALL } from '../stores/filterSelection';

export const withoutAll = (values: readonly string[]) => values.filter((value) => value !== ALL);

/** The chips that stand for these values: "ALL" alone when they mean everything. */
export function toChips(values: readonly string[], options: readonly FilterOption[]): string[] {
  const isEverything =
    values.includes(ALL) ||
    (values.length > 0 && options.every(({ value }) => value === ALL || values.includes(value)));
  return isEverything ? [ALL] : [...values];
}

/** The chips after a tap has turned `before` into `toggled`. A chip that is tapped while "ALL" is on takes its place. */
export function toggleChips(
  before: readonly string[],
  toggled: readonly string[],
  options: readonly FilterOption[],
): string[] {
  return toChips(before.includes(ALL) ? withoutAll(toggled) : toggled, options);
}

/** How many values are chosen; everything counts as no choice. */
export const countChosen = (values: readonly string[]) => (values.includes(ALL) ? 0 : values.length);

export function toMultiSelectLabel(
  values: readonly string[],
  options: readonly FilterOption[],
  title: string,
): string {
  const count = countChosen(values);
  if (count > 1) return title;
  return (count === 0 ? options[0] : options.find(({ value }) => value === values[0]))?.label ?? title;
}
