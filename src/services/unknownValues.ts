type Fields = Readonly<Record<string, unknown>>;

/** Whether what came from outside is a record, whose fields may then be looked at. */
export function isFields(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Empty for what is no text. */
export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');
