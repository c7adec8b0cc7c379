// @vitest-environment node
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { findFolderCircles } from './folderCircles.ts';

const REMEDY =
  'A folder imports from one that stands on it, so that neither can be understood or changed without the other. ' +
  'Move what both need into the lower one or beside them, or let the upper one hand it over';

it('lets no folder of the application import from one that stands on it', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => [file.replaceAll('\\', '/'), readFileSync(`src/${file}`, 'utf8')]);
  expect(findFolderCircles(Object.fromEntries(sources)), REMEDY).toEqual([]);
});

it.each([
  ['a type', { 'm/b/two.ts': "import type { Row } from '@/m/a/rows';" }, [2]],
  ['a style sheet', { 'm/b/deep/two.ts': "import '../../a/rows.css';" }, [2]],
  [
    'a table of pages',
    { 'm/b/two.ts': "import { p } from '../pages';", 'm/pages.ts': "import(\n'./a/page')" },
    [3],
  ],
  ['nothing', { 'm/b/two.ts': "import { p } from '../paths';", 'm/root.ts': "import './a/page';" }, []],
])('sees when %s closes a circle', (_what, sources, lengths) => {
  const circles = findFolderCircles({ 'm/a/page.ts': "import { one } from '../b/one';", ...sources });
  expect(circles.map((circle) => circle.length)).toEqual(lengths);
});
