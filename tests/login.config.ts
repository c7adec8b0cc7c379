import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import application from '../vite.config.ts';

process.env.VITE_STAND_IN_LOGIN = 'yes';

/** The release with the stand-in log-in, for journeys that need a client. */
export default defineConfig((env) => {
  const release = application(env);
  return {
    ...release,
    root: fileURLToPath(new URL('..', import.meta.url)),
    // The report tells of the release alone.
    plugins: release.plugins?.filter(
      (plugin) => !(plugin && 'name' in plugin && plugin.name === 'bundle-report'),
    ),
    build: {
      ...release.build,
      outDir: fileURLToPath(new URL('../.cache/with-login', import.meta.url)),
      emptyOutDir: true,
    },
  };
});
