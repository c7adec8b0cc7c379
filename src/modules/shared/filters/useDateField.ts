import { useState } from 'react';
import { type DateParts, parseDateParts, toDateParts } from './filterDates';

interface DateFieldOptions {
  initialDate: Date | undefined;
  /** The message for these texts, or "". Asked at every drawing, so it may look at the other end of the range. */
  validate: (parts: DateParts) => string;
}

/** One end of a range. */
export interface DateField {
  parts: DateParts;
  /** Only while the texts are complete and there is no message. */
  date: Date | undefined;
  error: string;
  change: (part: keyof DateParts, text: string) => void;
  leave: (part: keyof DateParts, text: string) => void;
  /** Fills the three texts; without a date it empties them. */
  setDate: (date: Date | undefined) => void;
}

interface Entry {
  parts: DateParts;
  /** The texts that the message speaks of: a half-typed part is not judged. */
  checked?: DateParts;
}

function enter(parts: DateParts): Entry {
  return { parts, checked: parts };
}

function type(entry: Entry, part: keyof DateParts, text: string): Entry {
  const parts = { ...entry.parts, [part]: text };
  if (part === 'year') return text.length > 2 ? enter(parts) : { ...entry, parts };
  return text.length === 2 ? enter(parts) : { parts };
}

export function useDateField({ initialDate, validate }: DateFieldOptions): DateField {
  const [{ parts, checked }, setEntry] = useState(() => enter(toDateParts(initialDate)));
  const error = checked ? validate(checked) : '';
  return {
    parts,
    date: error ? undefined : parseDateParts(parts),
    error,
    change: (part, text) => setEntry((entry) => type(entry, part, text)),
    leave(part, text) {
      const padded = part !== 'year' && text.length === 1 ? `0${text}` : text;
      setEntry((entry) => enter({ ...entry.parts, [part]: padded }));
    },
    setDate: (date) => setEntry(enter(toDateParts(date))),
  };
}
