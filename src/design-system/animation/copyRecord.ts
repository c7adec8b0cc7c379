const EMBEDDED_PICTURE = /^data:(image\/\w+);base64,/;

/** For the life of the page, like the records that hold the pictures. */
const addresses = new Map<string, string>();

/** The page reads an embedded picture anew for each element that names it, and one behind a short address only once. */
function shorten(text: string): string {
  const [prefix, type] = EMBEDDED_PICTURE.exec(text) ?? [];
  if (!prefix) return text;
  const known = addresses.get(text);
  if (known) return known;
  const binary = atob(text.slice(prefix.length));
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < bytes.length; index += 1) bytes[index] = binary.charCodeAt(index);
  const address = URL.createObjectURL(new Blob([bytes], { type }));
  addresses.set(text, address);
  return address;
}

function copyPart(part: unknown): unknown {
  if (typeof part === 'string') return shorten(part);
  if (Array.isArray(part)) return part.map(copyPart);
  if (typeof part !== 'object' || part === null) return part;
  const copy: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(part)) if (value !== undefined) copy[name] = copyPart(value);
  return copy;
}

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/**
 * The player writes into a record: other animations share it, and its own parts may be one object. Each new picture is
 * read in a task of its own, so that a record of many does not block the page.
 */
export async function copyRecord(record: { assets?: readonly { p?: unknown }[] }): Promise<unknown> {
  for (const { p: picture } of record.assets ?? []) {
    if (typeof picture !== 'string' || addresses.has(picture)) continue;
    shorten(picture);
    await nextTask();
  }
  return copyPart(record);
}
