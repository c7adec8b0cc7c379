import type { Page, Route } from '@playwright/test';
import { expect, expectAccessible, test } from '../fixtures';
import { goTo, skipGuide } from '../kit/journeySteps';
import { answer, answerEveryCall, logIn, openLogIn, sendPassword, typeCode } from '../logIn';

const accept = (responseBody: object = {}) => ({ responseHeader: { status: 1 }, responseBody });
const refuse = (errorCode: string) => ({ responseHeader: { status: 0, errorCode } });

/** Logs in at a back end that gives this answer to the password. */
async function logInWith(page: Page, loginAnswer: object) {
  await answerEveryCall(page);
  await answer(page, '/security/login', 200, loginAnswer);
  await openLogIn(page, { env: 'sit' });
  await sendPassword(page);
}

for (const options of [{ width: 390 }, { width: 768 }, { width: 1280 }, { host: 'ios' }] as const) {
  test(`a client logs in by password and out again: ${JSON.stringify(options)}`, async ({ page }) => {
    await openLogIn(page, options);
    await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeDisabled();
    await expectAccessible(page);

    await logIn(page, options);
    await page.getByRole('button', { name: /log ?out/i }).click();
    await expect(page).toHaveURL(/#\/logout\?type=common$/);
    await page.getByRole('button', { name: 'Login again' }).click();
    await expect(page.getByLabel('Username')).toHaveValue('');
  });
}

test('a client whose password is refused reads why, and tries again', async ({ page }) => {
  await logInWith(page, refuse('ERR_QBT_LOGIN_ATTEMPT_FAILED'));
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('You may have entered an incorrect Username or Password.');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toBeHidden();

  await answerEveryCall(page);
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});

test('a client whose account is locked is led to a new password', async ({ page }) => {
  await logInWith(page, refuse('ERR_QBT_LOGIN_ACCOUNT_LOCKED'));
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Your account is locked due to multiple unsuccessful login attempts.');
  await dialog.getByRole('button', { name: 'Reset Password?' }).click();
  await expect(page.getByRole('heading', { name: 'Forgot Password?' })).toBeVisible();
});

test('a client whose password has expired chooses a new one', async ({ page }) => {
  const expired = {
    sessionNonce: 's',
    tmxStatus: 'LOW',
    showPwordResetWarning: true,
    daysRemToResetPword: '0',
  };
  await logInWith(page, accept(expired));
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Your password has expired.');
  await dialog.getByRole('button', { name: 'Change password now' }).click();
  await typeCode(page);
  await expect(page.getByRole('heading', { name: 'Create New Password' })).toBeVisible();
});

test('the log-in stays covered while the page that asks for a code is on its way', async ({ page }) => {
  const file = new Promise<Route>((resolve) => void page.route('**/OtpEntry-*.js', resolve));
  await logInWith(page, accept({ sessionNonce: 's', tmxStatus: 'MEDIUM' }));
  const held = await file;
  await expect(page.locator('[class*="loadingOverlay"]')).toBeVisible();
  await held.continue();
  await expect(page.getByRole('textbox')).toHaveCount(6);
});

test('on a strange device the password is not enough: only the right code leads on', async ({ page }) => {
  await answerEveryCall(page);
  await logInWith(page, accept({ sessionNonce: 's', tmxStatus: 'MEDIUM' }));
  await answer(page, '/security/validateOtp', 200, refuse('ERR_SEC_OTP_INVALID_TOKEN'));
  await typeCode(page);
  await expect(page.getByText('Please make sure the OTP is correct')).toBeVisible();

  const waysAround = [
    () => page.evaluate(() => window.location.assign('#/landing/holdings')),
    () => page.goBack(),
    () => page.reload(),
  ];
  for (const leave of waysAround) {
    await leave();
    await expect(page).toHaveURL(/#\/login$/);
    await page.goForward();
    await expect(page).toHaveURL(/#\/login$/);
    await sendPassword(page);
    await expect(page).toHaveURL(/#\/otp-entry$/);
    // Only a page that is drawn can be left.
    await expect(page.getByRole('textbox')).toHaveCount(6);
  }

  await answer(page, '/security/validateOtp', 200, accept());
  await typeCode(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});

test('a client who came from another site, and has logged out, is not let in again by going back', async ({
  page,
}) => {
  await answerEveryCall(page);
  await openLogIn(page, { env: 'sit', path: '/ssoLogin' });
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await page.getByRole('button', { name: /log ?out/i }).click();
  await expect(page.getByRole('heading', { name: /logged out/ })).toBeVisible();
  await page.evaluate(() => window.history.go(-2));
  await expect(page).toHaveURL(/#\/login$/);
  await expect(page.getByLabel('Username')).toBeVisible();
});

test('a client whose connection breaks is told so, and logs in once it is back', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push('Failed to load resource');
  await answerEveryCall(page);
  await openLogIn(page, { env: 'sit' });
  await page.route('**/security/initE2E*', (route) => route.abort('internetdisconnected'));
  await sendPassword(page);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('connection');
  await dialog.getByRole('button').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('group', { name: 'Welcome! Please login.' })).toBeFocused();

  await answerEveryCall(page);
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});

test('Back leaves the notice of a maintenance, and Escape never the bank', async ({ page }) => {
  const notice = page.getByRole('dialog', { name: 'System Maintenance' });
  await openLogIn(page, { path: '/maintenance' });
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();

  await goTo(page, '/login');
  await expect(page.getByLabel('Username')).toBeVisible();
  await goTo(page, '/maintenance');
  await expect(notice).toBeVisible();
  await page.goBack();
  await expect(page.getByLabel('Username')).toBeVisible();
});

for (const [what, file, open, pages] of [
  ['what the start has to check', 'DxaStartUpChecks', openLogIn, ['/signup', '/login']],
  [
    'the confirmation of orders in the chat',
    'MoxtraOtpEntry',
    logIn,
    ['/landing/servicing', '/landing/holdings'],
  ],
] as const) {
  test(`${what}, once missed, comes with a later page`, async ({ page, expectedLines }) => {
    expectedLines.push('Failed to load resource', 'CodeNotFetchedError');
    await skipGuide(page);
    await page.route(`**/${file}-*.js`, (route) => route.abort());
    const failure = page.waitForEvent('console', (line) => line.text().startsWith('CodeNotFetchedError'));
    await open(page);
    await failure;
    await page.unroute(`**/${file}-*.js`);
    let hasCome = false;
    page.on('response', (response) => {
      hasCome ||= response.url().includes(file);
    });
    await expect(async () => {
      for (const path of pages) await goTo(page, path);
      expect(hasCome).toBe(true);
    }).toPass();
  });
}

test('a phone that could not fetch its log-in page fetches it anew', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource', 'CodeNotFetchedError');
  await page.route('**/NativeLoginPage-*.js', (route) => route.abort());
  await openLogIn(page, { host: 'ios' });
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.click();
  await expect(retry).toBeVisible();
  await page.unroute('**/NativeLoginPage-*.js');
  await retry.click();
  await expect(page.getByLabel('Username')).toBeVisible();
});

test('a relationship manager logs in through the directory, and his user id leaves the address', async ({
  page,
}) => {
  await page.route('https://portal*/**', (route) =>
    route.fulfill({
      status: 302,
      headers: {
        location: `${new URL(page.url()).origin}/?env=mock&host=browser&mockDelay=0#/login/rm?uid=1234567`,
      },
    }),
  );
  await openLogIn(page, { path: '/login/rm' });
  await expect(page.getByLabel('Username')).toBeHidden();
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await page.goBack();
  await expect(page).not.toHaveURL(/uid=/);
});

test('a missing library reads as a poor connection, not as a refusal', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource', 'The log-in could not be prepared:');
  await page.route('**/rsaLibrary-*.js', (route) => route.abort());
  await openLogIn(page);
  await sendPassword(page);
  await expect(page.getByRole('dialog', { name: /No internet connection/i })).toBeVisible();
});

test('a code typed before any module was opened is answered in the page, and reloads the holdings', async ({
  page,
}) => {
  const sent: string[] = [];
  page.on('request', (request) => request.url().includes('/mock-api') && sent.push(request.url()));
  const reloaded = page.waitForEvent('console', (line) => line.text().includes('[POST] /see/cifView'));
  const codeSent = page.waitForEvent('console', (line) => /\[POST\] .*sendOtp/i.test(line.text()));
  await openLogIn(page, { path: '/post-otp-entry' });
  await codeSent;
  await page.getByRole('textbox', { name: '1/6' }).click();
  await page.keyboard.type('123456');
  await reloaded;
  // The page goes one step back, which here is out of the application.
  await expect(page).toHaveURL('about:blank');
  expect(sent).toEqual([]);
});

/** Opens the log-in page with a notice of this text, and reads it. */
async function openNotice(page: Page, html: string, width: 390 | 1280) {
  const language = {
    en: { data: [{ leftnote: '', content: [{ head: 'Opening hours', content: html }, null] }] },
  };
  await answerEveryCall(page);
  const data = JSON.stringify({ importantNotice: { importantNotice: { language } } });
  await answer(page, '/getmetadatdetails/importantNotice', 200, accept({ data }));
  await openLogIn(page, { env: 'sit', width });
  await expect(page.getByText('Opening hours »')).toBeVisible();
  await page.getByRole('button', { name: 'Read more' }).first().click();
  return page.getByRole('dialog');
}

test('a notice of the bank covers nothing but its own place, and asks for nothing', async ({ page }) => {
  const html = `<form action="https://elsewhere.example"><input aria-label="PIN"></form><style>* { display: none }</style>
    <p style="position: fixed; inset: 0; z-index: 9; background: white">Closed on Sunday</p>`;
  const notice = await openNotice(page, html, 1280);
  await expect(notice).toContainText('Closed on Sunday');
  await expect(notice.getByRole('textbox')).toHaveCount(0);
  await notice.getByRole('button', { name: 'Close' }).click();
  await expect(notice).toBeHidden();
});

test('a notice of the bank shows what floats in it', async ({ page }) => {
  const words = (await openNotice(page, '<div style="float: left">Sunday</div>', 390)).getByText('Sunday');
  await words.scrollIntoViewIfNeeded();
  await expect(words).toBeInViewport({ ratio: 1 });
});

test('a finger, or a wheel to the side, moves a wide table in a notice of the bank', async ({ page }) => {
  // Its last column stays in view where a second movement ends.
  const days = ['Monday', 'Friday', 'Sunday'].map((day) => `<td><b>${day}</b></td>`);
  const table = `<table width="700"><tr>${days.join('')}</tr></table>`;
  const notice = await openNotice(page, table, 390);
  const browser = await page.context().newCDPSession(page);
  // The drawer may still be coming up.
  await expect(async () => {
    const { y = 0 } = (await notice.getByRole('table').boundingBox()) ?? {};
    for (const [step, type] of (['touchStart', 'touchMove', 'touchMove', 'touchMove'] as const).entries()) {
      const touchPoints = [{ x: 340 - 110 * step, y: y + 10 + 2 * step }];
      await browser.send('Input.dispatchTouchEvent', { type, touchPoints });
    }
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(notice.getByText('Sunday')).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass({ timeout: 7_000 });

  await notice.getByText('Sunday').hover();
  await page.mouse.wheel(-900, 0);
  await expect(notice.getByText('Monday')).toBeInViewport({ ratio: 1 });
});
