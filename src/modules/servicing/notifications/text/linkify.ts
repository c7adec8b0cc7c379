import { notificationTextPatterns } from './notificationTextPatterns';

/** A whole link, or any other tag with its attributes. */
const MARKUP = /<a[\s>][\s\S]*?<\/a\s*>|<\/?[a-z](?:"[^"]*"|'[^']*'|[^"'>])*>/gi;

/** Tells whether a place of the text is neither in a link nor in a tag. */
function findPlainPlaces(html: string): (place: number) => boolean {
  const spans = [...html.matchAll(MARKUP)].map(
    (found) => [found.index, found.index + found[0].length] as const,
  );
  return (place) => !spans.some(([start, end]) => start <= place && place < end);
}

const toLink = (address: string, text: string) =>
  `<a href="${address.replaceAll('"', '&quot;')}">${text}</a>`;

/** Links the numbers that stand between spaces. `pattern` is the market's, and holds no capturing group. */
export function linkifyPhoneNumbers(html: string, pattern: RegExp): string {
  const isPlain = findPlainPlaces(html);
  const spaced = new RegExp(`(?:^|\\s)(?:${pattern.source})(?:\\s|$)`, pattern.flags);
  return html.replace(spaced, (found, place: number) =>
    found.length >= 3 && isPlain(place) ? ` ${toLink(`tel:${found.trim()}`, found.trim())} ` : found,
  );
}

export function linkifyEmails(html: string): string {
  const isPlain = findPlainPlaces(html);
  return html.replace(notificationTextPatterns.emailPattern, (address, _, place: number) =>
    isPlain(place) ? toLink(`mailto:${address}`, address) : address,
  );
}

/** Reads "[label](link)"; a part that lacks a bracket is empty. */
function parseLinkPair(piece: string): { label: string; link: string } {
  const label = /\[([^\]]*)\]/.exec(piece);
  const rest = label ? piece.slice(label.index + label[0].length) : piece;
  return { label: label?.[1] ?? '', link: /\(([^)]*)\)/.exec(rest)?.[1] ?? '' };
}

/** `pairs` are joined by "*#*"; each links the first plain occurrence of its label. */
export function applyLinkPairs(pairs: unknown, html: string): string {
  return String(pairs).split('*#*').map(parseLinkPair).reduce(linkLabel, html);
}

function linkLabel(html: string, { label, link }: ReturnType<typeof parseLinkPair>): string {
  if (!label || !link) return html;
  const isPlain = findPlainPlaces(html);
  let place = html.indexOf(label);
  while (place >= 0 && !isPlain(place)) place = html.indexOf(label, place + 1);
  return place < 0 ? html : html.slice(0, place) + toLink(link, label) + html.slice(place + label.length);
}
