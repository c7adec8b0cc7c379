import type { Page } from '@playwright/test';
import { expect, type OpenOptions, openApp, test } from '../fixtures';

/** The log-out call of the next page still needs it. */
const KEPT_ON_PURPOSE = ['session-nonce'];

const SECOND = 1000;
const OVER = /#\/logout\?type=sessionInvalid$/;

async function logIn(page: Page, options: OpenOptions = {}) {
  await page.clock.install();
  await openApp(page, { path: '/login', withLogin: true, ...options });
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  expect((await findClientTraces(page)).length).toBeGreaterThan(10);
}

const findClientTraces = (page: Page) => page.evaluate(() => window.findClientTraces?.() ?? []);

async function expectEnd(page: Page, address = OVER) {
  await expect(page).toHaveURL(address);
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  expect(await findClientTraces(page)).toEqual(KEPT_ON_PURPOSE);
}

/** Answers of the back end while a test runs outside the mock environment. */
function answer(page: Page, path: string, status: number, body: object) {
  return page.route(`**/sit/**${path}*`, (route) => route.fulfill({ status, json: body }));
}

test('the log-out button ends the session and leaves nothing of the client', async ({ page }) => {
  await logIn(page);
  await page.getByRole('button', { name: /log ?out/i }).click();
  await expectEnd(page, /#\/logout\?type=common$/);
});

test('an idle client is warned, may stay, and is logged out when he does not come back', async ({ page }) => {
  await logIn(page);
  const warning = page.getByRole('dialog');

  await page.clock.runFor(270 * SECOND);
  await expect(warning).toContainText('logged out in 30 seconds');
  await page.clock.runFor(10 * SECOND);
  await expect(warning).toContainText('logged out in 20 seconds');
  await warning.getByRole('button', { name: 'Stay Logged In' }).click();
  await page.clock.runFor(269 * SECOND);
  await expect(warning).toBeHidden();

  await page.clock.runFor(31 * SECOND);
  await expectEnd(page);
  await expect(warning).toBeHidden();
});

test('a warned client may leave at once', async ({ page }) => {
  await logIn(page);
  await page.clock.runFor(270 * SECOND);
  await page.getByRole('dialog').getByRole('button', { name: 'Log Out' }).click();
  await expectEnd(page, /#\/logout\?type=common$/);
});

test('a page left in the background ends its session', async ({ page }) => {
  await logIn(page);
  await page.evaluate(() => window.dispatchEvent(new Event('blur')));
  await page.clock.runFor(200 * SECOND);
  await page.mouse.move(100, 100);
  await page.clock.runFor(100 * SECOND);
  await expectEnd(page);
});

test('a computer that wakes up hours later shows no client', async ({ page }) => {
  await logIn(page);
  await page.clock.fastForward(3 * 3600 * SECOND);
  await expectEnd(page);
});

test('a refused call ends the session', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource');
  await answer(page, '/common/keep', 200, { responseHeader: { status: 1 } });
  await answer(page, '/stand-in', 401, {});
  await logIn(page, { env: 'sit' });
  await page.evaluate(() => {
    window.location.hash = '/call';
  });
  await page.getByRole('button', { name: 'Call' }).click();
  await expectEnd(page);
});

test('a failed keep-alive ends the session', async ({ page }) => {
  await answer(page, '/common/keep', 200, { responseHeader: { status: 1 } });
  await logIn(page, { env: 'sit' });
  await page.clock.runFor(120 * SECOND);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await answer(page, '/common/keep', 200, { responseHeader: { status: 0 } });
  await page.clock.runFor(60 * SECOND);
  await expectEnd(page);
});

test('a connection that cannot be trusted ends the session and blocks the app', async ({ page }) => {
  await logIn(page, { host: 'android' });
  await page.evaluate(() => window.zvEventBus?.emit('certificatePinningFailed'));
  await expectEnd(page);
  await expect(page.getByRole('dialog')).toContainText('This service is currently not available.');
  await expect(page.getByRole('button', { name: 'UPGRADE APP NOW' })).toBeVisible();
});

test('the phone app ends the session of an idle client, and of one whose keep-alive fails', async ({
  page,
}) => {
  await logIn(page, { host: 'ios' });
  await page.clock.runFor(180 * SECOND);
  await expectEnd(page);

  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await page.evaluate(() => {
    if (window.hostControls) window.hostControls.keepAlive = 'fail';
  });
  await page.clock.runFor(60 * SECOND);
  await expectEnd(page);
});
