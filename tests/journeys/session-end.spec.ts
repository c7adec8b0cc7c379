import type { Page, Route } from '@playwright/test';
import { expect, type OpenOptions, test } from '../fixtures';
import {
  expectEnd,
  findClientTraces,
  KEPT_ON_PURPOSE,
  leaveTraces,
  logInWatched,
  logOutAndExpectEnd,
  readPageState,
} from '../kit/sessionEnd';
import { answer, answerEveryCall, keepSessions, logIn, openLogIn, sendPassword } from '../logIn';

const SECOND = 1000;

async function logInWithTraces(page: Page, options: OpenOptions = {}) {
  await page.clock.install();
  await logInWatched(page, options);
  await leaveTraces(page);
}

test('the log-out button ends the session and leaves nothing of the client', async ({ page }) => {
  await logInWatched(page);
  await logOutAndExpectEnd(page);
});

test('the session ends even when the log-out page does not come', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource', 'CodeNotFetchedError');
  await page.route('**/DxaLogout-*.js', (route) => route.abort());
  await answerEveryCall(page);
  await logInWithTraces(page, { env: 'sit' });
  const told = page.waitForRequest('**/security/logout*');
  await page.getByRole('button', { name: /log ?out/i }).click();
  await told;
  await expect(page.getByRole('heading', { name: 'This page did not open' })).toBeVisible();
  expect(await findClientTraces(page)).toEqual(KEPT_ON_PURPOSE);
  expect((await readPageState(page))['useAuthStatusStore.status']).toBe('"UNAUTHENTICATED"');

  // As after a deployment, the file stays away: the second press loads the page anew.
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.click();
  await Promise.all([page.waitForEvent('load'), retry.click()]);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByLabel('Username')).toBeVisible();
});

test('an idle client is warned, may stay, and is logged out when he does not come back', async ({ page }) => {
  await logInWithTraces(page);
  const warning = page.getByRole('dialog');

  await page.clock.fastForward(272 * SECOND);
  await expect(warning).toContainText(/logged out in 2\d seconds/);
  await page.clock.fastForward(10 * SECOND);
  await expect(warning).toContainText(/logged out in 1\d seconds/);
  await warning.getByRole('button', { name: 'Stay Logged In' }).click();
  await page.clock.fastForward(250 * SECOND);
  await expect(warning).toBeHidden();

  await page.clock.fastForward(50 * SECOND);
  await expectEnd(page);
  await expect(warning).toBeHidden();
});

test('nobody goes on with the session of a client who did not come back', async ({ page, expectedLines }) => {
  expectedLines.push('The single sign-on could not be completed');
  await page.clock.install();
  await keepSessions(page);
  await logIn(page, { env: 'sit' });
  // No timer runs: the clock must not take the time from calls that are under way.
  await page.clock.setSystemTime(Date.now() + 300 * SECOND);
  await page.mouse.move(100, 100);
  await expect(page.getByRole('heading', { name: /logged out/ })).toBeVisible();
  await page.evaluate(() => window.location.assign('#/ssoLogin'));
  await expect(page.getByLabel('Username')).toBeVisible();
  await expect(page).toHaveURL(/#\/login$/);
});

/** Whatever a kept page still waits for is broken off, and may be logged. */
const ANY_LINE = '';

test('a page that the browser has kept shows nothing of the client, and is loaded anew', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push(ANY_LINE);
  await keepSessions(page);
  await logIn(page, { env: 'sit' });
  const comeBack = () => {
    window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    return document.body.checkVisibility();
  };
  const [isVisible] = await Promise.all([page.evaluate(comeBack), page.waitForEvent('load')]);
  expect(isVisible).toBe(false);
  await expect(page.getByLabel('Username')).toBeVisible();
  await expect(page).toHaveURL(/#\/login$/);
});

test('a page that the browser has kept finishes no log-in while the new one is on its way', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push(ANY_LINE);
  await answerEveryCall(page);
  await openLogIn(page, { env: 'sit' });
  await page.route('**/security/login*', () => {});
  await Promise.all([page.waitForRequest('**/security/login*'), sendPassword(page)]);
  const newPage = new Promise<Route>((resolve) => void page.route('**/?*', resolve));
  const brokenOff = page.waitForEvent('requestfailed', (request) =>
    request.url().includes('/security/login'),
  );
  await page.evaluate(() => window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  const held = await newPage;
  await brokenOff;
  await held.continue();
  await expect(page.getByLabel('Username')).toHaveValue('');
});

test('of two tabs only that goes on in which somebody has logged in last', async ({ page, context }) => {
  const told: string[] = [];
  context.on('request', (request) => {
    if (request.url().includes('/security/logout')) told.push(request.url());
  });
  const later = await context.newPage();
  for (const tab of [page, later]) await answerEveryCall(tab);
  await logInWatched(page, { env: 'sit' });
  await leaveTraces(page);
  await logIn(later, { env: 'sit' });
  await expectEnd(page);

  await page.getByRole('button', { name: /^Login/ }).click();
  await expect(later).toHaveURL(/#\/landing\/holdings$/);
  await sendPassword(page);
  await expect(later).toHaveURL(/#\/logout\?type=sessionInvalid$/);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  // The browser's cookie is that of the later session.
  expect(told).toEqual([]);
});

test('a warned client may leave at once', async ({ page }) => {
  await logInWithTraces(page);
  await page.clock.fastForward(270 * SECOND);
  await page.getByRole('dialog').getByRole('button', { name: 'Log Out' }).click();
  await expectEnd(page, /#\/logout\?type=common$/);
});

test('a page left in the background ends its session', async ({ page }) => {
  await logInWithTraces(page);
  await page.evaluate(() => window.dispatchEvent(new Event('blur')));
  await page.clock.fastForward(200 * SECOND);
  await page.mouse.move(100, 100);
  await page.clock.fastForward(100 * SECOND);
  await expectEnd(page);
});

test('a computer that wakes up hours later shows no client', async ({ page }) => {
  await logInWithTraces(page);
  await page.clock.fastForward(3 * 3600 * SECOND);
  await expectEnd(page);
});

test('a refused call ends the session', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource');
  await answerEveryCall(page);
  await answer(page, '/sso-token/fetch', 401, {});
  await logInWithTraces(page, { env: 'sit', host: 'ios' });
  await page.evaluate(() => window.zvEventBus?.emit('navigationRequest', 'duradaze://public/common/sso'));
  await expectEnd(page);
});

test('a failed keep-alive ends the session', async ({ page }) => {
  await answerEveryCall(page);
  await logInWithTraces(page, { env: 'sit' });
  await page.clock.fastForward(120 * SECOND);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await answer(page, '/common/keep', 200, { responseHeader: { status: 0 } });
  await page.clock.fastForward(60 * SECOND);
  await expectEnd(page);
});

test('a connection that cannot be trusted ends the session and blocks the app', async ({ page }) => {
  await logInWithTraces(page, { host: 'android' });
  await page.evaluate(() => window.zvEventBus?.emit('certificatePinningFailed'));
  await expectEnd(page);
  await expect(page.getByRole('dialog')).toContainText('This service is currently not available.');
  await expect(page.getByRole('button', { name: 'UPGRADE APP NOW' })).toBeVisible();
});

test('the phone app ends the session of an idle client, and of one whose keep-alive fails', async ({
  page,
}) => {
  await logInWithTraces(page, { host: 'ios' });
  await page.clock.fastForward(180 * SECOND);
  await expectEnd(page);

  await page.getByRole('button', { name: /^Login/ }).click();
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await leaveTraces(page);
  await page.evaluate(() => {
    if (window.hostControls) window.hostControls.keepAlive = 'fail';
  });
  await page.clock.fastForward(60 * SECOND);
  await expectEnd(page);
});
