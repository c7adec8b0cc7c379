// @vitest-environment node
import postcss from 'postcss';
import { build as bundle, preprocessCSS, resolveConfig } from 'vite';
import { describe, expect, it } from 'vitest';
import { createClassName } from './className.ts';
import { coreSheet } from './coreSheet.ts';
import { cssOptions } from './cssOptions.ts';
import { designPixels } from './designPixels.ts';

const CORE = '/app/src/design-system/button/Button.module.css';
const LOGIN = '/app/src/modules/login/pin/Pin.module.css';
const HOLDINGS = '/app/src/modules/holdings/list/List.module.css';

function build(css: string, from: string): string {
  const built = postcss([designPixels()]).process(css, { from }).css;
  return built
    .replace(/\s*([{}])\s*/g, ' $1 ')
    .replace(/\s+/g, ' ')
    .trim();
}

describe('design pixels', () => {
  it.each([
    [
      'a length',
      '.a { width: 60px }',
      '.mf__css-core .a { width: 14.92537vw; width: calc(var(--px-unit-402)*60) }',
    ],
    [
      'a length in a calculation',
      '.a { top: calc(100% - (2px + 1em)) }',
      '.mf__css-core .a { top: calc(100% - (0.49751vw + 1em)); top: calc(100% - (var(--px-unit-402)*2 + 1em)) }',
    ],
    [
      'a negative length beside zero',
      '.a { margin: 0 -1px }',
      '.mf__css-core .a { margin: 0 -0.24876vw; margin: 0 calc(var(--px-unit-402)*-1) }',
    ],
    ['a custom property', ':root { --x: 4px }', ':root { --x: calc(var(--px-unit-402)*4) }'],
    [
      'a fixed length',
      '.a { /* fixed px */ border: 1px solid }',
      '.mf__css-core .a { /* fixed px */ border: 1px solid }',
    ],
    ['a file name', '.a { background: url(a-2px.png) }', '.mf__css-core .a { background: url(a-2px.png) }'],
    [
      'a query that only holds at full size',
      '@media (min-width: 768px) { .a, html { width: 60px } }',
      '@media (min-width: 768px) { .mf__css-core .a, html { width: 60px } }',
    ],
  ])('measures %s in the core sheet with the unit', (_, source, expected) => {
    expect(build(source, CORE)).toBe(expected);
  });

  it.each([
    [
      'repeats rules with lengths in pixels',
      LOGIN,
      '.a { color: red; width: 60px } .b { width: 440px }',
      '.mf__css-login .a { color: red; width: 14.92537vw } .mf__css-login .b { width: 109.45274vw }' +
        ' @media (min-width: 402px) { .mf__css-login .a { color: red; width: 60px } .mf__css-login .b { width: 440px } }',
    ],
    [
      'keeps the order of the cascade',
      LOGIN,
      '.a { width: 60px } .b { width: 0 } .c { width: 60px }',
      '.mf__css-login .a { width: 14.92537vw } @media (min-width: 402px) { .mf__css-login .a { width: 60px } }' +
        ' .mf__css-login .b { width: 0 } .mf__css-login .c { width: 14.92537vw }' +
        ' @media (min-width: 402px) { .mf__css-login .c { width: 60px } }',
    ],
    [
      'grows up to 500 px in holdings, and leaves rules for one market to their scope',
      HOLDINGS,
      '.mf__css-holdings-sg .a { width: 60px }',
      '.mf__css-holdings-sg .a { width: 14.92537vw }' +
        ' @media (min-width: 500px) { .mf__css-holdings-sg .a { width: 60px } }',
    ],
    [
      'repeats key frames',
      LOGIN,
      '@keyframes k { to { top: 1px } }',
      '@keyframes k { to { top: 0.24876vw } } @media (min-width: 402px) { @keyframes k { to { top: 1px } } }',
    ],
    [
      'leaves a library alone',
      '/app/node_modules/x/src/shell/a.css',
      '.a { width: 60px }',
      '.a { width: 60px }',
    ],
  ])('%s', (_, from, source, expected) => {
    expect(build(source, from)).toBe(expected);
  });
});

describe('class names', () => {
  it('are stable in the design system and carry digits of their file elsewhere', () => {
    expect(createClassName('label', CORE)).toBe('nalvo-ui__Button-module__label');
    expect(createClassName('label', LOGIN)).toMatch(/^Pin-module__label__[0-9a-f]{5}$/);
    expect(createClassName('label', LOGIN)).not.toBe(
      createClassName('label', LOGIN.replace('pin/', 'other/')),
    );
  });

  it('are written before the scope is added', async () => {
    const config = await resolveConfig({ configFile: false, css: cssOptions }, 'build');
    const { code, modules } = await preprocessCSS('.a :global(.b) { top: 0 }', CORE, config);
    expect(modules).toEqual({ a: 'nalvo-ui__Button-module__a' });
    expect(code).toContain('.mf__css-core .nalvo-ui__Button-module__a .b {');
  });
});

it('the core sheet holds the rules of components that no script needs yet, and none of their names', async () => {
  const bundles = await bundle({
    configFile: false,
    logLevel: 'silent',
    css: cssOptions,
    plugins: [coreSheet()],
    build: { write: false, rolldownOptions: { input: 'src/design-system/core-sheet/coreSheet.ts' } },
  });
  const files = [bundles].flat().flatMap((result) => ('output' in result ? result.output : []));
  const read = (ending: string) =>
    files
      .map((file) => (file.fileName.endsWith(ending) ? ('code' in file ? file.code : file.source) : ''))
      .join('');
  expect(read('.css')).toContain('nalvo-ui__Tab-module__tabTitle{');
  expect(read('.js')).not.toContain('nalvo-ui__');
});
