import type { Ruler } from '../../core/Ruler';

interface HtmlTreeNode {
  type: 'root' | 'tag' | 'text' | 'other';
  name: string;
  attribs: readonly (readonly [name: string, value: string])[];
  children: readonly HtmlTreeNode[];
  /** Of a text, with its character references decoded. */
  data: string;
}

/** What stands before the cut and after it, each as well-formed markup. */
export interface ClampSplit {
  html: string;
  remainingHtml: string;
}

interface ClampWalkState {
  ruler: Ruler;
  rows: number;
  /** The lines that what was measured so far takes. */
  lineCount: number;
  isTruncated: boolean;
  /** The names of the open elements. */
  tagStack: string[];
  /** All that stands before the present text. */
  storedHtml: string;
}

const NOTHING: ClampSplit = { html: '', remainingHtml: '' };

const ESCAPED: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => ESCAPED[character] ?? '');

const formatAttributes = (attribs: HtmlTreeNode['attribs']) =>
  attribs.map(([name, value]) => ` ${name}="${escapeHtml(value)}"`).join('');

const openTag = ({ name, attribs }: HtmlTreeNode) => `<${name}${formatAttributes(attribs)}>`;

const completeTags = (tagStack: readonly string[]) =>
  tagStack.reduce((tags, name) => `</${name}>${tags}`, '');

const isEnglish = (text: string) => /[a-z]/i.test(text);

const isNewLine = ({ ruler, lineCount }: ClampWalkState, html: string) =>
  ruler.measure(html) > lineCount * ruler.lineHeight + 1;

function toTreeNode(node: Node): HtmlTreeNode {
  const bare = { name: '', attribs: [], children: [], data: '' };
  if (node instanceof Text) return { ...bare, type: 'text', data: node.data };
  if (!(node instanceof Element) || node.matches('script, style')) return { ...bare, type: 'other' };
  return {
    ...bare,
    type: 'tag',
    name: node.localName,
    attribs: [...node.attributes].map(({ name, value }) => [name, value]),
    children: [...node.childNodes].map(toTreeNode),
  };
}

function generateAst(html: string): HtmlTreeNode {
  return { ...toTreeNode(new DOMParser().parseFromString(html, 'text/html').body), type: 'root' };
}

function walkChildren({ children }: HtmlTreeNode, state: ClampWalkState): ClampSplit {
  const splits = children.map((child) => traverseAst(child, state));
  return {
    html: splits.map(({ html }) => html).join(''),
    remainingHtml: splits.map(({ remainingHtml }) => remainingHtml).join(''),
  };
}

/** The element that holds the cut stands on both sides of it; on a side where it holds no text it is left out. */
function handleTagNode(node: HtmlTreeNode, state: ClampWalkState): ClampSplit {
  const [opening, closing] = [openTag(node), `</${node.name}>`];
  state.storedHtml += opening;
  if (node.name === 'br') return { ...NOTHING, html: '<br/>' };

  state.tagStack.push(node.name);
  const { html, remainingHtml } = walkChildren(node, state);
  state.tagStack.pop();
  state.storedHtml += closing;
  const wrap = (content: string) => content && opening + content + closing;
  return { html: wrap(html), remainingHtml: wrap(remainingHtml) };
}

/** A text with Latin letters is cut between words, any other between characters. */
function handleTextNode({ data }: HtmlTreeNode, state: ClampWalkState): ClampSplit {
  const [words, gap] = isEnglish(data) ? [data.split(' '), ' '] : [[...data], ''];
  const join = (from: number, to?: number) => escapeHtml(words.slice(from, to).join(gap));

  for (const index of words.keys()) {
    if (!isNewLine(state, state.storedHtml + join(0, index + 1) + completeTags(state.tagStack))) continue;
    state.lineCount += 1;
    if (state.lineCount < state.rows) continue;
    state.isTruncated = true;
    return { html: join(0, index), remainingHtml: join(index) };
  }
  state.storedHtml += join(0);
  return { ...NOTHING, html: join(0) };
}

function handleTruncated(node: HtmlTreeNode): string {
  if (node.type !== 'tag') return escapeHtml(node.data);
  if (node.name === 'br') return '<br/>';
  return `${openTag(node)}${node.children.map(handleTruncated).join('')}</${node.name}>`;
}

const HANDLERS = { root: walkChildren, tag: handleTagNode, text: handleTextNode, other: () => NOTHING };

function traverseAst(node: HtmlTreeNode, state: ClampWalkState): ClampSplit {
  if (state.isTruncated) return { ...NOTHING, remainingHtml: handleTruncated(node) };
  return HANDLERS[node.type](node, state);
}

/** Splits sanitised markup before the first word that would stand on the last of so many rows. */
export function splitHtml(html: string, rows: number, ruler: Ruler): ClampSplit {
  if (rows < 1) return NOTHING;
  if (rows === 1) return { ...NOTHING, remainingHtml: html };
  const state = { ruler, rows, lineCount: 1, isTruncated: false, tagStack: [], storedHtml: '' };
  return traverseAst(generateAst(html), state);
}
