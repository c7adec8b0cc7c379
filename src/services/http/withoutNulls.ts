/**
 * A copy of an answer without its null fields and null items, at any depth: the back end writes what is absent either
 * way. Some of its texts are JSON of their own, and are cleaned too. A field named `kept` stays as it came.
 */
export function withoutNulls<Answer>(answer: Answer, kept?: string): Answer {
  if (typeof answer === 'string') return cleanText(answer) as Answer;
  if (Array.isArray(answer))
    return answer.filter(isPresent).map((item) => withoutNulls(item, kept)) as Answer;
  if (!isRecord(answer)) return answer;
  const fields = Object.entries(answer).filter(([, value]) => isPresent(value));
  return Object.fromEntries(
    fields.map(([name, value]) => [name, name === kept ? value : withoutNulls(value, kept)]),
  ) as Answer;
}

const isPresent = (value: unknown): boolean => value !== null;

/** Not a file or a date, which have no fields to copy. */
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function cleanText(text: string): string {
  if (!/^\s*[[{]/.test(text) || !text.includes('null')) return text;
  try {
    return JSON.stringify(withoutNulls(JSON.parse(text)));
  } catch {
    return text;
  }
}
