import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import application from '../../vite.config.ts';

const pathTo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The gallery is built like the application, but stands beside it: `npx vite --config tests/gallery/vite.config.ts`. */
export default defineConfig((env) => {
  const { css, resolve } = application(env);
  return {
    root: pathTo('.'),
    base: './',
    publicDir: false,
    css,
    resolve,
    build: { outDir: pathTo('../../.cache/gallery'), emptyOutDir: true, chunkSizeWarningLimit: 5000 },
  };
});
