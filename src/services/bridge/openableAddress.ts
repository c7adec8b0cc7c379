const OPENABLE_SCHEMES = new Set([
  'https:',
  'http:',
  'mailto:',
  'tel:',
  'duradaze:',
  // The phones' app stores.
  'market:',
  'itms-apps:',
  'itms-appss:',
  'appmarket:',
  'store:',
]);

const STARTS_WITH_SCHEME = /^[a-z][a-z\d+.-]*:/i;

/**
 * The one place that decides which addresses may be opened, since some come from texts, notices and links of others.
 * Answers the address to open (a path is resolved against the page) or undefined, after a console line that leaves the
 * address itself out: it may carry a script or a token.
 */
export function toOpenableAddress(
  address: string,
  options: { allowBlankPage?: boolean } = {},
): string | undefined {
  const text = address.trim();
  if (options.allowBlankPage && text === 'about:blank') return text;

  const scheme = schemeOf(text);
  if (!scheme || !OPENABLE_SCHEMES.has(scheme)) {
    console.warn(`Refused to open an address: ${scheme ?? 'not an address'}`);
    return undefined;
  }
  return STARTS_WITH_SCHEME.test(text) ? text : new URL(text, window.location.href).href;
}

/** Like `toOpenableAddress`, for what must be a page of the web: a frame's source, a form's action. */
export function toWebAddress(address: string | null | undefined): string | undefined {
  const openable = address ? toOpenableAddress(address) : undefined;
  return openable && /^https?:/i.test(openable) ? openable : undefined;
}

/** For a native view that opens an address and answers with a promise: a refused address becomes a rejection. */
export function requireOpenableAddress(address: string, options?: { allowBlankPage?: boolean }): string {
  const openable = toOpenableAddress(address, options);
  if (openable === undefined) throw new Error('ADDRESS_NOT_OPENABLE');
  return openable;
}

function schemeOf(text: string): string | undefined {
  if (!text) return undefined;
  try {
    return new URL(text, window.location.href).protocol;
  } catch {
    return undefined;
  }
}
