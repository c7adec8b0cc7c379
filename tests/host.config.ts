import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { testOutput } from '../build/testOutput.ts';

const pathTo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The stand-ins for the phone app as a script of their own, which the test server puts before a release. */
export default defineConfig({
  root: pathTo('..'),
  publicDir: false,
  // A library build leaves this to its user, and the page has no `process`.
  define: { 'process.env.NODE_ENV': '"production"' },
  resolve: { alias: { '@': pathTo('../src') } },
  build: {
    outDir: `${testOutput}/platform-host`,
    emptyOutDir: true,
    lib: {
      entry: pathTo('../src/platform/hostScript.ts'),
      formats: ['iife'],
      name: 'platformHost',
      fileName: () => 'hostScript.js',
    },
  },
});
