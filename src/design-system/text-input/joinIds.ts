/** A list of element ids for an aria attribute, each once, so that nothing is read twice; none when it is empty. */
export function joinIds(...ids: (string | false | null | undefined)[]): string | undefined {
  const parts = ids.flatMap((id) => (id ? id.split(' ') : []));
  return [...new Set(parts)].join(' ') || undefined;
}
