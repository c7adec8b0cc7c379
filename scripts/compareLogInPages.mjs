import { fileURLToPath } from 'node:url';
import { measureInTurn, openPhone, serveBuild } from './benchmark.mjs';

/** Runs in the page, before the application. */
function watchForm() {
  const look = () => {
    const isThere = document.querySelector('input[type="password"]') && document.querySelector('button');
    if (!isThere) requestAnimationFrame(look);
    // Once it is on the screen, and the page has time for whoever types.
    else requestAnimationFrame(() => setTimeout(() => performance.measure('form', { start: 0 })));
  };
  look();
}

const measure = (address) => async (browser) => {
  const { page } = await openPhone(browser);
  await page.addInitScript(watchForm);
  await page.goto(address, { waitUntil: 'commit' });
  const took = await page.waitForFunction(() => performance.getEntriesByName('form')[0]?.duration);
  const milliseconds = await took.jsonValue();
  await page.close();
  return milliseconds;
};

/** Prints how soon the log-in page can be used, beside a bare page made with the same libraries. */
export async function compareLogInPages(address) {
  const barePage = await serveBuild(fileURLToPath(new URL('../.cache/bench-bare', import.meta.url)), {
    configFile: false,
    root: fileURLToPath(new URL('../tests/bare-page', import.meta.url)),
  });
  try {
    const [logIn, bare] = await measureInTurn([
      { name: 'Log-in page', measure: measure(`${address}#/login`) },
      { name: 'Bare page', measure: measure(barePage.address) },
    ]);
    console.log(`The log-in page takes ${(logIn / bare).toFixed(1)} times as long.`);
  } finally {
    await barePage.close();
  }
}
