import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';

/** Among the values of a multi-select it means everything. */
export const ALL = 'ALL';

/** The key of the filter that asks for a range of days. Its first option is the range that it begins with. */
export const DATE_KEY = 'date';

export interface FilterConfigEntry {
  key: string;
  title: string;
  placeholder?: string;
  options: readonly FilterOption[];
  isMultiSelect?: boolean;
  /** A multi-select begins with everything chosen … */
  defaultSelectAll?: boolean;
  /** … returns to that when the bar's options change … */
  resetOnOptionsChange?: boolean;
  /** … and when the filter of this key gets another value. */
  resetOnChangeOf?: string;
  scrollableList?: boolean;
}

/** A multi-select holds a list of values. */
export type FilterChoice = FilterOption<string | readonly string[]>;
export type FilterSelection = Readonly<Partial<Record<string, FilterChoice>>>;

export interface FilterState {
  selection: FilterSelection;
  /** The keys that the client has chosen himself. */
  touched: readonly string[];
}

/** The value of a single choice; empty without one. */
export function readValue(choice: FilterChoice | undefined): string {
  return typeof choice?.value === 'string' ? choice.value : '';
}

/** The values of a multi-select; none without a choice. */
export function readValues(choice: FilterChoice | undefined): readonly string[] {
  return !choice || typeof choice.value === 'string' ? [] : choice.value;
}

/** Changes when the options do. The date's preset moves with the clock, which is no change. */
export function describeOptions(config: readonly FilterConfigEntry[]): string {
  return JSON.stringify(
    config.map(({ key, options }) => [
      key,
      key === DATE_KEY ? options.length : options.map(({ value }) => value),
    ]),
  );
}

function findDefault(
  entry: FilterConfigEntry,
  { selection, touched }: FilterState,
): FilterChoice | undefined {
  const { key, options, isMultiSelect, defaultSelectAll } = entry;
  const [first] = options;
  if (!isMultiSelect) return selection[key] ? undefined : first;
  if (!first || !defaultSelectAll || touched.includes(key)) return undefined;
  const everything = options.map(({ value }) => value);
  const isSame = everything.join() === readValues(selection[key]).join();
  return isSame ? undefined : { label: first.label, value: everything };
}

/** Forgets that the client chose the entries that are to be reset. The selection stays the same record unless it changes. */
function fillDefaults(
  state: FilterState,
  config: readonly FilterConfigEntry[],
  isReset: (entry: FilterConfigEntry) => boolean | undefined,
): FilterState {
  const touched = state.touched.filter((key) => !config.some((entry) => entry.key === key && isReset(entry)));
  let { selection } = state;
  for (const entry of config) {
    const choice = findDefault(entry, { selection, touched });
    if (choice) selection = { ...selection, [entry.key]: choice };
  }
  return { selection, touched };
}

/** For a bar that begins, or whose options have changed. A single choice stays, even when its option has gone. */
export function applyDefaults(state: FilterState, config: readonly FilterConfigEntry[]): FilterState {
  return fillDefaults(state, config, ({ resetOnOptionsChange }) => resetOnOptionsChange);
}

/** Always a new selection, so that choosing the same again loads again. */
export function applyChoice(
  { selection, touched }: FilterState,
  config: readonly FilterConfigEntry[],
  key: string,
  choice: FilterChoice,
): FilterState {
  const isOtherValue = selection[key]?.value !== choice.value;
  return fillDefaults(
    { selection: { ...selection, [key]: choice }, touched: [...touched, key] },
    config,
    ({ resetOnChangeOf }) => isOtherValue && resetOnChangeOf === key,
  );
}
