import { readdirSync, readFileSync } from 'node:fs';
import { serve } from './serve.mjs';

const PORT = 8002;
const FOLDER = 'tests/gallery';

await serve(PORT, {
  configFile: `${FOLDER}/vite.config.ts`,
  cacheDir: '../../node_modules/.vite-test-pages',
});
console.log('\n  Test pages; docs/trying-things.md tells their addresses\n');
for (const page of readdirSync(FOLDER).filter((name) => name.endsWith('.html'))) {
  const [, title] = /<title>(.*)<\/title>/.exec(readFileSync(`${FOLDER}/${page}`, 'utf8'));
  console.log(`    ${title.padEnd(16)} http://localhost:${PORT}/${page}`);
}
