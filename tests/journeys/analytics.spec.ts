import type { Page } from '@playwright/test';
import { expect, openApp, test } from '../fixtures';
import { skipGuide } from '../kit/journeySteps';
import { logIn, openLogIn } from '../logIn';

test.beforeEach(({ page }) => skipGuide(page));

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

test('tells of a press on the chat button', async ({ page }) => {
  await openApp(page, { path: '/landing/holdings' });
  await expect.poll(() => readEvents(page)).toContain('pageView home-landing-screen');
  await page.getByRole('button', { name: 'ChatSmiley button' }).click();
  expect((await readClick(page))?.customLinkText).toBe('Chatbot');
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
