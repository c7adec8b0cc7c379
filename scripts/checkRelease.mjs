import { readFileSync } from 'node:fs';

const BUDGET_KB = 250;

/** What loads before the log-in page can be used; a browser gets it in one piece. */
const FIRST_SCREEN = ['index.html'];

/** Folders of which the application uses only a part: a release may hold the named files of each, and no other. */
const ONLY_THESE_FILES = {
  'src/modules/holdings/standalone/': [],
  'src/modules/discover/standalone/': [],
  'src/modules/discover/landing/widgets/spare-layouts/': [],
  'src/modules/invest/sections/': [],
  'src/modules/offers/content-feed/': [],
  'src/modules/offers/placements/': [
    'SmartSuggest.module.css',
    'SmartSuggest.tsx',
    'SmartSuggestList.module.css',
    'SmartSuggestList.tsx',
    'useOfferCard.ts',
  ],
  'src/assets/offers/': [],
  'node_modules/@vidstack/': [],
  'node_modules/hls.js/': [],
  'src/modules/payment-hub/': [
    'stores/requestState.ts',
    'stores/useClearPaymentCache.ts',
    'stores/useMyPayeesStore.ts',
    'stores/usePaymentDataStore.ts',
    'stores/usePaymentHistoryStore.ts',
  ],
  'node_modules/react-simple-pull-to-refresh/': [],
  'src/modules/retail-login/': ['stores/useClearLoginCache.ts', 'stores/useLoginStore.ts'],
};

/** @type {import('../build/bundleReport').ChunkReport[]} */
const chunks = JSON.parse(readFileSync(`${process.env.TEST_OUTPUT ?? '.cache'}/bundle.json`, 'utf8'));

function collectWithImports(names) {
  const needed = new Set();
  const waiting = names.map((name) => {
    const chunk = chunks.find(({ madeFor }) => madeFor === name);
    if (!chunk) throw new Error(`The bundle has no part for ${name}. Was it renamed?`);
    return chunk;
  });
  for (const chunk of waiting) {
    if (needed.has(chunk)) continue;
    needed.add(chunk);
    waiting.push(...chunks.filter(({ file }) => chunk.imports.includes(file)));
  }
  return [...needed];
}

/** A package as a whole; of our own code the folder two levels deep. */
function nameOwner(module) {
  const inPackage = /node_modules\/((?:@[^/]+\/)?[^/]+)(?!.*node_modules\/)/.exec(module);
  return inPackage?.[1] ?? module.split('/').slice(0, 3).join('/');
}

function listHeaviest(parts) {
  const sizes = new Map();
  for (const { modules, gzipBytes } of parts) {
    const total = Object.values(modules).reduce((sum, length) => sum + length, 0) || 1;
    for (const [module, length] of Object.entries(modules)) {
      const owner = nameOwner(module);
      sizes.set(owner, (sizes.get(owner) ?? 0) + (length / total) * gzipBytes);
    }
  }
  const heaviest = [...sizes].sort(([, a], [, b]) => b - a).slice(0, 12);
  return heaviest
    .map(([owner, bytes]) => `  ${(bytes / 1000).toFixed(1).padStart(7)} kB  ${owner}`)
    .join('\n');
}

const faults = [];

const firstScreen = collectWithImports(FIRST_SCREEN);
const kilobytes = firstScreen.reduce((sum, { gzipBytes }) => sum + gzipBytes, 0) / 1000;
console.log(`JavaScript before the log-in page: ${kilobytes.toFixed(1)} of ${BUDGET_KB} kB gzipped`);
if (kilobytes > BUDGET_KB) {
  faults.push(
    `Too much loads before the log-in page. Load on demand what can wait:\n${listHeaviest(firstScreen)}`,
  );
}

const released = chunks.flatMap(({ modules }) => Object.keys(modules));

const standIns = released.filter((id) => /^(src\/platform|tests)\//.test(id));
if (standIns.length) {
  faults.push(`Stand-ins and tests must not reach a release. Who imports these?\n  ${standIns.join('\n  ')}`);
}

for (const [folder, allowed] of Object.entries(ONLY_THESE_FILES)) {
  const unused = released.filter((id) => id.startsWith(folder) && !allowed.includes(id.slice(folder.length)));
  if (unused.length) {
    faults.push(
      `No client's screen needs these, yet they are in the release. Who imports them?\n  ${unused.join('\n  ')}`,
    );
  }
}

// Each page beside the application shares nothing with the rest but the bundler's own helpers.
for (const page of ['editor', 'preview']) {
  const own = collectWithImports([`${page}.html`]);
  const isOwn = (id) => id === `${page}.html` || id.startsWith(`src/pages/${page}/`);
  const isHelper = (id) => /^(vite|rolldown)\//.test(id);
  const mixed = chunks.flatMap((chunk) =>
    Object.keys(chunk.modules).filter((id) => isOwn(id) !== own.includes(chunk) && !isHelper(id)),
  );
  if (mixed.length) {
    faults.push(`${page}.html and the application must load nothing of each other:\n  ${mixed.join('\n  ')}`);
  }
}

if (faults.length) {
  console.error(`\n${faults.join('\n\n')}`);
  process.exitCode = 1;
}
