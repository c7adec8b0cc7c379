import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { provideChromium } from './chromium.mjs';

/** Prints how long the home takes from the answer with the client's holdings until they are drawn. */
const CIF_COUNTS = [1, 30];
const RUNS = 7;

/** Runs in the page, before the application. */
function watchHome() {
  const log = console.log;
  console.log = (...line) => {
    log(...line);
    // The application writes it as soon as it has the answer.
    if (!String(line[0]).includes('Request Product List - onSuccess')) return;
    const answered = performance.now();
    const look = () => {
      const isDrawn =
        document.querySelector('[data-testid="total-net-position"]') &&
        document.querySelector('[data-analytics-id^="product_group_"]');
      if (!isDrawn) requestAnimationFrame(look);
      // The next frame begins when this one is on the screen.
      else requestAnimationFrame(() => performance.measure('home', { start: answered }));
    };
    look();
  };
}

async function measure(browser, address, cifCount) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(watchHome);
  await page.goto(`${address}?env=mock&mockCifs=${cifCount}#/landing/holdings`);
  const took = await page.waitForFunction(() => performance.getEntriesByName('home')[0]?.duration);
  const milliseconds = await took.jsonValue();
  await page.close();
  return milliseconds;
}

const outDir = '.cache/bench';
await build({ logLevel: 'warn', build: { outDir } });
const server = await preview({ build: { outDir }, preview: { port: 0 } });
const browser = await chromium.launch({ executablePath: provideChromium() });
try {
  const [address] = server.resolvedUrls.local;
  await measure(browser, address, 1);
  for (const cifCount of CIF_COUNTS) {
    const times = [];
    for (let run = 0; run < RUNS; run += 1) times.push(await measure(browser, address, cifCount));
    times.sort((one, other) => one - other);
    const [fastest, median, slowest] = [0, (RUNS - 1) / 2, RUNS - 1].map((index) => Math.round(times[index]));
    console.log(`${cifCount} ${cifCount === 1 ? 'CIF' : 'CIFs'}: ${median} ms (${fastest} to ${slowest})`);
  }
} finally {
  await browser.close();
  await server.close();
}
