/// <reference types="vitest/config" />
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { bundleReport } from './build/bundleReport.ts';
import { coreSheet } from './build/css/coreSheet.ts';
import { cssOptions } from './build/css/cssOptions.ts';
import { mockDownloads } from './build/mockDownloads.mjs';
import { platformHost, standInPages } from './build/platformHost.ts';
import { testOutput } from './build/testOutput.ts';
import { withoutFetchAdapter } from './build/withoutFetchAdapter.ts';
import { deploymentSettings } from './src/services/settings.ts';

const pathTo = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const { version } = JSON.parse(readFileSync(pathTo('./package.json'), 'utf8'));

export default defineConfig(({ command, mode }) => {
  // What the build decides; src/env.d.ts names the members. A setting of the same name wins.
  const isDevServer = command === 'serve' && mode !== 'test';
  process.env.VITE_BUILD_ENV ??= isDevServer ? 'dev' : 'prod';
  process.env.VITE_APP_VERSION ??= version;
  // For preview.html, which loads nothing of the application.
  process.env.VITE_DEVELOPER_PORTAL ??= deploymentSettings.developerPortal;

  return {
    plugins: [
      react(),
      coreSheet(),
      platformHost(),
      mockDownloads(),
      standInPages(),
      withoutFetchAdapter(),
      bundleReport(`${testOutput}/bundle.json`),
    ],
    // The phone app also opens the page from local files.
    base: './',
    css: cssOptions,
    build: {
      // The default minifier rounds scaled lengths to six digits.
      cssMinify: 'esbuild',
      // The moving picture of the net-worth card is one large part, fetched when everything else is there.
      chunkSizeWarningLimit: 1300,
      // Shared by three pages, the stand-in for old browsers would be a second file before the first page.
      modulePreload: { polyfill: false },
      rolldownOptions: { input: ['./index.html', './editor.html', './preview.html'].map(pathTo) },
    },
    resolve: {
      alias: { '@': pathTo('./src'), '@kit': pathTo('./tests/kit') },
    },
    test: {
      environment: 'jsdom',
      // Class names are a contract between the style sheets, so tests see the real ones.
      css: { include: [/\.module\.css$/], modules: { classNameStrategy: 'scoped' } },
      include: ['src/**/*.test.{ts,tsx}', 'build/**/*.test.ts'],
      setupFiles: ['tests/unit-setup.ts'],
      restoreMocks: true,
      // tests/unit-setup.ts gives each file a new page and new modules at a third of the cost.
      isolate: false,
      // Only a busy machine needs so long.
      testTimeout: 30_000,
      hookTimeout: 60_000,
    },
  };
});
