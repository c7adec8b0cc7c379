import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { coreSheet } from '../../build/css/coreSheet.ts';
import { testOutput } from '../../build/testOutput.ts';
import application from '../../vite.config.ts';

const pathTo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/**
 * The gallery, and the page that starts the shared flows, are built like the application but stand beside it:
 * `npx vite --config tests/gallery/vite.config.ts`.
 */
export default defineConfig((env) => {
  const { css, resolve } = application(env);
  return {
    root: pathTo('.'),
    base: './',
    publicDir: false,
    plugins: [coreSheet()],
    css,
    resolve,
    build: {
      outDir: `${testOutput}/gallery`,
      emptyOutDir: true,
      chunkSizeWarningLimit: 5000,
      rolldownOptions: { input: [pathTo('index.html'), pathTo('flows.html')] },
    },
  };
});
