type AddressParts = Pick<Location, 'search' | 'hash'>;

/** A parameter of the address's query, else of the query inside its hash route. */
export function readUrlParam({ search, hash }: AddressParts, name: string): string | undefined {
  const query = new URLSearchParams(search);
  if (query.has(name)) return query.get(name) ?? undefined;
  const start = hash.indexOf('?');
  if (start < 0) return undefined;
  return new URLSearchParams(hash.slice(start + 1)).get(name) ?? undefined;
}

/** A parameter of the page's address; an empty one is an empty text, a missing one is undefined. */
export function getUrlParam(name: string): string | undefined {
  return readUrlParam(window.location, name);
}
