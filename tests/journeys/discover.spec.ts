import type { Page } from '@playwright/test';
import { expect, expectAccessible, type OpenOptions, openApp, test } from '../fixtures';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';

const DISCOVER = '/landing/discover';

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const getMarketPage = (page: Page) => page.frameLocator('#discoverInternalIframe');
const getPanel = (page: Page) => page.locator('[class*=ScrollWrap-module__tabContainer]');
const getTopBar = (page: Page) => page.locator('[class*=TopBar-module__topBar]').first();
const getHomeTab = (page: Page) => page.getByRole('button', { name: 'Navigate to Home' });

const openMarket = (page: Page, market: string, { query, ...options }: OpenOptions = {}) =>
  openApp(page, { testPage: 'discover', path: DISCOVER, ...options, query: { market, ...query } });

/** Gives the addresses that the page has opened in windows of their own. */
async function noteWindows(page: Page) {
  const opened: string[] = [];
  await page.exposeFunction('noteWindow', (address: string) => opened.push(address));
  await page.addInitScript('window.open = (address) => void window.noteWindow(address)');
  return opened;
}

test('a client opens his market’s page, applies for a product, and finds the bars again', async ({
  page,
}) => {
  const opened = await noteWindows(page);
  await logInWatched(page);
  await page.evaluate((path) => window.location.assign(`#${path}`), DISCOVER);
  await getMarketPage(page)
    .getByRole('button', { name: /Fixed Deposit/ })
    .click();

  const productPage = page.frameLocator('[title="Discover L3"]');
  await expect(productPage.getByRole('heading')).toHaveText('Fixed Deposit');
  await expect(getTopBar(page)).toBeHidden();
  await expectAccessible(page);
  await productPage.getByRole('button', { name: /See also/ }).click();
  await getButton(page, 'Open an account').click();
  await expect.poll(() => opened).toEqual(['https://www.bank.example/apply/ae/premier-savings']);
  await expect(getTopBar(page)).toBeVisible();

  await getMarketPage(page).getByRole('button', { name: 'All products' }).click();
  await getButton(page, /^Family Savings/).click();
  await getButton(page, 'Close drawer').click();
  await getButton(page, /back/i).click();

  await getMarketPage(page).getByRole('button', { name: 'Full view' }).click();
  await expect(getHomeTab(page)).toBeHidden();
  await getMarketPage(page).getByRole('button', { name: 'Market views' }).click();
  await expect(page).toHaveURL(/#\/landing\/invest$/);
  await getHomeTab(page).click();
  await logOutAndExpectEnd(page);
});

test('in the phone app a product opens in its modal, also after a lost connection', async ({
  page,
  context,
  expectedLines,
}) => {
  // The shell may still be fetching other tabs ahead.
  expectedLines.push('Failed to load resource: net::ERR_INTERNET_DISCONNECTED', 'Not fetched ahead:');
  const opened = await noteWindows(page);
  await openApp(page, { host: 'ios', path: DISCOVER });
  await expect(getMarketPage(page).getByRole('heading')).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('No internet Connection')).toBeVisible();
  await context.setOffline(false);

  await getMarketPage(page)
    .getByRole('button', { name: /Home Finance/ })
    .click();
  await expect(getTopBar(page)).toBeHidden();
  await page
    .getByRole('dialog', { name: 'Phone app: Home Finance' })
    .getByRole('button', { name: 'Apply Now' })
    .click();
  await expect.poll(() => opened).toEqual(['https://www.bank.example/apply/ae/home-finance']);
  await expect(getTopBar(page)).toBeVisible();
});

test('a link opens only the bank’s own page, which can be closed while it loads', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push('Refused to open an address: javascript:');
  const linkTo = (pdpUrl: string) =>
    `${DISCOVER}?${new URLSearchParams({ pdpUrl, ssoUrl: 'https://www.bank.example/apply' })}`;
  for (const crafted of ['https://evil.example/', 'javascript:alert(1)']) {
    await page.goto('about:blank');
    await openApp(page, { path: linkTo(crafted) });
    await expect(getMarketPage(page).getByRole('heading')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }

  await page.route('**/products/slow', () => {});
  await page.evaluate(
    (path) => window.location.assign(`#${path}`),
    linkTo('https://www.bank.example/products/slow'),
  );
  await expect(page.getByRole('dialog').locator('[class*=FullScreenLoading-module__loading]')).toBeVisible();
  await getButton(page, 'Close drawer').click();
  await expect(getTopBar(page)).toBeVisible();
});

test('he drags the panel, and goes from a category to a product and applies', async ({ page }) => {
  const opened = await noteWindows(page);
  await openMarket(page, 'in');
  await expect(getButton(page, 'Green Deposit')).toBeVisible();
  await expectAccessible(page);

  // The card travels with the pointer, and is still under it when it is released.
  await getButton(page, /Put idle cash/).hover();
  await page.mouse.down();
  await page.mouse.move(195, 160, { steps: 5 });
  await page.mouse.up();
  await expect(getPanel(page)).toHaveCSS('overflow-y', 'auto');
  await expect(page).toHaveURL(/discover$/);
  await getButton(page, /Put idle cash/).focus();
  await page.keyboard.press('Shift+Tab');
  await expect(getPanel(page)).toHaveCSS('overflow-y', 'hidden');

  await getButton(page, 'Cards').click();
  await getButton(page, /^Cashback$/).click();
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Cashback']);
  await expectAccessible(page);
  await getButton(page, /^Fuel Cashback/).press('Enter');
  await getButton(page, 'Apply Now').click();
  await expect
    .poll(() => opened)
    .toEqual([expect.stringContaining('/apply/journey?product=fuel-cashback-card')]);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a visitor raises the panel and reads the promotions, in Chinese', async ({ page, context }) => {
    await openMarket(page, 'cn', { host: 'ios', locale: 'zh-CN', path: `${DISCOVER}/pre-login` });
    await expect(page.getByRole('heading', { name: '尊享礼遇' })).toBeVisible();
    await expectAccessible(page);

    const touchScreen = await context.newCDPSession(page);
    for (const [type, y] of [
      ['touchStart', 400],
      ['touchMove', 350],
      ['touchMove', 200],
    ] as const) {
      await touchScreen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 195, y }] });
    }
    await touchScreen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(getPanel(page)).toHaveCSS('overflow-y', 'auto');

    await getButton(page, 'View All').click();
    const drawer = page.getByRole('dialog', { name: '尊享礼遇' });
    await drawer.getByRole('button', { name: '财富管理' }).click();
    await expect(drawer.getByRole('heading')).toHaveCount(2);
    await expectAccessible(page);
    await drawer.getByRole('button', { name: /基金定投/ }).click();
    await expect(
      page.getByRole('dialog', { name: /^Phone app/ }).getByRole('button', { name: '立即参加' }),
    ).toBeVisible();
  });
});

test('by itself the module shows a visitor banners and the catalogue', async ({ page }) => {
  const opened = await noteWindows(page);
  await openMarket(page, 'sg', { path: '/pre-login', query: { build: 'app' }, width: 768 });
  await getButton(page, 'promotional banner').click();
  await getButton(page, 'Open a deposit').click();
  await expect.poll(() => opened).toEqual(['https://www.bank.example/apply/sg/green-deposit']);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectAccessible(page);

  await getButton(page, 'Mortgages').click();
  await expect(page.getByRole('button', { name: 'Mortgages', pressed: true })).toBeVisible();
  await expectAccessible(page);
  await getButton(page, /^Green Home Loan/).click();
  await expect(page.getByRole('dialog', { name: 'Green Home Loan' })).toBeVisible();
  await getButton(page, 'Close drawer').click();
  await getButton(page, 'Product Solutions').click();
  await expect(page).toHaveURL(/#\/pre-login$/);
});

test('the widget layouts that no screen uses can be drawn', async ({ page }) => {
  await openMarket(page, 'in', { query: { show: 'widgets' } });
  await expect(page.getByRole('main')).toHaveText(
    'Fixed DepositLock in today’s rate.Interest7.25%a yearTerm18 months',
  );
  await expectAccessible(page);
});
