import { z } from 'zod';

// The catalogue is written by editors. One odd field or entry must not take the rest of it off the screen.

export const text = z.string().catch('');

export const optional = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

export const optionalText = optional(z.string());

/** Entries that cannot be read are left out. */
export const entriesOf = <Schema extends z.ZodType>(schema: Schema) =>
  z.array(z.unknown()).transform((entries) =>
    entries.flatMap((entry): z.output<Schema>[] => {
      const result = schema.safeParse(entry);
      return result.success ? [result.data] : [];
    }),
  );

/** What is no list counts as an empty one. */
export const listOf = <Schema extends z.ZodType>(schema: Schema) => entriesOf(schema).catch([]);

/** The fields of an answer; none when it is no record. */
export const readFields = (value: unknown) => z.record(z.string(), z.unknown()).catch({}).parse(value);

export const checkNonEmptyArr = (value: unknown): boolean => Array.isArray(value) && value.length > 0;
