/*
 * Checks how one record is laid over another, with rows for plain fields, lists, lists inside list
 * elements, and values of different kinds.
 */
import { expect, it } from 'vitest';
import { doMergeArrayData } from './mergeArrayData';

it.each([
  [
    { a: 1, b: 1 },
    { b: 2, c: undefined },
    { a: 1, b: 2 },
  ],
  [
    { list: [{ category: 'na', name: 'na' }] },
    { list: [{ name: 'P1' }, { name: 'P2' }] },
    { list: [{ category: 'na', name: 'P1' }, { name: 'P2' }] },
  ],
  [{ list: [{ fields: ['b'] }, 1] }, { list: [{ fields: ['o'] }, 2] }, { list: [{ fields: ['o', 'b'] }, 2] }],
  [{ list: [{ fields: ['b'] }] }, { list: [{ fields: [] }] }, { list: [{ fields: [] }] }],
  [{ list: [1, 2] }, { list: 'none' }, { list: 'none' }],
  [{ a: 1 }, {}, { a: 1 }],
])('lays over %j: %j', (base, overlay, merged) => {
  // `toEqual` treats an undefined field like a missing one, so `c` may be absent from the merged
  // record.
  expect(doMergeArrayData(base, overlay)).toEqual(merged);
});
