import type { Page } from '@playwright/test';
import { expect, expectAccessible, openApp, test } from '../fixtures';
import { expectSettledAndAccessible } from '../kit/expectSettled';
import { getButton, goTo } from '../kit/journeySteps';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';
import { logIn, openLogIn, typeCode } from '../logIn';

const CODE_PAGE = /#\/landing\/invest\/post-otp-entry$/;

/** The home stays until the tab's code has come, and has a button "Equities Trading" too. */
async function openInvestTab(page: Page) {
  await getButton(page, 'Navigate to Invest').click();
  await expect(page.getByRole('heading', { name: 'Trade across 14 Major Exchanges' })).toBeVisible();
}

const readIdleTimer = (page: Page) =>
  page.evaluate(
    () => window.hostControls?.calls?.findLast(({ method }) => method.endsWith('IdleTimer'))?.method,
  );

test('on a desktop a client goes from the invest tab into the trading site', async ({ page }) => {
  await logIn(page, { width: 1280 });
  await page.getByRole('menuitem', { name: 'Invest' }).click();
  await getButton(page, 'Show next exchanges').press('Enter');
  await expect(page.getByRole('heading', { level: 4 })).toHaveText(['Europe:', 'UK:', 'Asia/Australia:']);
  await expect(getButton(page, 'Show previous exchanges')).toBeFocused();
  await expectAccessible(page);

  // Back from the code page closes the gateway.
  await getButton(page, 'Equities Trading').click();
  await expect(page.getByRole('textbox', { name: '1/6' })).toBeVisible();
  await page.goBack();
  await getButton(page, 'Equities Trading').click();
  await typeCode(page, CODE_PAGE);

  await expect(getButton(page, '204518-1 SN')).toBeVisible();
  await expect(page).toHaveURL(/#\/landing\/invest$/);
  await expectAccessible(page, { within: '[role=dialog]' });
  await getButton(page, 'Close drawer').click();
  await getButton(page, 'Equities Trading').click();
  await getButton(page, '204518-1 SN').press('Enter');
  await expect(page.getByRole('heading', { name: 'You are signed on' })).toBeVisible();
  await expect(page.getByRole('definition')).toHaveText(['mock-token-SN204518-1', 'mock-visit-1']);
});

test('on a phone he trades from the quick action, comes back, reads and shares an article', async ({
  page,
}) => {
  await logInWatched(page, { host: 'ios' });
  await getButton(page, /Equities/).click();
  await typeCode(page, CODE_PAGE);
  await getButton(page, '310774-2 HK').click();
  const site = page.frameLocator('iframe[title="Web view"]');
  await expect(site.getByRole('definition')).toHaveText(['Mobile', 'mock-token-HK310774-2', 'mock-visit-1']);
  expect(await readIdleTimer(page)).toBe('stopIdleTimer');
  await getButton(page, 'Close').click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  expect(await readIdleTimer(page)).toBe('startIdleTimer');

  await goTo(page, '/landing/invest/tarselContentList');
  await expect(getButton(page, /^Outlook 2027/)).toContainText('...');
  await getButton(page, 'Commodities').click();
  await expectAccessible(page);
  await getButton(page, /^Gold after/).click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Gold after the rally');
  await getButton(page, 'Share').click();
  await expect(page.getByRole('dialog', { name: 'Phone app: Share: Gold after the rally' })).toBeVisible();
  await getButton(page, 'Close').click();

  await page.goBack();
  await logOutAndExpectEnd(page);
});

test('a log-out inside the trading site ends the session of the app, also on a tablet that was turned', async ({
  page,
}) => {
  await logIn(page, { host: 'ios', width: 1280 });
  await openInvestTab(page);
  await getButton(page, 'Equities Trading').click();
  await typeCode(page, CODE_PAGE);
  await getButton(page, '310774-1 HK').click();
  const logOut = page.frameLocator('iframe').getByRole('button', { name: 'Log out' });
  await expect(logOut).toBeVisible();
  await page.setViewportSize({ width: 800, height: 1280 });
  await logOut.click();
  await expect(page).toHaveURL(/#\/logout/);
  await expect.poll(() => readIdleTimer(page)).toBe('stopIdleTimer');
  await expect(page.locator('iframe')).toHaveCount(0);
});

for (const [mockEquities, reason] of [
  ['disabled', 'Equities Trading is yet to be enabled'],
  ['maintenance', 'Saturday 22:00 SGT - Sunday 06:00 SGT'],
] as const) {
  test(`a client learns why he cannot trade: ${mockEquities}`, async ({ page }) => {
    await logIn(page, { query: { mockEquities } });
    await openInvestTab(page);
    await getButton(page, 'Equities Trading').click();
    await expect(page.getByRole('dialog')).toContainText(reason);
    await getButton(page, 'OK').click();
    await expectAccessible(page);
  });
}

test('a manager learns that trading is for clients', async ({ page }) => {
  await openLogIn(page, { path: '/login/rm?uid=1234567' });
  await expect(page).toHaveURL(/#\/landing\//);
  await openInvestTab(page);
  await expect(getButton(page, 'Equities Trading')).toBeDisabled();
  await expectAccessible(page);
  await getButton(page, 'Equities Trading').press('Enter');
  await expect(page.getByRole('dialog')).toContainText('This feature is only applicable for client.');
});

test('in a browser, in Chinese, he filters the library and visits the insurance partner', async ({
  page,
}) => {
  await openApp(page, { path: '/landing/invest', locale: 'zh-HK' });
  await expect(page.getByRole('heading', { name: '覆蓋 14 個主要交易所' })).toBeVisible();
  await expectAccessible(page);

  await goTo(page, '/landing/invest/wealth-needs-content-list?filterType=protect');
  await expect(getButton(page, 'Filter By: 1')).toBeVisible();
  await expectSettledAndAccessible(page);

  // The keyboard reaches the article, and from there nothing that lies outside its drawer.
  await page.evaluate(() => document.body.append(document.createElement('button')));
  await getButton(page, /^Property across borders/).press('Enter');
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Property across borders');
  const close = getButton(page, 'Close drawer');
  await close.press('Tab');
  await expect(page.locator('iframe')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(close).toBeFocused();
  await close.press('Enter');

  await getButton(page, 'Filter By: 1').click();
  await getButton(page, 'Video').click();
  await expectAccessible(page, { within: '[role=dialog]' });
  await getButton(page, 'Show Less').click();
  await expect(getButton(page, 'Investing')).toBeInViewport();
  await expect(getButton(page, 'Income')).not.toBeInViewport();
  await getButton(page, 'Apply').click();
  await expect(page.getByRole('listitem')).toHaveCount(1);
  await page.getByRole('listitem').click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Weathering a volatile year');

  await goTo(page, '/landing/invest/tavn');
  const partner = page.frameLocator('#insurance-frame');
  await expect(partner.getByText('mock-partner-access-token')).toBeVisible();
  await partner.getByRole('button', { name: 'Back to the bank' }).click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});

test('the sections stand in the markets that enable them, and lead into the module', async ({ page }) => {
  const common = ['Your insurance', 'Learn about Wealth Needs', 'Tarsel', 'Your Wealth Profile'];
  await openApp(page, { testPage: 'invest', query: { market: 'tw' } });
  await expect(page.getByRole('heading')).toHaveText(['Wealth Offers', ...common]);
  await expectAccessible(page);
  await getButton(page, /^Market Views/).click();
  await expect(page.getByRole('button', { pressed: true })).toHaveText('Mirrowen');

  await openApp(page, { testPage: 'invest', query: { market: 'cn' } });
  await expect(page.getByRole('heading')).toHaveText([...common, 'Need help?']);
  await expectAccessible(page);
  await getButton(page, 'Apply now').click();
  await expect(page.frameLocator('iframe').getByText('mock-partner-refresh-token')).toBeVisible();
});
