import { chromium } from '@playwright/test';
import { findMedian, openPhone, serveBuild } from './benchmark.mjs';
import { provideChromium } from './chromium.mjs';
import { compareLogInPages } from './compareLogInPages.mjs';

/** Prints how the release feels on a modest phone: what jumps, what blocks, what it costs at rest, how quick a tab is. */
const RUNS = 5;
const REST_SECONDS = 5;
/** The net-worth card plays its introduction first. */
const INTRO_SECONDS = 8;

/** Each tab by its name in the bar, and by what stands on it once it is drawn. */
const TABS = {
  Reports: '.mf__css-payment',
  Invest: '.mf__css-invest',
  Services: '.mf__css-servicing',
  Home: '[data-testid="total-net-position"]',
};

/** Runs in the page, before the application. */
function watchPage() {
  localStorage.setItem('holdings.guideMask.seen', 'true');
  window.seen = { 'layout-shift': [], longtask: [] };
  for (const [type, entries] of Object.entries(window.seen)) {
    new PerformanceObserver((list) => entries.push(...list.getEntries())).observe({ type });
  }
}

/** What was seen since the last call. Shifts right after a press count too: a quick back end answers within that time. */
const takeSeen = (page) =>
  page.evaluate(() => ({
    shift: window.seen['layout-shift'].splice(0).reduce((sum, { value }) => sum + value, 0),
    longestTask: Math.max(0, ...window.seen.longtask.splice(0).map(({ duration }) => duration)),
  }));

/** Milliseconds from the press to the first picture of the tab. */
const pressTab = (page, name) =>
  page.getByRole('button', { name: `Navigate to ${name}` }).evaluate(async (tab, selector) => {
    const pressed = performance.now();
    tab.click();
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector(selector)?.offsetHeight);
    await new Promise((resolve) => setTimeout(resolve));
    return performance.now() - pressed;
  }, TABS[name]);

async function measureRest(page, devTools) {
  const readBusy = async () =>
    (await devTools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value;
  await devTools.send('Performance.enable');
  await page.waitForTimeout(INTRO_SECONDS * 1000);
  const before = await readBusy();
  await page.waitForTimeout(REST_SECONDS * 1000);
  return (((await readBusy()) - before) / REST_SECONDS) * 100;
}

async function visit(browser, address) {
  const { page, devTools } = await openPhone(browser);
  const figures = {};
  await page.addInitScript(watchPage);
  await page.goto(`${address}?env=mock&mockDelay=600#/login`);
  await page.getByLabel('Username').pressSequentially('client_1', { delay: 200 });
  await page.getByLabel('Password', { exact: true }).pressSequentially('Rightword123', { delay: 200 });
  await page.getByRole('button', { name: 'Login', exact: true }).tap();
  await takeSeen(page);
  await page.locator('[data-analytics-id^="product_group_"]').first().waitFor();
  await page.waitForTimeout(1000);
  const home = await takeSeen(page);
  figures['Home, layout shift while it loads'] = home.shift;
  figures['Home, longest task while it is first drawn (ms)'] = home.longestTask;
  figures['Home, main thread at rest (%)'] = await measureRest(page, devTools);

  // The reports ask for the one-time password.
  await page.getByRole('button', { name: 'Navigate to Reports' }).tap();
  await page.waitForTimeout(2000);
  await page.getByRole('textbox', { name: '1/6' }).tap();
  await takeSeen(page);
  await page.keyboard.type('123456');
  await page.locator(TABS.Reports).first().waitFor();
  for (const name of Object.keys(TABS)) {
    if (name !== 'Reports') await pressTab(page, name);
    await page.waitForTimeout(3000);
    const { shift } = await takeSeen(page);
    if (name !== 'Home') figures[`${name}, layout shift while it loads`] = shift;
  }
  for (const name of Object.keys(TABS)) {
    figures[`${name}, from the second tap to its first picture (ms)`] = await pressTab(page, name);
    await page.waitForTimeout(2000);
  }
  await page.close();
  return figures;
}

const { address, close } = await serveBuild('.cache/bench');
try {
  const browser = await chromium.launch({ executablePath: provideChromium() });
  const visits = [];
  for (let run = 0; run < RUNS; run += 1) visits.push(await visit(browser, address));
  await browser.close();
  for (const name of Object.keys(visits[0])) {
    console.log(`${name}: ${Number(findMedian(visits.map((figures) => figures[name])).toPrecision(3))}`);
  }
  await compareLogInPages(address);
} finally {
  await close();
}
await import('./checkRelease.mjs');
