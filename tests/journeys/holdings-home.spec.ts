import type { Page } from '@playwright/test';
import { expect, expectAccessible, openApp, test } from '../fixtures';
import { focusUnderBar } from '../kit/focusUnderBar';
import { skipGuide } from '../kit/journeySteps';
import { answer, answerEveryCall, logIn, sendPassword } from '../logIn';

test.beforeEach(({ page }) => skipGuide(page));

const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

for (const { host, width } of [
  { host: 'browser', width: 1280 },
  { host: 'ios', width: 390 },
] as const) {
  test(`a client logs in, and hides all figures but his net worth (${host})`, async ({ page }) => {
    await logIn(page, { host, width });
    const netWorth = page.getByTestId('total-net-position');
    const assets = page.getByText('11,273,497.63');
    await expect(netWorth).toContainText('12,360,625.76');
    await page.getByRole('button', { name: 'Hide figures' }).click();
    await expect(assets).toBeHidden();
    await expect(netWorth).toContainText('12,360,625.76');
    await page.getByRole('button', { name: 'Show figures' }).click();
    await expect(assets).toBeVisible();
    await expectAccessible(page);
  });

  test(`the one-time password opens the accounts that were asked for (${host})`, async ({ page }) => {
    await openApp(page, { path: '/landing/holdings', host, width });
    await card(page, 'Cash Accounts').click();
    // The code may be typed before the page knows where it was sent.
    await expect(page.getByRole('textbox').first()).toBeFocused();
    await page.keyboard.type('123456');
    await expect(card(page, 'Cash Accounts')).toHaveAttribute('aria-expanded', 'true');
    await expect(page.getByText('Available Balance').first()).toBeVisible();
    await expect(card(page, 'Loans')).toHaveAttribute('aria-expanded', 'false');
  });

  test(`a client chooses another portfolio and another language (${host})`, async ({ page }) => {
    await openApp(page, { path: '/landing/holdings', host, width });
    await page.getByRole('button', { name: 'Toggle portfolio selection dropdown' }).click();
    await page.getByRole('dialog').getByText('310774-2').click();
    await expect(page.getByRole('heading', { name: /310774-2/ })).toBeVisible();
    await expect(page.getByText('HKD').first()).toBeVisible();

    await page.getByRole('button', { name: 'Language Settings' }).click();
    await page.getByRole('button', { name: '繁體中文' }).click();
    await expect(page.getByRole('heading', { name: '總資產' })).toBeVisible();
  });
}

test.describe('without an answer', () => {
  test.use({ expectedLines: ['Failed to load resource'] });

  test('the home says so and asks again', async ({ page }) => {
    await answerEveryCall(page);
    await answer(page, '/see/cifView', 500, {});
    await openApp(page, { path: '/login', host: 'browser', env: 'sit' });
    await sendPassword(page);
    const retry = page.getByRole('button', { name: 'Try again' });
    await expect(retry).toBeVisible();
    await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();

    await answer(page, '/see/cifView', 200, { responseHeader: { status: 1 }, responseBody: {} });
    await retry.click();
    await expect(page.getByTestId('total-net-position')).toBeVisible();
  });
});

interface LayoutShift extends PerformanceEntry {
  value: number;
  sources: { previousRect: DOMRectReadOnly }[];
}

test('after the one-time password the client finds his card, which opens without moving what he sees', async ({
  page,
}) => {
  await openApp(page, { path: '/landing/holdings', host: 'ios', width: 390, mockDelay: 700 });
  await card(page, 'Cash Accounts').click();
  await page.getByRole('textbox', { name: '1/6' }).click();
  const shifts = await page.evaluateHandle(() => {
    const seen: LayoutShift[] = [];
    new PerformanceObserver((list) => seen.push(...(list.getEntries() as LayoutShift[]))).observe({
      type: 'layout-shift',
    });
    return seen;
  });
  await page.keyboard.type('123456');

  await expect(card(page, 'Cash Accounts')).toBeFocused();
  await expect(card(page, 'Cash Accounts')).toBeInViewport();
  await expect(card(page, 'HKD SAVINGS')).toBeInViewport();
  // The browser also counts what moves behind the tab bar.
  const tabs = await page.getByRole('button', { name: 'Navigate to Home' }).boundingBox();
  const shift = await shifts.evaluate(
    (all, edge) =>
      all
        .filter(({ sources }) => sources.some(({ previousRect }) => previousRect.top < edge))
        .reduce((sum, { value }) => sum + value, 0),
    (tabs?.y ?? Number.POSITIVE_INFINITY) - 20,
  );
  expect(shift).toBeLessThanOrEqual(0.05);
});

test('the focus does not hide under the top bar', async ({ page }) => {
  await openApp(page, { path: '/landing/holdings', host: 'ios', width: 390 });
  const eye = page.getByRole('button', { name: 'Hide figures' });
  await focusUnderBar(eye, 'top');
  const bar = await page.getByRole('banner').boundingBox();
  expect((await eye.boundingBox())?.y).toBeGreaterThan((bar?.height ?? 0) - 2);
});
