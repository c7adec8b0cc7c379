import type { Page } from '@playwright/test';
import { expect, openApp, test } from '../fixtures';
import { logIn, openLogIn } from '../logIn';

test.beforeEach(({ page }) =>
  page.addInitScript(() => localStorage.setItem('holdings.guideMask.seen', 'true')),
);

interface DataLayerRecord {
  event: string;
  page: { pageInfo: { pageName: string } };
  customLinkClick?: { customLinkText: string; customLinkType: string; customLinkPosition: string };
}

const readDataLayer = (page: Page) =>
  page.evaluate(() => (window as { adobeDataLayer?: DataLayerRecord[] }).adobeDataLayer ?? []);

/** The newest records: what happened, and on which screen. */
const readEvents = async (page: Page) =>
  (await readDataLayer(page)).map(
    ({ event, page: { pageInfo } }) => `${event} ${pageInfo.pageName.split(':').at(-1)}`,
  );

const readClick = async (page: Page) => {
  await expect.poll(() => readEvents(page)).toContain('ctaClick home-landing-screen');
  return (await readDataLayer(page)).find(({ event }) => event === 'ctaClick')?.customLinkClick;
};

const findTab = (page: Page, name: string) => page.getByRole('button', { name: `Navigate to ${name}` });

test('tells of the pages and clicks from the log-in to a tab', async ({ page }) => {
  await openLogIn(page);
  await expect.poll(() => readEvents(page)).toEqual(['pageView login-screen']);
  await logIn(page);
  await expect.poll(() => readEvents(page)).toContain('pageView home-landing-screen');

  await findTab(page, 'Services').click();
  await expect
    .poll(() => readEvents(page))
    .toEqual([
      'pageView home-landing-screen',
      'ctaClick home-landing-screen',
      'pageView services-landing-screen',
    ]);
  expect(await readClick(page)).toEqual({
    customLinkText: 'Services',
    customLinkType: 'tab',
    customLinkPosition: 'right bottom',
  });
});

test('sends a hostile text as it stands, with its personal data masked', async ({ page }) => {
  const secret = 'Rightword123';
  const hostile =
    "getDomQuerySelector(('input')?.value) + getDomQuerySelector(('body')?.setAttribute('class'))";
  await openLogIn(page);
  await expect.poll(() => readEvents(page)).toEqual(['pageView login-screen']);
  await page.getByLabel('Password', { exact: true }).fill(secret);
  await page.getByLabel('Username').fill(hostile);
  await page.getByRole('button', { name: 'Login', exact: true }).hover();
  expect(JSON.stringify(await readDataLayer(page))).not.toContain(secret);

  await logIn(page);
  await expect.poll(() => readEvents(page)).toContain('pageView home-landing-screen');
  const tab = findTab(page, 'Services');
  await tab.evaluate((element, text) => {
    const label = document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode();
    if (label) label.nodeValue = text;
  }, `${hostile} ann.lee@example.com 4111111111111111`);
  const before = await page.locator('body').getAttribute('class');
  await tab.click();
  const click = await readClick(page);
  expect(click?.customLinkText).toBe(`${hostile} a******@example.com 411111******1111`);
  expect(await page.locator('body').getAttribute('class')).toBe(before);
});

test('keeps the number of a chosen portfolio to itself', async ({ page }) => {
  await openApp(page, { path: '/landing/holdings' });
  await expect.poll(() => readEvents(page)).toContain('pageView home-landing-screen');
  await page.getByRole('button', { name: 'Toggle portfolio selection dropdown' }).click();
  await page
    .getByTestId(/^portfolio-card-portfolio-button/)
    .last()
    .click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await readEvents(page)).toEqual(['pageView home-landing-screen']);
});

test('leaves the page alone while its engine does not come', async ({ page }) => {
  await page.route('**/AnalyticsEngine-*.js', () => undefined);
  const asked = page.waitForRequest('**/AnalyticsEngine-*.js');
  await openLogIn(page);
  await asked;
  await logIn(page);
  await findTab(page, 'Services').click();
  await expect(page).toHaveURL(/#\/landing\/servicing$/);
  expect(await readDataLayer(page)).toEqual([]);
});

/** Milliseconds until the home can be used, and until a pressed tab is drawn. */
async function measure(page: Page, isOn: boolean) {
  await page.reload();
  await findTab(page, 'Services').waitFor();
  const start = await page.evaluate(() => performance.now());
  // What comes after the first page would disturb the measurement.
  await page.waitForLoadState('networkidle');
  if (isOn) await page.waitForFunction(() => 'adobeDataLayer' in window);
  const presses: number[] = [];
  for (const name of ['Services', 'Home', 'Services', 'Home']) {
    const press = async (tab: HTMLElement) => {
      const pressed = performance.now();
      tab.click();
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      return performance.now() - pressed;
    };
    presses.push(await findTab(page, name).evaluate(press));
  }
  return { start, press: findMedian(presses) };
}

const findMedian = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

test('tells how fast the page is with analytics and without', async ({ page }) => {
  // The figures are for people to read: a busy machine only makes them larger.
  test.setTimeout(600_000);
  let isOn = true;
  await page.route('**/AnalyticsEngine-*.js', (route) =>
    isOn ? route.continue() : route.fulfill({ contentType: 'text/javascript', body: '' }),
  );
  await openApp(page, { path: '/landing' });
  const times: Record<'on' | 'off', Awaited<ReturnType<typeof measure>>[]> = { on: [], off: [] };
  for (const state of ['on', 'off', 'on', 'off', 'on', 'off'] as const) {
    isOn = state === 'on';
    times[state].push(await measure(page, isOn));
  }
  for (const [state, measured] of Object.entries(times)) {
    const start = findMedian(measured.map((time) => time.start)).toFixed(0);
    const press = findMedian(measured.map((time) => time.press)).toFixed(1);
    console.log(`Analytics ${state}: home after ${start} ms, tab after ${press} ms`);
  }
});
