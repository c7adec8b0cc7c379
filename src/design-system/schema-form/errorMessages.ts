/*
 * Reduces an error of unknown shape to a flat list of texts, then passes each through the
 * translator if it looks like a key. Nothing is assumed about the input: what cannot be read
 * yields an empty list.
 */
import { describeFailure } from '@/services/logging/describeFailure';
import { isFields } from '@/services/unknownValues';

export type Translate = (key: string) => string;

/** The messages of a field's error, translated, whatever form the error has. */
export function extractErrorMessages(error: unknown, translate?: Translate): string[] {
  return readMessages(error).map((message) => translateMessage(message, translate));
}

function readMessages(error: unknown): string[] {
  if (typeof error === 'string') return error ? [error] : [];
  if (Array.isArray(error)) return readEntries(error);
  if (!isFields(error)) return [];

  const { types, inner, details, message } = error;
  // Ordered from the most detailed source to the plainest.
  const sources = [
    isFields(types) ? Object.values(types).flatMap(processErrorTypeItem) : [],
    Array.isArray(inner) ? readEntries(inner) : [],
    isFields(details) ? readEntries(Object.values(details)) : [],
    Array.isArray(message) ? message.filter(isText) : [message].filter(isText),
  ];
  // Sources are never merged: `types` of { a: 'One' } beside the message 'First' give only 'One'.
  return sources.find((messages) => messages.length > 0) ?? [];
}

/** The messages of one failed check. */
function processErrorTypeItem(item: unknown): string[] {
  if (isText(item)) return [item];
  // Lists may mix texts and records: ['Two', false, { message: 'Three' }] gives 'Two' and 'Three'.
  if (Array.isArray(item)) return item.flatMap((entry) => (isText(entry) ? [entry] : readEntries([entry])));
  return readEntries([item]).filter(Boolean);
}

function readEntries(entries: readonly unknown[]): string[] {
  // Bare strings are dropped here too; only a record's `message` counts.
  return entries.map((entry) => (isFields(entry) ? entry.message : undefined)).filter(isText);
}

function isText(value: unknown): value is string {
  return typeof value === 'string';
}

/** A message with a dot and without a blank is the key of a text. */
function translateMessage(message: string, translate?: Translate): string {
  if (!translate || !message.includes('.') || message.includes(' ')) return message;
  try {
    // An empty translation falls back to the key, so the error stays visible.
    return translate(message) || message;
  } catch (error) {
    // `FormItem` translates while rendering, so an exception passing through here would break the
    // form instead of one text.
    console.warn(`Failed to translate message: ${message}`, describeFailure(error).message);
    return message;
  }
}
