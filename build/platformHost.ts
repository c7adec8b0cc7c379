import type { Plugin } from 'vite';

/**
 * In development the address parameter `host` puts the stand-ins for the phone app into the page before the
 * application starts. A release never sees them: there the plugin does not exist.
 */
export function platformHost(): Plugin {
  return {
    name: 'platform-host',
    apply: 'serve',
    transformIndexHtml: () => [
      { tag: 'script', attrs: { type: 'module', src: '/src/platform/hostScript.ts' }, injectTo: 'head' },
    ],
  };
}
