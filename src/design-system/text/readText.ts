import { isValidElement, type ReactNode } from 'react';

/** Elements that stand inside a line, so that their text joins its neighbours without a blank. */
const INLINE = new Set<unknown>(['a', 'b', 'em', 'i', 'mark', 'small', 'span', 'strong', 'sub', 'sup', 'u']);

interface ReadableProps {
  children?: ReactNode;
  alt?: string;
  'aria-hidden'?: boolean | 'true' | 'false';
  'aria-label'?: string;
}

/** The text of a node, read once and on one line, for accessible names; empty when it has none of its own. */
export function readText(node: ReactNode): string {
  return collect(node).replace(/\s+/g, ' ').trim();
}

function collect(node: ReactNode): string {
  if (typeof node === 'string' || typeof node === 'number' || typeof node === 'bigint') return String(node);
  if (isValidElement<ReadableProps>(node)) {
    const { props, type } = node;
    if (props['aria-hidden'] === true || props['aria-hidden'] === 'true') return '';
    const text = props['aria-label'] ?? props.alt ?? collect(props.children);
    return INLINE.has(type) ? text : ` ${text} `;
  }
  if (typeof node === 'object' && node !== null && Symbol.iterator in node) {
    return Array.from(node, collect).join('');
  }
  return '';
}
