import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { coreSheet } from '../../build/css/coreSheet.ts';
import { mockDownloads } from '../../build/mockDownloads.mjs';
import { platformHost, standInPages } from '../../build/platformHost.ts';
import { testOutput } from '../../build/testOutput.ts';
import application from '../../vite.config.ts';

const pathTo = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const pages = readdirSync(pathTo('.')).filter((name) => name.endsWith('.html'));

/**
 * The gallery and the other test pages of this folder are built like the application but stand beside it:
 * `npm run test-pages`.
 */
export default defineConfig((env) => {
  process.env.VITE_TEST_BUILD = 'Y';
  const { css, resolve } = application(env);
  return {
    root: pathTo('.'),
    base: './',
    // Media that name one another, as a playlist does, keep their names.
    publicDir: pathTo('public'),
    plugins: [coreSheet(), mockDownloads(), standInPages(), platformHost()],
    css,
    resolve,
    build: {
      outDir: `${testOutput}/gallery`,
      emptyOutDir: true,
      chunkSizeWarningLimit: 5000,
      rolldownOptions: { input: pages.map(pathTo) },
    },
  };
});
