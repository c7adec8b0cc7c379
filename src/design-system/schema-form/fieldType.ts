export type FieldType = 'checkbox' | 'number' | 'date' | 'email' | 'pass' | 'text';

/** Parts of field names that tell what a field holds; the first row that fits counts. */
const NAME_PARTS: readonly [FieldType, readonly string[]][] = [
  ['email', ['email']],
  ['pass', ['pass', 'pwd']],
  ['date', ['date', 'birthday', 'dob']],
  ['number', ['age', 'count', 'amount']],
  ['checkbox', ['agree', 'accept', 'enable', 'active', 'checked']],
];

export function inferFieldType(name: string, value: unknown): FieldType {
  if (typeof value === 'boolean') return 'checkbox';
  if (typeof value === 'number') return 'number';
  if (value instanceof Date) return 'date';
  const lowerCased = name.toLowerCase();
  return NAME_PARTS.find(([, parts]) => parts.some((part) => lowerCased.includes(part)))?.[0] ?? 'text';
}

/** What an input is given while its field has no value. */
export function getDefaultValue(value: unknown, type: FieldType | 'radio' = 'text'): unknown {
  if (value !== undefined && value !== null) return value;
  if (type === 'checkbox' || type === 'radio') return false;
  return type === 'number' || type === 'date' ? undefined : '';
}
