/**
 * Cuts the typeface to the characters that the application shows: `node build/typeface/cutTypeface.mjs`.
 * The cut files are kept beside the style sheet that names them; run it again after changing the ranges here or there.
 */
import { copyFile, mkdir, readFile, writeFile } from 'node:fs/promises';
import subsetFont from 'subset-font';

const SOURCE = new URL('../../node_modules/@fontsource-variable/mulish/', import.meta.url);
const TARGET = new URL('../../src/design-system/styles/typeface/', import.meta.url);

/** For each file the ranges of characters that it keeps. */
const CUTS = {
  latin: [[0x20, 0x7e], [0xa0, 0xff], [0x2010, 0x2026], [0x2030, 0x203a], [0x20ac], [0x2122], [0x2212]],
  'latin-ext': [
    [0x100, 0x17f],
    [0x218, 0x21b],
    [0x20a0, 0x20c0],
  ],
  vietnamese: [
    [0x102, 0x103],
    [0x110, 0x111],
    [0x128, 0x129],
    [0x168, 0x169],
    [0x1a0, 0x1b0],
    [0x1ea0, 0x1ef9],
    [0x20ab],
  ],
};

await mkdir(TARGET, { recursive: true });
for (const [name, ranges] of Object.entries(CUTS)) {
  const font = await readFile(new URL(`files/mulish-${name}-wght-normal.woff2`, SOURCE));
  const characters = ranges.flatMap(([first, last = first]) =>
    Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)),
  );
  const cut = await subsetFont(font, characters.join(''), { targetFormat: 'woff2' });
  await writeFile(new URL(`${name}.woff2`, TARGET), cut);
  console.log(`${name}: ${font.length} → ${cut.length} bytes`);
}
await copyFile(new URL('LICENSE', SOURCE), new URL('LICENSE', TARGET));
