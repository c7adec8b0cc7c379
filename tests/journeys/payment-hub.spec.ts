/*
 * Walks through the payment hub as a client of three markets, and then turns to the payment
 * history: what loads it again, and whom it belongs to. For the latter, holdHistories keeps the
 * requests in a queue and hands back a function that answers the oldest, so a test decides when
 * and in which order the answers arrive. Scrolls and pulls are sent as raw touch events through
 * the browser's debugging protocol, which ties these tests to Chromium.
 */
import type { Page, Route } from '@playwright/test';
import { expect, expectAccessible, type OpenOptions, openApp, test } from '../fixtures';

// The drags below are touch events, so the page has to find itself on a touch screen.
test.use({ hasTouch: true });

const openHub = (page: Page, options: OpenOptions) =>
  openApp(page, { testPage: 'payment-hub', path: '/landing/payment', ...options });

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const getTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const getPhoneView = (page: Page, title: string) => page.getByRole('dialog', { name: `Phone app: ${title}` });

/** A finger's way down the middle of the screen. */
async function drag(page: Page, from: number, to: number) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 195, y }] });
  await touch('touchStart', from);
  // Moves in four parts, as a finger would: from 700 to 560 it passes 665, 630 and 595. A single
  // jump would give the page no way to follow.
  for (const part of [0.25, 0.5, 0.75, 1]) await touch('touchMove', from + (to - from) * part);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Leaves the histories to the test: each request waits in the list until it is answered. */
async function holdHistories(page: Page) {
  const waiting: Route[] = [];
  await page.route('**/payment/history', (route) => void waiting.push(route));
  return async (json: object) => {
    // More than one request may be waiting. The oldest is answered and the others stay in the
    // queue, where the next call finds them.
    await expect.poll(() => waiting.length).toBeGreaterThan(0);
    await waiting.shift()?.fulfill({ json });
  };
}

const payments = (title: string) => ({ status: '1', data: { transactions: [{ title }] } });

/**
 * What differs by market on the receipt. The pattern for tw refuses a decimal point after the
 * amount, so 'TWD 160,000.00' would fail, and no order number may appear there.
 */
const CLIENTS = [
  { market: 'ae', host: undefined, amount: 'AED 18,363.00', orderNumbers: 1 },
  { market: 'in', host: 'ios', amount: 'INR 416,000.00', orderNumbers: 1 },
  { market: 'tw', host: 'ios', amount: /TWD 160,000(?!\.)/, orderNumbers: 0 },
] as const;

for (const { market, host, amount, orderNumbers } of CLIENTS) {
  test(`a client of ${market} finds his way through the hub`, async ({ page }) => {
    await openHub(page, { host, query: { market, aani: 'Y' } });
    await expect(getButton(page, /^Amira Haddad/)).toBeVisible();
    await expectAccessible(page);

    await getButton(page, 'Pay bills').click();
    await getButton(page, 'Show more').click();
    await expect(page.getByText('A payment cannot be recalled.')).toBeVisible();
    await getButton(page, 'Close drawer').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);

    // The finger goes up by 140 pixels, so the tabs are used on a page that has been scrolled.
    await drag(page, 700, 560);
    await getTab(page, 'International').click();
    await expect(page.getByRole('heading', { name: 'United Kingdom' })).toBeVisible();
    await expect(getButton(page, /^Amira Haddad/)).toHaveCount(0);
    await getButton(page, 'Details of Mei Lin Chen').click();
    await expect(page.getByRole('dialog', { name: 'Payee details' })).toContainText('7731 0094');
    await getButton(page, 'Close drawer').click();

    await getTab(page, 'Scheduled').click();
    await getTab(page, 'Recurring').click();
    await expect(getButton(page, /Marina Homes/)).toBeVisible();
    await expect(getButton(page, /Daniel Okafor/)).toHaveCount(0);
    // Recurring has just hidden Daniel Okafor, and a pull down brings him back.
    await drag(page, 400, 560);
    await expect(getButton(page, /Daniel Okafor/)).toBeVisible();

    await getTab(page, 'Transactions').click();
    const row = getButton(page, /^Savings account/);
    await row.press('Enter');
    const receipt = page.getByRole('dialog', { name: 'Receipt' });
    await expect(receipt).toContainText(amount);
    await expect(receipt).toContainText('01234567');
    await expect(receipt.getByText(/^Order no/)).toHaveCount(orderNumbers);
    const icon = receipt.locator('svg[viewBox="0 0 100 100"]');
    await expect(icon).toBeVisible();
    const picture = await icon.innerHTML();
    // The drawing inside the icon has to change by itself, which shows that its animation runs.
    await expect.poll(() => icon.innerHTML()).not.toBe(picture);
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    // Closing by Escape must give the focus back to the row that opened the receipt.
    await expect(row).toBeFocused();

    await row.click();
    // Absent now, so that its appearance after the next press can only come from that press.
    await expect(page.getByText('Pay and transfer')).toHaveCount(0);
    await getButton(page, 'Pay again').click();
    await expect(page.getByText('Pay and transfer')).toBeVisible();
    await page.getByRole('link', { name: 'Back to the hub' }).click();

    await getTab(page, 'Manage').click();
    await expect(page.getByText('+971500000142')).toBeVisible();
    await getButton(page, 'Transfer limits').click();
    await expect(page.getByRole('heading', { name: /other\/limits/ })).toBeVisible();
  });
}

for (const [market, legacyCard] of [
  ['ae', /^Schedule a/],
  ['in', /^Pay a card/],
] as const) {
  test(`in ${market} cards open the legacy view and another system, whose closing reloads the history`, async ({
    page,
  }) => {
    const answer = await holdHistories(page);
    await openHub(page, {
      host: 'ios',
      path: '/landing/payment?tab=transactions',
      query: { market, network: '/payment/history' },
    });
    // Fills the list once, so a later change of its title can be told from the first load.
    await answer(payments('Before'));

    await getButton(page, legacyCard).click();
    await getPhoneView(page, 'Online banking').getByRole('button', { name: 'Close' }).click();
    // After the legacy view the payments loaded before must still be there.
    await expect(getButton(page, 'Before')).toBeVisible();

    await getButton(page, 'Send abroad').click();
    await getPhoneView(page, 'Web view').getByRole('button', { name: 'Close' }).click();
    // Waits for a request and gives it new content, so the list shows 'After' only if the history
    // was asked for again.
    await answer(payments('After'));
    await expect(getButton(page, 'After')).toBeVisible();
  });
}

test('a slow list waits, a failed one loads on return, a pull refreshes, and the next client sees nothing of it', async ({
  page,
}) => {
  const answer = await holdHistories(page);
  await openHub(page, { query: { network: '/payment/history' } });
  await getTab(page, 'Transactions').click();
  await expect(page.getByRole('status', { name: 'Loading' })).toBeVisible();
  // A status of '0' is a refusal, whose description is shown to the client.
  await answer({ status: '0', error: { code: 'E1', description: 'Closed for the night' } });
  await expect(page.getByText('Closed for the night')).toBeVisible();

  // Leaving the tab and coming back must be enough to try again after a failure.
  await getTab(page, 'Manage').click();
  await getTab(page, 'Transactions').click();
  await answer(payments('Rent'));
  await expect(getButton(page, 'Rent')).toBeVisible();

  // Starts listening before the pull, as the request could otherwise pass unseen.
  const refreshed = page.waitForRequest('**/payment/history');
  await drag(page, 150, 240);
  await refreshed;
  // The request of the pull is still unanswered when the session ends, so it stays at the head of
  // the queue, before the one that the next client's visit adds.
  await page.evaluate(() => window.endSession?.());
  await page.getByRole('link', { name: 'Back to the hub' }).click();
  await getTab(page, 'Transactions').click();
  // Goes to the old request. The new client must see neither its payment nor an end to his
  // loading; only the second answer is his.
  await answer(payments('Of the client before'));
  await expect(page.getByRole('status', { name: 'Loading' })).toBeVisible();
  await answer(payments('His own'));
  await expect(getButton(page, 'His own')).toBeVisible();
  await expect(page.getByText('Of the client before')).toHaveCount(0);
});
