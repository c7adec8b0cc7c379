import { measureInTurn, serveBuild } from './benchmark.mjs';

/** Prints how long the home takes until it can be used, and a pressed tab until it is drawn, with analytics and without. */
const findTab = (page, name) => page.getByRole('button', { name: `Navigate to ${name}` });

async function timeStart(page) {
  return page.evaluate(() => performance.now());
}

async function timePress(page, isOn) {
  // What comes after the first page would disturb the measurement.
  await page.waitForLoadState('networkidle');
  if (isOn) await page.waitForFunction(() => 'adobeDataLayer' in window);
  return findTab(page, 'Services').evaluate(async (tab) => {
    const pressed = performance.now();
    tab.click();
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    return performance.now() - pressed;
  });
}

const measure = (address, isOn, time) => async (browser) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const nothing = (route) => route.fulfill({ contentType: 'text/javascript', body: '' });
  await page.route('**/launch*.min.js', nothing);
  if (!isOn) await page.route('**/AnalyticsEngine-*.js', nothing);
  await page.addInitScript(() => localStorage.setItem('holdings.guideMask.seen', 'true'));
  await page.goto(`${address}?env=mock&mockDelay=0#/landing`);
  await findTab(page, 'Services').waitFor();
  const milliseconds = await time(page, isOn);
  await page.close();
  return milliseconds;
};

const { address, close } = await serveBuild('.cache/bench');
try {
  await measureInTurn(
    Object.entries({ home: timeStart, tab: timePress }).flatMap(([what, time]) =>
      [true, false].map((isOn) => ({
        name: `${what}, analytics ${isOn ? 'on' : 'off'}`,
        measure: measure(address, isOn, time),
      })),
    ),
  );
} finally {
  await close();
}
