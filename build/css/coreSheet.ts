import type { Plugin } from 'vite';

/** The files that put the core sheet together. */
const SHEET = /\/design-system\/core-sheet\/\w+\.ts$/;
const STYLE_MODULE = /\/design-system\/.+\.module\.css$/;
const RULES = '?rules';

/**
 * Keeps the design system's rules in one sheet, which the page links before all others, so that the sheet of a feature
 * module can restyle a component whichever of the two is drawn first. Left alone, the bundler would cut the sheet up
 * and load each component's rules with the first screen that shows it.
 *
 * A component's import of its style module therefore brings the class names alone; the rules come from the imports of
 * the sheet itself, which has no use for the names.
 */
export function coreSheet(): Plugin[] {
  return [
    {
      name: 'core-sheet-names',
      apply: 'build',
      resolveId: {
        order: 'pre',
        async handler(source, importer, options) {
          if (!importer || !SHEET.test(importer) || !source.endsWith('.module.css')) return null;
          const file = await this.resolve(source, importer, options);
          return file && `${file.id}${RULES}`;
        },
      },
      transform: (_css, id) => (STYLE_MODULE.test(id) ? { code: '' } : null),
    },
    {
      name: 'core-sheet-rules',
      apply: 'build',
      enforce: 'post',
      transform: (_names, id) =>
        id.endsWith(RULES) ? { code: '', moduleSideEffects: 'no-treeshake' } : null,
    },
  ];
}
