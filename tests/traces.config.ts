import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { testOutput } from '../build/testOutput.ts';
import application from '../vite.config.ts';

/** The release with access to its stores, for journeys that look for what a client has left behind. */
export default defineConfig((env) => {
  process.env.VITE_TEST_BUILD = 'Y';
  // Opened from a file, a build for "prod" would not let its address choose the mock environment.
  process.env.VITE_BUILD_ENV = 'dev';
  const release = application(env);
  return {
    ...release,
    root: fileURLToPath(new URL('..', import.meta.url)),
    plugins: [
      // The report tells of the release alone.
      release.plugins?.filter((plugin) => !(plugin && 'name' in plugin && plugin.name === 'bundle-report')),
      {
        name: 'client-traces',
        transformIndexHtml: {
          order: 'pre',
          handler: () => [{ tag: 'script', attrs: { type: 'module', src: '/tests/clientTraces.ts' } }],
        },
      },
    ],
    build: {
      ...release.build,
      outDir: `${testOutput}/with-traces`,
      emptyOutDir: true,
      rolldownOptions: { input: fileURLToPath(new URL('../index.html', import.meta.url)) },
    },
  };
});
