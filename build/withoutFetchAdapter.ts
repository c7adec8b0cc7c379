import type { Plugin } from 'vite';

/**
 * Every call goes out as an XMLHttpRequest. The HTTP library also brings a transport on `fetch`, which tries out the
 * browser's streams while the first page loads; the build leaves it out.
 */
export function withoutFetchAdapter(): Plugin {
  return {
    name: 'without-fetch-adapter',
    apply: 'build',
    enforce: 'pre',
    load: {
      filter: { id: /\/node_modules\/axios\/lib\/adapters\/fetch\.js$/ },
      handler: () => 'export const getFetch = () => false; export const isFetchAdapter = () => false;',
    },
  };
}
