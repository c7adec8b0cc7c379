import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { provideChromium } from './chromium.mjs';

const RUNS = 15;
const PHONE_SLOWDOWN = 4;

export const findMedian = (values) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

/** A page of a phone's width, slowed down to a modest one's speed. */
export async function openPhone(browser) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PHONE_SLOWDOWN });
  // Whoever drives the browser is sent each line, which costs time that no client pays.
  await page.addInitScript(() => {
    for (const method of ['log', 'info', 'warn', 'error']) console[method] = () => {};
  });
  return { page, devTools };
}

/** Builds an application into a folder of its own and serves it; `config` goes over the project's own. */
export async function serveBuild(outDir, config = {}) {
  await build({ ...config, logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const server = await preview({ ...config, build: { outDir }, preview: { port: 0 } });
  return { address: server.resolvedUrls.local[0], close: () => server.close() };
}

/**
 * Prints how many milliseconds each case takes. They run in turn, so that a busy moment of the machine hits all alike; the
 * first round only warms up. Gives the medians.
 */
export async function measureInTurn(cases) {
  const browser = await chromium.launch({ executablePath: provideChromium() });
  const times = cases.map(() => []);
  try {
    for (let run = 0; run <= RUNS; run += 1) {
      for (const [index, { measure }] of cases.entries()) {
        const took = await measure(browser);
        if (run > 0) times[index].push(took);
      }
    }
  } finally {
    await browser.close();
  }
  return cases.map(({ name }, index) => {
    const sorted = times[index].sort((one, other) => one - other).map(Math.round);
    const median = findMedian(sorted);
    console.log(`${name}: ${median} ms (${sorted[0]} to ${sorted[RUNS - 1]})`);
    return median;
  });
}
