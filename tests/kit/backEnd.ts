import { fileURLToPath, pathToFileURL } from 'node:url';
import { type Page, test } from '@playwright/test';
import { build } from 'esbuild';
import type { MockConfig } from '../../src/services/mock/records';

/**
 * The answers are written for a page, so they are bundled with an address of their own. Its client trades only after the
 * page has asked whether trading rests.
 */
async function loadAnswers(): Promise<MockConfig> {
  const outfile = test.info().outputPath('backEndAnswers.mjs');
  await build({
    entryPoints: [fileURLToPath(new URL('backEndAnswers.ts', import.meta.url))],
    outfile,
    bundle: true,
    format: 'esm',
    banner: {
      js: "const window = { location: new URL('https://app.bank.example/?mockEquities=maintenance') };",
    },
    define: { 'import.meta.env': '{}' },
    logLevel: 'error',
  });
  return (await import(pathToFileURL(outfile).href)).backEndAnswers;
}

/** Answers the calls of a page that runs as in production, where no mock server does. */
export async function answerAsBackEnd(page: Page) {
  const answers = Object.entries(await loadAnswers());
  const store = {};
  // Files beside the back end, such as notices of an upgrade.
  await page.route('**/oat/**', (route) => route.fulfill({ json: {} }));
  await page.route('**/uiv8t/**', async (route) => {
    const request = route.request();
    const url = request.url();
    const answer = answers.find(([path]) => new URL(url).pathname.endsWith(path))?.[1];
    const call = { url, method: request.method(), requestBody: request.postData() ?? '' };
    await route.fulfill({ json: (await answer?.(store, call)) ?? { responseHeader: { status: 1 } } });
  });
}
