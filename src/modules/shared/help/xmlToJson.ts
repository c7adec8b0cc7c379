/** A node of a document in plain values: an element is its text, or a record of what it holds. */
export type XmlValue = string | null | XmlRecord | readonly XmlValue[];
interface XmlRecord {
  readonly [name: string]: XmlValue;
}

/** Converts the document of a text, from its outermost element. */
export function xmlTextToJson(text: string): XmlValue {
  return xmlToJson(new DOMParser().parseFromString(text, 'text/xml').documentElement);
}

/**
 * Converts a node. An element with text of its own is that text; any other is a record with its attributes under
 * "@attributes" and its children under their names: a list where a name occurs more than once. White space between
 * elements is null.
 */
function xmlToJson(node: Node): XmlValue {
  if (isText(node)) return node.nodeValue?.trim() || null;

  const children = [...node.childNodes];
  if (children.some((child) => isText(child) && xmlToJson(child) !== null)) {
    return node.textContent?.trim() ?? '';
  }
  const result: Record<string, XmlValue> = {};
  if (node instanceof Element && node.attributes.length > 0) {
    result['@attributes'] = Object.fromEntries([...node.attributes].map(({ name, value }) => [name, value]));
  }
  for (const child of children) {
    const value = xmlToJson(child);
    if (value !== null) {
      const { [child.nodeName]: former } = result;
      result[child.nodeName] = former === undefined ? value : [former, value].flat();
    }
  }
  return result;
}

function isText({ nodeType }: Node): boolean {
  return nodeType === Node.TEXT_NODE || nodeType === Node.CDATA_SECTION_NODE;
}
