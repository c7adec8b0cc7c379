/*
 * Feeds the reader errors of many shapes, then checks which messages go to the translator and what
 * remains when it throws.
 */
import { expect, it, vi } from 'vitest';
import { extractErrorMessages } from './errorMessages';

// Where a record has several sources, the expected list shows which one wins: filled `types` beat
// `message`, empty ones give way to it. An empty `message` in a record is kept, while entries
// without text are dropped.
it.each([
  [undefined, []],
  ['Required', ['Required']],
  [
    [{ message: 'One' }, { message: 2 }, null, { message: 'Three' }],
    ['One', 'Three'],
  ],
  [
    { message: 'First', types: { a: 'One', b: ['Two', false, { message: 'Three' }], c: false } },
    ['One', 'Two', 'Three'],
  ],
  [{ message: 'First', types: {} }, ['First']],
  [{ inner: [{ message: 'One' }], message: 'First' }, ['One']],
  [{ details: { a: { message: 'One' }, b: 'Two' }, message: 'First' }, ['One']],
  [{ message: ['One', 'Two'] }, ['One', 'Two']],
  [{ message: '', type: 'custom' }, ['']],
  [{ type: 'custom' }, []],
])('reads the messages of %o', (error, expected) => {
  expect(extractErrorMessages(error)).toEqual(expected);
});

it('translates keys only, and keeps what has no translation', () => {
  // Knows one key and returns others unchanged, as translators often do.
  const translate = vi.fn((key: string) => ({ 'form.required': 'Required field' })[key] ?? key);
  const error = ['form.required', 'form.unknown', 'Enter 1.5 or more', 'Required'].map((message) => ({
    message,
  }));
  expect(extractErrorMessages(error, translate)).toEqual([
    'Required field',
    'form.unknown',
    'Enter 1.5 or more',
    'Required',
  ]);
  // Only the two 'form.' messages qualify: 'Enter 1.5 or more' has a dot but also blanks, and
  // 'Required' has no dot.
  expect(translate).toHaveBeenCalledTimes(2);
});

it('keeps the message when translating fails', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const fail = () => {
    throw new Error('no texts');
  };
  expect(extractErrorMessages('form.required', fail)).toEqual(['form.required']);
  // The warning names both the key and the reason.
  expect(warn).toHaveBeenCalledWith('Failed to translate message: form.required', 'no texts');
});
