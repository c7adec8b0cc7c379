import { createHash } from 'node:crypto';
import { pathInSource } from './styleSheet.ts';

/**
 * The name that a class of a CSS module gets in the page. The design system's names are stable, since other sheets
 * restyle them; all others carry five digits of their own file.
 */
export function createClassName(name: string, path: string): string {
  const file = pathInSource(path) ?? path.replace(/\?.*$/, '');
  const component = file.replace(/^.*\//, '').replace(/(\.module)?\.css$/, '');
  if (file.startsWith('design-system/')) return `nalvo-ui__${component}-module__${name}`;

  const digits = createHash('sha1').update(file).digest('hex').slice(0, 5);
  return `${component}-module__${name}__${digits}`;
}
