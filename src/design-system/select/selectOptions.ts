import type { ReactNode } from 'react';
import { groupInOrder } from '@/services/formatting/groupInOrder';

export interface SelectOption {
  id: string;
  /** Found by the search and sorted into the index; also the text of a chip. */
  label: string;
  subLabel?: string;
  icon?: ReactNode;
  disabled?: boolean;
}

/** A value as a list of ids; an empty id counts as nothing chosen. */
export function toIds(value: string | readonly string[] | undefined): string[] {
  if (typeof value === 'string') return value ? [value] : [];
  return [...(value ?? [])];
}

/** The chosen options, in the order of all options. */
export function pickOptions(options: readonly SelectOption[], ids: readonly string[]): SelectOption[] {
  return options.filter((option) => ids.includes(option.id));
}

export function hasSameIds(a: readonly string[], b: readonly string[]): boolean {
  return a.length === b.length && a.every((id) => b.includes(id));
}

export function filterOptions(options: readonly SelectOption[], search: string): SelectOption[] {
  const wanted = search.trim().toLowerCase();
  return options.filter(({ label, subLabel = '' }) =>
    [label, subLabel].some((text) => text.toLowerCase().includes(wanted)),
  );
}

/** The options by the first letter of their labels, the letters in the order of the alphabet. */
export function groupOptionsByLetter(options: readonly SelectOption[]): [string, SelectOption[]][] {
  return groupInOrder(options, getFirstLetter).sort(([a], [b]) => a.localeCompare(b));
}

export function getUniqueLetters(options: readonly SelectOption[]): string[] {
  return groupOptionsByLetter(options).map(([letter]) => letter);
}

/** By characters, not by halves of them. */
function getFirstLetter({ label }: SelectOption): string {
  const [first = ''] = label;
  return first.toUpperCase();
}
