import type { Page } from '@playwright/test';
import { expect, expectAccessible, openApp, test } from '../fixtures';
import { skipGuide } from '../kit/journeySteps';
import { typeCode } from '../logIn';

test.beforeEach(({ page }) => skipGuide(page));

/** Every page that its address opens, for a client who has typed his one-time password. */
const CLIENT_PAGES = [
  '/landing/holdings',
  '/landing/payment',
  '/landing/payment?tab=eAdvices',
  '/landing/payment?tab=incomeExpense',
  '/landing/payment/interimstatement',
  '/landing/invest',
  '/landing/invest/tarsel-content-list',
  '/landing/invest/wealth-needs-content-list',
  '/landing/discover',
  '/landing/discover/products?category=card',
  '/landing/servicing',
  '/landing/servicing/choose-language',
  '/landing/servicing/login-history',
  '/landing/servicing/statement-language',
  '/landing/servicing/manage-cif',
  '/landing/servicing/manage-cif/add',
  '/landing/servicing/manage-subscriptions',
  '/landing/servicing/alerts/manage',
  '/landing/servicing/alerts/manage/success',
  '/landing/servicing/change-password',
  '/landing/servicing/fxRates',
  '/landing/servicing/sorvik',
  '/landing/servicing/notification-hub-preview',
];
const OPEN_PAGES = [
  '/pre-login',
  '/login',
  '/signup',
  '/forget-password',
  '/maintenance',
  '/unsubscribe',
  '/logout',
];

/** Settles when nothing has been added to the page for a moment. */
const untilStill = (page: Page) =>
  page.evaluate(
    () =>
      new Promise((resolve) => {
        let timer = setTimeout(resolve, 400);
        new MutationObserver(() => {
          clearTimeout(timer);
          timer = setTimeout(resolve, 400);
        }).observe(document.body, { childList: true, subtree: true });
      }),
  );

/** A CIF, a portfolio or an account, and the time of a session. Load times, which may be as long, have decimals. */
const CLIENT_DATA = /\d{6}(?![\d.])|\d:\d\d/;

/** Has analytics report a click on everything that is marked for it. The page itself hears of none. */
const reportEveryClick = (page: Page) =>
  page.evaluate(() => {
    const root = document.getElementById('root');
    const swallow = (event: Event) => {
      event.preventDefault();
      event.stopPropagation();
    };
    // After the listener of analytics, which stands on the same element.
    root?.addEventListener('click', swallow, { capture: true });
    for (const marked of root?.querySelectorAll('[data-analytics-id]') ?? [])
      marked.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
    root?.removeEventListener('click', swallow, { capture: true });
    return JSON.stringify((window as { adobeDataLayer?: unknown[] }).adobeDataLayer);
  });

async function expectEachAccessible(page: Page, paths: readonly string[]) {
  for (const path of paths) {
    await test.step(path, async () => {
      await page.evaluate((route) => window.location.assign(`#${route}`), path);
      await untilStill(page);
      await expect(page.locator('.react-loading-skeleton, [class*="RetryBoundary"]')).toHaveCount(0);
      await expect(page.locator('#root')).toContainText(/\S/);
      await expectAccessible(page);
      expect.soft(page.url()).toContain(`#${path}`);
      expect.soft(await reportEveryClick(page)).not.toMatch(CLIENT_DATA);
    });
  }
}

for (const [locale, width] of [
  ['en', 390],
  ['zh-HK', 390],
  ['zh-CN', 1280],
] as const) {
  test(`every page is accessible and has its texts in ${locale} at ${width} px`, async ({ page }) => {
    test.setTimeout(300_000);
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await openApp(page, { path: '/login', host: 'browser', withTraces: true, locale, width });
    await page.getByRole('textbox').first().fill('client_1');
    await page.locator('input[type="password"]').fill('Rightword123');
    await page.keyboard.press('Enter');
    await expect(page).toHaveURL(/#\/landing\/holdings$/);
    await page.evaluate(() => window.location.assign('#/landing/payment'));
    await typeCode(page, /#\/post-otp-entry$/);
    await expect(page).toHaveURL(/#\/landing\/payment$/);
    await expectEachAccessible(page, [...CLIENT_PAGES, ...OPEN_PAGES]);
  });
}
