/*
 * Pins the value that a form starts with for various kinds of Zod schema, and what happens when a
 * schema's default throws. The table runs real schemas through the generator, with a plain object
 * as the counterexample.
 */
import { expect, it, vi } from 'vitest';
import { z } from 'zod';
import { generateDefaultValuesFromSchema } from './schemaDefaults';

// A schema's limits do not shape its empty value: a number of at least 5 still starts at 0. A
// number that is transformed to text starts as the number 0, since the form holds what goes into
// the transform.
it.each([
  ['a text', z.email(), ''],
  ['a number', z.int().min(5), 0],
  ['a flag', z.boolean(), false],
  ['a list', z.array(z.string()), []],
  ['a date', z.date(), undefined],
  ['an optional text', z.string().optional(), ''],
  ['a nullable number', z.number().nullable(), 0],
  ['a refined text', z.string().refine((text) => text !== ''), ''],
  ['a transformed number', z.number().transform(String), 0],
  ['a preprocessed number', z.preprocess(Number, z.number()), 0],
  ['a value with a default', z.string().default(() => 'sg'), 'sg'],
  ['one of two kinds', z.union([z.number(), z.string()]), 0],
  ['an enumeration', z.enum(['sms', 'token']), 'sms'],
  ['a literal', z.literal('v2'), 'v2'],
  ['a record', z.object({ name: z.string(), birthday: z.date() }), { name: '' }],
  [
    'one of two records',
    z.discriminatedUnion('kind', [z.object({ kind: z.literal('a') }), z.object({ kind: z.literal('b') })]),
    { kind: 'a' },
  ],
  ['any other kind', z.bigint(), undefined],
  ['no schema', { type: 'string' }, undefined],
])('starts %s empty', (_, schema, expected) => {
  expect(generateDefaultValuesFromSchema(schema)).toEqual(expected);
});

it('goes on without a default that fails', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const fails = z.string().default(() => {
    throw new Error('no default');
  });
  // The failing field is left out and its neighbour keeps its value, because the fields are
  // generated by separate calls.
  expect(generateDefaultValuesFromSchema(z.object({ name: z.string(), fails }))).toEqual({ name: '' });
  expect(warn).toHaveBeenCalledWith(
    'Failed to generate default value for schema type default:',
    'no default',
  );
});
