/** A copy of an answer without its null fields, at any depth: the back end writes an absent field either way. */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) return answer.map(withoutNulls) as Answer;
  if (typeof answer !== 'object' || answer === null) return answer;
  const fields = Object.entries(answer).filter(([, value]) => value !== null);
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Answer;
}
