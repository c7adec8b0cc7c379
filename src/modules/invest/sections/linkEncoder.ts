const MARKER = '&link=';

/** A link that carries another one with a query of its own: that is encoded, or its parameters would pass for the outer one's. */
export function linkEncoder(link: string): string {
  const marker = link.indexOf(MARKER);
  const start = marker + MARKER.length;
  if (marker < 0 || !link.includes('?', start)) return link;
  return link.slice(0, start) + encodeURIComponent(link.slice(start));
}
