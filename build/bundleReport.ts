import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Plugin } from 'vite';

export interface ChunkReport {
  file: string;
  /** The module that this chunk was made for: the page's entry, or a file that is loaded on demand. */
  madeFor: string | undefined;
  imports: string[];
  gzipBytes: number;
  /** Length of what each module contributes, before minifying. */
  modules: Record<string, number>;
}

/** Writes what each chunk of the bundle is made of, for the checks that follow the build. */
export function bundleReport(reportFile: string): Plugin {
  let root = '';
  const shorten = (id: string) => relative(root, id.replace(/^\0/, '').replace(/\?.*$/, ''));
  return {
    name: 'bundle-report',
    apply: 'build',
    configResolved(config) {
      root = config.root;
    },
    writeBundle(_options, bundle) {
      const chunks: ChunkReport[] = [];
      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== 'chunk') continue;
        chunks.push({
          file: chunk.fileName,
          madeFor: chunk.facadeModuleId ? shorten(chunk.facadeModuleId) : undefined,
          imports: chunk.imports,
          gzipBytes: gzipSync(chunk.code).length,
          modules: Object.fromEntries(
            Object.entries(chunk.modules).map(([id, module]) => [shorten(id), module.renderedLength]),
          ),
        });
      }
      const target = resolve(root, reportFile);
      mkdirSync(dirname(target), { recursive: true });
      writeFileSync(target, JSON.stringify(chunks));
    },
  };
}
