/** A record with open fields: of the data layer, of a page configuration, of a screen's call. */
export type Fields = Readonly<Record<string, unknown>>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const hasFields = (value: unknown): value is Fields =>
  isRecord(value) && Object.keys(value).length > 0;

/** The records of a list; nothing for any other value. */
export const toRecords = (value: unknown): readonly Fields[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

/** The first value that is not empty, else the last one. Zero and false count as empty. */
export const firstFilled = (...values: unknown[]): unknown => values.find(Boolean) ?? values.at(-1);

export const pick = (from: Fields, names: readonly string[]): Fields =>
  Object.fromEntries(names.map((name) => [name, from[name]]));

/** The named fields that are not empty. */
export const pickFilled = (from: Fields, names: readonly string[]): Fields =>
  pick(
    from,
    names.filter((name) => from[name]),
  );

/** The value at the end of a path of own fields. */
export function follow(from: unknown, path: readonly string[]): unknown {
  let value = from;
  for (const name of path) value = isRecord(value) && Object.hasOwn(value, name) ? value[name] : undefined;
  return value;
}
