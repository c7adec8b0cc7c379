import type { Plugin } from 'vite';
import { serveStandInPage } from './standInPages.mjs';

/** By its place on the disk, since the test pages have another root than the application. */
const HOST_SCRIPT = `/@fs${new URL('../src/platform/hostScript.ts', import.meta.url).pathname}`;

/**
 * In development the address parameter `host` puts the stand-ins for the phone app into the page before the
 * application starts. A release never sees them: there the plugin does not exist.
 */
export function platformHost(): Plugin {
  return {
    name: 'platform-host',
    apply: 'serve',
    transformIndexHtml: () => [
      { tag: 'script', attrs: { type: 'module', src: HOST_SCRIPT }, injectTo: 'head' },
    ],
  };
}

/** Lets a development server answer for the pages of other systems. */
export function standInPages(): Plugin {
  return {
    name: 'stand-in-pages',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => serveStandInPage(request, response) || next());
    },
  };
}
