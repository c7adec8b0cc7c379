import { readFile } from 'node:fs/promises';
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, openApp, test } from '../fixtures';
import { skipGuide } from '../kit/journeySteps';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';
import { logIn } from '../logIn';

test.beforeEach(({ page }) => skipGuide(page));

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const group = (page: Page, name: string) => page.locator(`[data-analytics-id="product_group_${name}"]`);

async function expand(page: Page, name: string) {
  if ((await group(page, name).getAttribute('aria-expanded')) !== 'true') await group(page, name).click();
}

async function typeOneTimePassword(page: Page) {
  await expect(page.getByRole('textbox', { name: '1/6' })).toBeFocused();
  await page.keyboard.type('123456');
}

async function openCashAccounts(page: Page) {
  await group(page, 'CASH').click();
  await typeOneTimePassword(page);
}

/** Opens a row by keyboard, looks at its page, and finds the home as it was left. */
async function visit(page: Page, row: Locator, look: () => Promise<void>) {
  await row.hover();
  await row.focus();
  const place = await row.boundingBox();
  await page.keyboard.press('Enter');
  await look();
  await button(page, /^Back - /).press('Enter');
  await expect(row).toBeFocused();
  await expect.poll(() => row.boundingBox()).toEqual(place);
}

const INSTRUMENTS = {
  EQUITIES: 'ALDERWICK',
  MUTUAL_FUND: 'MERIDIAN',
  BOND: 'VELDORA',
  ALTERNATIVE_INVESTMENT: 'CEDARHURST',
  SHORT_TERM_INVESTMENT: 'TIME DEPOSIT 4.2',
  PORTFOLIO_INVESTMENT: 'MANDATE',
  OTHER_INVESTMENT: 'GOLD',
};

for (const { host, width } of [
  { host: 'browser', width: 1280 },
  { host: 'ios', width: 390 },
] as const) {
  test(`a client looks behind every line of the home (${host})`, async ({ page }) => {
    test.slow();
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await logInWatched(page, { host, width });
    await openCashAccounts(page);
    await visit(page, button(page, /^CHF CURRENT/), async () => {
      await expect(page.getByRole('region', { name: 'Cash Accounts' })).toBeFocused();
      await page.getByText('CREDIT INTEREST').first().click();
      await expectAccessible(page);
    });

    for (const [name, text] of Object.entries({
      LOAN: 'Interest 25 NOV 2026 - 25 FEB 2027',
      MORTGAGES: '3.25%',
      LETTER_OF_CREDIT_GUARANTEES: 'LC2603100128',
    })) {
      await expand(page, name);
      await visit(page, page.locator(`[data-product="${name}:1"]`), async () => {
        await expect(page.getByRole('definition').filter({ hasText: text })).toBeVisible();
      });
    }

    await expand(page, 'INVEST');
    for (const [name, instrument] of Object.entries(INSTRUMENTS)) {
      await visit(page, page.locator(`[data-product="${name}:"]`), async () => {
        await expect(button(page, instrument)).toBeVisible();
        if (name !== 'BOND') return;
        await button(page, instrument).press('Enter');
        await expect(page.getByText('USD 5,468.75').first()).toBeVisible();
        await expectAccessible(page);
        await page.keyboard.press('Escape');
        await expect(button(page, instrument)).toBeFocused();
      });
    }
    await logOutAndExpectEnd(page);
  });
}

for (const { host, width, way } of [
  { host: 'browser', width: 1280, way: "the browser's Back" },
  { host: 'ios', width: 390, way: "the phone's own way back" },
] as const) {
  test(`${way} closes whatever lies over the home, and leads no further`, async ({ page }) => {
    await logIn(page, { host, width });
    await openCashAccounts(page);
    await expand(page, 'INVEST');
    for (const [name, title] of Object.entries({ 'CASH:1': 'Cash Accounts', 'BOND:': 'Bonds' })) {
      const row = page.locator(`[data-product="${name}"]`);
      const layer = page.getByRole('region', { name: title, exact: true });
      await row.click();
      await expect(layer).toBeFocused();
      await page.goBack();
      await expect(row).toBeFocused();
      await row.click();
      await button(page, /^Back - /).click();
      await expect(row).toBeFocused();
    }
    // The phone app draws the chat itself.
    const chat = host === 'browser' ? [/^chat/i] : [];
    for (const name of ['Toggle portfolio selection dropdown', 'Language Settings', ...chat]) {
      const opener = button(page, name);
      await opener.click();
      await expect(opener).not.toBeFocused();
      await page.goBack();
      await expect(opener).toBeFocused();
    }
    await page.goBack();
    await expect(page).toHaveURL(/#\/login$/);
  });
}

test.describe('in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a client filters, searches, pages and saves his transactions', async ({ page }) => {
    await page.clock.setFixedTime('2026-03-20T22:30:00-04:00');
    await logIn(page, { width: 1280 });
    await openCashAccounts(page);
    await button(page, /^USD CURRENT/).click();
    await button(page, 'Next page').click();
    await expect(page.getByText('6 - 10 of 200 items')).toBeVisible();

    const filter = button(page, 'Filter by Date Range');
    await filter.click();
    const day = page.getByLabel('From day');
    for (const date of ['14032026', '15032026']) {
      await day.click();
      // A press on what is selected already doesn't get in the way of typing.
      await day.click();
      await page.keyboard.type(date);
    }
    await button(page, 'Open calendar to select to date').click();
    await page.getByRole('dialog', { name: 'Select End Date' }).getByText('18', { exact: true }).click();
    await button(page, 'OK').click();
    await button(page, 'Apply date range filter').click();
    await expect(filter).toHaveText('15 Mar 2026 - 18 Mar 2026');
    await expect(filter).toBeFocused();
    const days = page.locator('#product-detail-page').getByRole('heading', { level: 2 });
    await expect(days).toHaveText(['18 Mar 2026', '15 Mar 2026']);

    await filter.click();
    await expect(page.getByLabel('From day')).toHaveValue('15');
    await expect(page.getByLabel('To day')).toHaveValue('18');
    await expect(page.getByRole('dialog')).toHaveCSS('opacity', '1');
    await expectAccessible(page);
    await page.keyboard.press('Escape');

    await page.getByRole('textbox', { name: 'Search' }).fill('lumen');
    await expect(page.getByText('1 - 1 of 1 items')).toBeVisible();

    for (const format of ['PDF', 'CSV']) {
      const saving = page.waitForEvent('download');
      await button(page, `Download as ${format}`).click();
      const file = await saving;
      expect(file.suggestedFilename()).toBe(`AccountTransactions.${format.toLowerCase()}`);
      expect((await readFile(await file.path(), 'utf8')).startsWith('%PDF')).toBe(format === 'PDF');
    }
    await expect(page.getByText('SECURITIES PURCHASE')).toBeVisible();
  });
});

test('a class opens after the one-time password, in Chinese, with all of its many instruments', async ({
  page,
}) => {
  await openApp(page, {
    path: '/landing/holdings',
    host: 'ios',
    locale: 'zh-HK',
    query: { mockRows: '500' },
  });
  await expand(page, 'INVEST');
  const row = page.locator('[data-product="EQUITIES:"]');
  await row.click();
  await typeOneTimePassword(page);
  await expect(page.getByRole('region', { name: '投資詳情' }).getByText('市場估值')).toHaveCount(500);
  await expectAccessible(page, {
    within: 'section header, section h1, section [aria-busy] > div > :first-child',
  });
  await button(page, /^返回/).click();
  await expect(row).toBeFocused();
  await expect(row).toBeInViewport();
});

test('a manager searches and pages his clients, and sends a registration link', async ({ page }) => {
  await openApp(page, { path: '/login/rm?uid=1234567', host: 'browser', width: 1280 });
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await page.getByRole('menuitem', { name: 'Clients' }).click();
  await expect(page.getByText('陳曉嵐')).toBeVisible();
  await expect(page.getByRole('group', { name: 'Clients', exact: true })).toBeFocused();
  await expectAccessible(page);
  await button(page, 'Last page').click();
  await button(page, 'Refresh').click();
  await expect(page.getByText('56 - 60 of 60 items')).toBeVisible();

  await page.getByRole('textbox').fill('P7000');
  await expect(button(page, 'Unregistered Clients (20)')).toHaveAttribute('aria-pressed', 'true');
  await expectAccessible(page);
  for (const [name, outcome] of Object.entries({ Ottoline: 'has been sent', 黃思穎: 'Failed to send' })) {
    const send = button(page, `Send Registration: ${name}`);
    await send.press('Enter');
    await button(page, 'Yes, proceed').press('Enter');
    await expect(page.getByRole('status').filter({ hasText: outcome })).toBeVisible();
    await expect(send).toBeFocused();
  }
});
