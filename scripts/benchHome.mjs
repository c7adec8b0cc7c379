import { measureInTurn, serveBuild } from './benchmark.mjs';

/** Prints how long the home takes from the answer with the client's holdings until they are drawn. */
const CIF_COUNTS = [1, 30];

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

const measure = (address, cifCount) => async (browser) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(watchHome);
  await page.goto(`${address}?env=mock&mockCifs=${cifCount}#/landing/holdings`);
  const took = await page.waitForFunction(() => performance.getEntriesByName('home')[0]?.duration);
  const milliseconds = await took.jsonValue();
  await page.close();
  return milliseconds;
};

const { address, close } = await serveBuild('.cache/bench');
try {
  await measureInTurn(
    CIF_COUNTS.map((count) => ({
      name: `${count} ${count === 1 ? 'CIF' : 'CIFs'}`,
      measure: measure(address, count),
    })),
  );
} finally {
  await close();
}
