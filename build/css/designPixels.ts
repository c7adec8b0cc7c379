import { AtRule, type ChildNode, type Container, type Declaration, type Plugin, type Rule } from 'postcss';
import valueParser from 'postcss-value-parser';
import { DESIGN_WIDTH, describeStyleSheet, type StyleSheet } from './styleSheet.ts';

/**
 * Style sheets are written in plain px for a screen 402 px wide. This plugin makes them follow the viewport:
 *
 *   .box { width: 60px }
 *
 * - in the design system and the shell
 *     .mf__css-core .box { width: 14.92537vw; width: calc(var(--px-unit-402)*60) }
 *   (the unit itself becomes 1px from 402 px on, so nothing needs repeating);
 * - in a feature module
 *     .mf__css-login .box { width: 14.92537vw }
 *     @media (min-width: 402px) { .mf__css-login .box { width: 60px } }
 *
 * Lengths that stay as written: `0`, every other unit (rem follows the root's font size and so the viewport), the
 * conditions of media queries, rules inside a query that only holds at full size (`min-width: 768px`), and a
 * declaration right after a comment that says `fixed px`, such as a hairline.
 *
 * Selectors that begin with `:root`, `html`, `body` or a scope class (`:global(.mf__css-holdings-sg) .box`, for one
 * market) are left alone.
 */
export function designPixels(): Plugin {
  return {
    postcssPlugin: 'design-pixels',
    // The names of CSS modules are written in the same step, just before.
    OnceExit(root) {
      const sheet = describeStyleSheet(root.source?.input.file ?? '');
      if (sheet === undefined) return;
      addScope(root, sheet.scopeClass);
      scale(root, sheet);
    },
  };
}

const FIXED = /^fixed px$/;
const UNSCOPED = /^(?::root|html|body)(?![\w-])|^\.mf__css-/;
const MATH_FUNCTIONS = new Set(['calc', 'min', 'max', 'clamp']);

function addScope(container: Container, scopeClass: string): void {
  container.each((node) => {
    if (node.type === 'rule') {
      node.selectors = node.selectors.map((selector) =>
        UNSCOPED.test(selector) ? selector : `.${scopeClass} ${selector}`,
      );
    } else if (isGroup(node)) {
      addScope(node, scopeClass);
    }
  });
}

function scale(container: Container, sheet: StyleSheet): void {
  let fullSize: AtRule | undefined;
  for (const node of [...(container.nodes ?? [])]) {
    if (isGroup(node)) {
      fullSize = undefined;
      if (!holdsOnlyAtFullSize(node, sheet.fullSizeFrom)) scale(node, sheet);
    } else if (!isStyled(node) || !hasDesignPixels(node)) {
      // A rule in between must keep its place in the cascade, so the next repetition starts a new query.
      if (node.type !== 'comment') fullSize = undefined;
    } else if (sheet.kind === 'core') {
      scaleWithUnit(node);
    } else {
      const repeated = node.clone();
      node.walkDecls((declaration) => {
        if (!isFixed(declaration)) declaration.value = replaceLengths(declaration.value, toViewportWidth);
      });
      fullSize?.remove();
      fullSize ??= new AtRule({ name: 'media', params: `(min-width: ${sheet.fullSizeFrom}px)`, nodes: [] });
      fullSize.append(repeated);
      container.insertAfter(node, fullSize);
    }
  }
}

function scaleWithUnit(node: Container): void {
  node.walkDecls((declaration) => {
    if (isFixed(declaration)) return;
    const scaled = replaceLengths(declaration.value, toUnits);
    if (scaled === declaration.value) return;
    if (!declaration.prop.startsWith('--')) {
      declaration.cloneBefore({ value: replaceLengths(declaration.value, toViewportWidth) });
    }
    declaration.value = scaled;
  });
}

function replaceLengths(value: string, replace: (length: number, inMath: boolean) => string): string {
  if (!value.includes('px')) return value;
  const parsed = valueParser(value);
  const visit = (nodes: valueParser.Node[], inMath: boolean): void => {
    for (const node of nodes) {
      if (node.type === 'function') {
        const name = node.value.toLowerCase();
        if (name !== 'url') visit(node.nodes, MATH_FUNCTIONS.has(name) || (inMath && name === ''));
      } else if (node.type === 'word') {
        const length = readDesignPixels(node.value);
        if (length !== undefined) node.value = replace(length, inMath);
      }
    }
  };
  visit(parsed.nodes, false);
  return parsed.toString();
}

function readDesignPixels(word: string): number | undefined {
  const dimension = valueParser.unit(word);
  if (dimension === false || dimension.unit !== 'px') return undefined;
  const length = Number(dimension.number);
  return length === 0 ? undefined : length;
}

function toViewportWidth(length: number): string {
  return `${Number(((length * 100) / DESIGN_WIDTH).toFixed(5))}vw`;
}

function toUnits(length: number, inMath: boolean): string {
  const product = `var(--px-unit-402)*${length}`;
  return inMath ? product : `calc(${product})`;
}

function hasDesignPixels(node: Container): boolean {
  let found = false;
  node.walkDecls((declaration) => {
    found ||= !isFixed(declaration) && replaceLengths(declaration.value, () => '') !== declaration.value;
  });
  return found;
}

function isFixed(declaration: Declaration): boolean {
  const before = declaration.prev();
  return before?.type === 'comment' && FIXED.test(before.text);
}

function isStyled(node: ChildNode): node is Rule | AtRule {
  return node.type === 'rule' || (node.type === 'atrule' && /keyframes$/i.test(node.name));
}

function isGroup(node: ChildNode): node is AtRule {
  return (
    node.type === 'atrule' &&
    /^(?:media|supports|container|layer)$/i.test(node.name) &&
    node.nodes !== undefined
  );
}

function holdsOnlyAtFullSize(query: AtRule, fullSizeFrom: number): boolean {
  if (query.name !== 'media' || query.params.includes(',')) return false;
  const width = /(?:min-width\s*:|width\s*>=)\s*(\d+)px/.exec(query.params)?.[1];
  return width !== undefined && Number(width) >= fullSizeFrom;
}
