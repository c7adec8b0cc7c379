import { fileURLToPath } from 'node:url';
import { measureInTurn, serveBuild } from './benchmark.mjs';

/**
 * Prints how soon the log-in page can be used, beside a bare page made with the same libraries, both in a browser that is
 * slowed down to a modest phone. It should take no more than twice the time.
 */
const SLOWDOWN = 4;

/** Runs in the page, before the application. */
function watchForm() {
  // Whoever drives the browser is sent each line, which costs time that no client pays.
  for (const method of ['log', 'info', 'warn', 'error']) console[method] = () => {};
  const look = () => {
    const isThere = document.querySelector('input[type="password"]') && document.querySelector('button');
    if (!isThere) requestAnimationFrame(look);
    // Once it is on the screen, and the page has time for whoever types.
    else requestAnimationFrame(() => setTimeout(() => performance.measure('form', { start: 0 })));
  };
  look();
}

const measure = (address) => async (browser) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(watchForm);
  await page.goto(address, { waitUntil: 'commit' });
  const took = await page.waitForFunction(() => performance.getEntriesByName('form')[0]?.duration);
  const milliseconds = await took.jsonValue();
  await page.close();
  return milliseconds;
};

const application = await serveBuild('.cache/bench');
const barePage = await serveBuild(fileURLToPath(new URL('../.cache/bench-bare', import.meta.url)), {
  configFile: false,
  root: fileURLToPath(new URL('../tests/bare-page', import.meta.url)),
});
try {
  const [logIn, bare] = await measureInTurn([
    { name: 'Log-in page', measure: measure(`${application.address}#/login`) },
    { name: 'Bare page', measure: measure(barePage.address) },
  ]);
  console.log(`The log-in page takes ${(logIn / bare).toFixed(1)} times as long.`);
} finally {
  await application.close();
  await barePage.close();
}
