import { pathToFileURL } from 'node:url';
import { testOutput } from '../../build/testOutput';
import { expect, test } from '../fixtures';
import { skipGuide } from '../kit/journeySteps';
import { sendPassword, typeCode } from '../logIn';
import configuration from '../playwright.config';

const { launchOptions } = configuration.use ?? {};

// What the phone app's web view must allow: a local page loads its modules from local files.
test.use({
  launchOptions: {
    ...launchOptions,
    args: [...(launchOptions?.args ?? []), '--allow-file-access-from-files'],
  },
});

test.beforeEach(async ({ page, expectedLines }) => {
  // A local file has no origin, so the typeface is read a second time.
  expectedLines.push('A preload for', 'The resource file:');
  // No server stands in for the hosts of the articles' pictures.
  await page.route('file:///stand-in/**', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: '' }),
  );
  await page.addInitScript({ path: `${testOutput}/platform-host/hostScript.js` });
  await skipGuide(page);
  await page.goto(`${pathToFileURL(`${testOutput}/with-traces/index.html`)}?host=ios&env=mock&mockDelay=0`);
  await page.getByRole('button', { name: 'Login' }).click();
  await sendPassword(page);
  await expect(page.getByTestId('total-net-position')).toBeVisible();
});

test('opened from local files, as in the phone app, every tab leads to a page and back', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  const visit = async (tab: string, open: () => Promise<unknown>, address: RegExp) => {
    await press(`Navigate to ${tab}`);
    await expect(page.getByRole('button', { name: `Navigate to ${tab}` })).toHaveAttribute(
      'aria-current',
      'page',
    );
    const tabAddress = page.url();
    await open();
    await expect(page).toHaveURL(address);
    const entries = await page.evaluate(() => history.length);
    await page
      .getByRole('button', { name: /^(Back|Notifications$)/ })
      .first()
      .click();
    await expect(page).toHaveURL(tabAddress);
    // The route stack led there, not the web view's history.
    expect(await page.evaluate(() => history.length)).toBe(entries + 1);
  };

  await press('Navigate to Reports');
  await typeCode(page, /#\/post-otp-entry$/);

  await visit('Reports', () => press(/^Request for Interim/), /interimstatement$/);
  const openLibrary = () =>
    page.evaluate(() =>
      window.zvEventBus?.emit('navigationRequest', 'duradaze://landing/invest/tarsel-content-list'),
    );
  await visit('Invest', openLibrary, /tarsel-content-list$/);
  await visit('Services', () => press('FX Rates'), /servicing\/.*rate/i);
  await visit('Home', () => press('Bell button'), /notification-hub-preview/);
});

test('from local files too, the one-time password leads on to the page that asked for it', async ({
  page,
}) => {
  await page.locator('[data-analytics-id="product_group_INVEST"]').click();
  await page.locator('[data-product="BOND:"]').click();
  await typeCode(page, /#\/post-otp-entry$/);
  await expect(page.getByRole('button', { name: 'VELDORA' })).toBeVisible();
  const row = page.locator('[data-product="BOND:"]');
  for (const goBack of [() => page.getByRole('button', { name: /^Back - / }).click(), () => page.goBack()]) {
    await goBack();
    await expect(row).toBeFocused();
    await row.click();
    await expect(page.getByRole('button', { name: 'VELDORA' })).toBeVisible();
  }
});

test("from local files the phone's Back goes the way of the page's arrow, past a code that was typed, and out", async ({
  page,
}) => {
  await page.getByRole('button', { name: 'Navigate to Reports' }).click();
  await typeCode(page, /#\/post-otp-entry$/);
  await expect(page.getByRole('tabpanel')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await expect(page.getByTestId('total-net-position')).toBeVisible();

  for (const address of [/#\/login$/, /#\/pre-login$/]) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
  // The next one leaves the application.
  expect(await page.evaluate(() => window.history.state.idx)).toBe(0);
});
