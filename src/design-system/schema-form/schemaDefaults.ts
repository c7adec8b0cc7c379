/*
 * Walks a Zod schema and builds the value that a form starts with. The exported function checks
 * the schema and catches failures, while getDefault chooses by kind and calls back into it for
 * inner schemas. A nested schema thus has its own catch, and a failure costs that part alone.
 * Undefined means that there is no empty value to offer.
 */
import type { z } from 'zod';
import { describeFailure } from '@/services/logging/describeFailure';

/** The empty values of a form: what a schema holds before anybody typed. */
export function generateDefaultValuesFromSchema(schema: unknown): unknown {
  if (!isSchema(schema)) return undefined;
  const { def } = schema._zod;
  try {
    return getDefault(def);
  } catch (error) {
    const { message } = describeFailure(error);
    console.warn(`Failed to generate default value for schema type ${def.type}:`, message);
    return undefined;
  }
}

function isSchema(value: unknown): value is z.core.$ZodTypes {
  return typeof value === 'object' && value !== null && '_zod' in value;
}

function getDefault(def: z.core.$ZodTypes['_zod']['def']): unknown {
  switch (def.type) {
    case 'string':
      return '';
    case 'number':
      return 0;
    case 'boolean':
      return false;
    case 'array':
      return [];
    case 'optional':
    case 'nullable':
      return generateDefaultValuesFromSchema(def.innerType);
    case 'pipe': {
      // A transformed schema leads from its values, a preprocessed one to them.
      const values = generateDefaultValuesFromSchema(def.in);
      // A preprocessed number has a transform as its input, which gives undefined here, so the
      // output's 0 is taken.
      return values === undefined ? generateDefaultValuesFromSchema(def.out) : values;
    }
    case 'default':
    case 'prefault':
      // Reading this property runs a default that was given as a function, so it can throw into
      // the caller's catch.
      return def.defaultValue;
    case 'object':
      // Fields without an empty value are left out: a text "name" and a date "birthday" give a
      // record with "name" alone.
      return Object.fromEntries(
        Object.entries(def.shape)
          .map(([name, entry]) => [name, generateDefaultValuesFromSchema(entry)] as const)
          .filter(([, value]) => value !== undefined),
      );
    case 'union':
      return generateDefaultValuesFromSchema(def.options[0]);
    case 'enum':
      return Object.values(def.entries)[0];
    case 'literal':
      return def.values[0];
    default:
      return undefined;
  }
}
