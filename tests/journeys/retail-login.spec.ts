/*
 * Takes clients from the entrance to the landing and out again, for each market and language of a
 * table, in a wide window and on a phone, and then tries the side paths: biometrics, one-time
 * codes, failures, a lost connection and late answers. The tests share their judgements:
 * expectLanding for a client who is fully logged in, expectNobody for one who is not, and
 * findOverlay for the loading screen. A test that answers a call itself names its path in
 * query.network as well, and sets its route before the page opens, so that no call slips past.
 */
import type { Page, Route } from '@playwright/test';
import { expect, expectAccessible, type OpenOptions, openApp, test } from '../fixtures';
import { goTo, press } from '../kit/journeySteps';

/**
 * The labels that the journeys press or look for, in one language. The order of the fields
 * matters: user first, then password, then the third one where a market has it, as sendCredentials
 * fills them by place.
 */
interface Words {
  enter: string;
  login: string;
  fields: readonly string[];
  later: string;
  loggedOut: string;
}

const EN: Words = {
  enter: 'Login or Register',
  login: 'Login',
  fields: ['Username', 'Password'],
  later: 'Enable Later',
  loggedOut: "You've logged out",
};

/** The soft token, or the certificate token, is not skipped. */
const TOKEN = 'No';

/** Each market in each of its languages, with the buttons of its own steps before and after the password. */
const CLIENTS: readonly (Words & { market: string; locale: string; before?: string[]; after: string[] })[] = [
  { market: 'ae', locale: 'en', ...EN, before: ['Not now'], after: [TOKEN] },
  { market: 'in', locale: 'en', ...EN, after: [TOKEN] },
  { market: 'fk', locale: 'en', ...EN, after: [] },
  { market: 'hk', locale: 'en', ...EN, after: [] },
  { market: 'hk', locale: 'zh-HK', ...EN, after: [] },
  { market: 'cn', locale: 'en', ...EN, before: ['Accept'], after: [...Array(6).fill('Accept'), TOKEN] },
  {
    market: 'cn',
    locale: 'zh-CN',
    enter: '登录或注册',
    login: '登录',
    fields: ['用户名', '密码'],
    later: '稍后开启',
    loggedOut: '您已退出登录',
    before: ['接受'],
    after: [...Array(6).fill('接受'), TOKEN],
  },
  {
    market: 'tw',
    locale: 'en',
    ...EN,
    fields: ['National ID', 'Password', 'Username'],
    after: ['Confirm Login', 'Skip', 'Get Started'],
  },
  {
    market: 'tw',
    locale: 'zh-TW',
    enter: '登入或註冊',
    login: '登入',
    fields: ['身分證字號', '網銀密碼', '使用者名稱'],
    later: '稍後啟用',
    loggedOut: '您已登出',
    after: ['確認登入', '略過', '開始使用'],
  },
  { market: 'vn', locale: 'en', ...EN, fields: ['Username', 'Enter your passcode'], after: [TOKEN] },
  {
    market: 'vn',
    locale: 'vi',
    enter: 'Đăng nhập hoặc Đăng ký',
    login: 'Đăng nhập',
    fields: ['Tên đăng nhập', 'Nhập mã bảo mật'],
    later: 'Bật sau',
    loggedOut: 'Bạn đã đăng xuất',
    after: [TOKEN],
  },
];

// A phone's journey has up to a dozen steps.
test.describe.configure({ timeout: 60_000 });

/**
 * One of the tests below compares its options with this very object, so it has to be passed on as
 * it is and not as a copy.
 */
const DESKTOP = { host: 'browser', width: 1280 } as const;

/**
 * A phone is the default, and a test's options replace it. The query is merged instead, so a test
 * can add to it without losing the market.
 */
function open(page: Page, market: string, { query, ...options }: OpenOptions = {}) {
  const businessUnit = market === 'hk' ? 'sme' : 'rb';
  return openApp(page, {
    testPage: 'retail-login',
    host: 'ios',
    ...options,
    query: { market, businessUnit, ...query },
  });
}

async function sendCredentials(page: Page, user = 'client01', fields = EN.fields) {
  const values = [user, 'Password1', 'usercode'];
  // Label and value are paired by place: for tw 'National ID' gets the user, 'Password' gets
  // 'Password1' and 'Username' gets 'usercode'. Markets with two fields leave the last value
  // unused.
  for (const [place, label] of fields.entries())
    await page.getByLabel(label, { exact: true }).fill(values[place] ?? '');
  await page.keyboard.press('Enter');
}

const expectLanding = (page: Page) => expect(page.getByLabel('Auth status')).toHaveText('MFA_VERIFIED');
/**
 * Polled, because the status may change a moment after the screen does. While the page offers no
 * such function the value is undefined, and the wait goes on.
 */
const expectNobody = (page: Page) =>
  expect.poll(() => page.evaluate(() => window.readAuthStatus?.())).toBe('UNAUTHENTICATED');
/**
 * Found by the readable part of a CSS module's class, since a generated ending may follow it.
 */
const findOverlay = (page: Page) => page.locator('[class*="PageLoading-module__loading"]');

async function logOut(page: Page, { loggedOut } = EN) {
  // Logging out begins with this check, so each caller also proves that its log-in was completed.
  await expectLanding(page);
  await page.getByRole('link', { name: 'Log out' }).click();
  await expect(page.getByRole('heading', { name: loggedOut })).toBeVisible();
  await expectNobody(page);
}

for (const client of CLIENTS) {
  const { market, locale, fields } = client;

  test(`a client of ${market} logs in and out in ${locale}, in a wide window`, async ({
    page,
    expectedLines,
  }) => {
    expectedLines.push('NotificationService SDK Error');
    await open(page, market, { ...DESKTOP, locale });
    await expect(page.getByRole('button', { name: client.login, exact: true })).toBeDisabled();
    await expectAccessible(page);
    // The wide window takes the first two fields only, so for tw the 'Username' is left out.
    await sendCredentials(page, 'client01', fields.slice(0, 2));
    await logOut(page, client);
  });

  test(`a client of ${market} logs in and out in ${locale}, on his phone`, async ({ page }) => {
    await open(page, market, { locale });
    await expect(page.getByRole('button', { name: client.enter })).toBeVisible();
    await expectAccessible(page);
    // The market's own steps lie between the entrance and the password: for ae one 'Not now', for
    // hk none.
    await press(page, client.enter, ...(client.before ?? []));
    await expect(page).toHaveURL(/#\/login$/);
    await expectAccessible(page);
    // The passcode of vn is tapped on keys of the page: '135790' becomes number1, number3,
    // number5, number7, number9 and number0.
    if (market === 'vn') await press(page, ...[...'135790'].map((digit) => `number${digit}`));
    else await sendCredentials(page, 'client01', fields);
    // Here cn presses six times 'Accept', then 'No', then 'Enable Later'; fk goes straight to the
    // last.
    await press(page, ...client.after, client.later);
    await logOut(page, client);
    await expectAccessible(page);
  });
}

// Both ways out of the invitation must end alike: going back may not undo the log-in.
for (const [how, answer] of [
  ['declines', (page: Page) => press(page, 'Cancel')],
  ['goes back from', (page: Page) => page.goBack()],
] as const) {
  test(`a client who ${how} the invitation to notifications reaches the landing`, async ({ page }) => {
    await open(page, 'in', { path: '/login', query: { invitation: 'Y' } });
    await sendCredentials(page);
    await press(page, TOKEN, 'Enable Later');
    await expect(page.getByRole('dialog', { name: "What's New" })).toBeVisible();
    await answer(page);
    await expectLanding(page);
  });
}

test('a client is remembered, enrols his face and logs in by it', async ({ page }) => {
  await open(page, 'fk', { path: '/login' });
  await sendCredentials(page);
  await expect(page.getByRole('heading', { name: 'Enable Face ID' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Enable Later');
  // The first visit has to end before the next one can meet a client whose name is already known.
  await logOut(page);

  // No face is enrolled yet, so the biometric log-in leads to the enrolment, which asks for the
  // password first.
  await press(page, 'Login', 'Biometric login', 'Enable Now');
  await expect(page.getByRole('heading', { name: 'Please login to enable Face ID' })).toBeVisible();
  // The remembered name is masked: of 'client01' the first two and the last two characters stay,
  // with four stars between them.
  await expect(page.getByText('cl****01')).toBeVisible();
  await page.getByLabel('Password').fill('Password1');
  await press(page, 'Login', 'Enable');
  await logOut(page);

  await press(page, 'Login');
  // A reload drops what the page holds in memory, so both the name and the enrolment must have
  // been kept somewhere that outlasts it.
  await page.reload();
  await expect(page.getByText('Morgan')).toBeVisible();
  await press(page, 'Biometric login');
  await expectLanding(page);
});

for (const [place, options] of [
  ['a phone', {}],
  ['a wide window', DESKTOP],
] as const) {
  test(`on ${place} every failure leaves the client outside, with a way on`, async ({
    page,
    expectedLines,
  }) => {
    expectedLines.push('Failed to load resource');
    // Each code is refused as one too many, whatever is typed.
    await page.route('**/otp/validate', (route) =>
      route.fulfill({
        json: {
          status: '0',
          error: { code: 'ERR_SEC_OTP_AUTHZ_COUNTER_EXCEEDED', description: 'Too many codes.' },
        },
      }),
    );
    await open(page, 'in', { ...options, path: '/login', query: { network: '/security/otp/validate' } });
    // Four things make a way on: nobody is logged in, no dialog is left, the overlay has gone, and
    // the password field is back. It runs after each failure, so the next one starts from a usable
    // form.
    const expectWayOn = async () => {
      await expectNobody(page);
      await expect(page.getByRole('dialog')).toBeHidden();
      await expect(findOverlay(page)).toBeHidden();
      await expect(page.getByLabel('Password', { exact: true })).toHaveValue('');
    };

    for (const [user, text] of [
      ['wrongpass', 'is not correct'],
      ['lockedout', 'is locked'],
    ] as const) {
      await sendCredentials(page, user);
      await expect(page.getByRole('dialog')).toContainText(text);
      await press(page, 'Try Again');
      await expectWayOn();
    }

    await sendCredentials(page, 'smsclient');
    // Only the first box is clicked; the digits have to find their way through the others by
    // themselves.
    await page.getByRole('dialog', { name: 'Verification' }).getByRole('textbox').first().click();
    await page.keyboard.type('123456');
    await press(page, 'OK');
    await expectWayOn();

    // What follows is tried on the phone only.
    if (options === DESKTOP) return;
    await sendCredentials(page, 'oldpassword');
    await press(page, 'Change password');
    await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
    await expectWayOn();
  });
}

test('a phone that cannot be verified ends the log-in with a message', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource', 'ZV key verify failed');
  const path = '/registration/zv-key/verify';
  await page.route(`**${path}`, (route) => route.fulfill({ status: 500 }));
  await open(page, 'tw', { path: '/login', query: { network: path } });
  await sendCredentials(page, 'client01', ['National ID', 'Password', 'Username']);
  // The password has been accepted and these steps lead on to the check of the phone, whose
  // failure must still leave nobody logged in.
  await press(page, 'Confirm Login', 'Skip');
  await expect(page.getByRole('dialog')).toContainText('unable to process your request');
  await press(page, 'OK');
  await expectNobody(page);
});

test('the overlay waits for a slow answer, and goes when the connection is lost', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push('Failed to load resource');
  // Resolves when the log-in call arrives, and gives the test a function that breaks it off. The
  // test can thus look at the waiting page before the connection is lost.
  const request = new Promise<() => Promise<void>>(
    (resolve) => void page.route('**/security/login', (route) => resolve(() => route.abort())),
  );
  await open(page, 'ae', { ...DESKTOP, query: { network: '/security/login' } });
  await sendCredentials(page);
  const loseConnection = await request;
  // The call is known to be under way here, so the overlay has to be up.
  await expect(findOverlay(page)).toBeVisible();

  await loseConnection();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await expect(findOverlay(page)).toBeHidden();
  await expectNobody(page);
});

test('a late answer to a log-out leaves the next session alone', async ({ page }) => {
  const request = new Promise<Route>((resolve) => void page.route('**/security/logout', resolve));
  await open(page, 'fk', { ...DESKTOP, query: { network: '/security/logout' } });
  await sendCredentials(page);
  // This call is held, and the client logs in again while it is still open.
  await page.getByRole('link', { name: 'Log out' }).click();
  const logOutCall = await request;
  await press(page, 'Login');
  await sendCredentials(page);
  await expectLanding(page);

  // Waited for from before the answer is given, so that its end cannot be missed.
  const answered = page.waitForEvent('requestfinished');
  await logOutCall.fulfill({ json: { status: '1' } });
  await answered;
  // Gives the page a frame in which to act on the answer. Without it the last check could pass
  // before a wrong log-out had happened.
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await expectLanding(page);
});

test('a wide window asks for the one-time password too', async ({ page }) => {
  await open(page, 'ae', DESKTOP);
  await sendCredentials(page, 'smsclient');
  await page.getByRole('dialog', { name: 'Verification' }).getByRole('textbox').first().click();
  // The password alone is only half of the way: the status becomes MFA_VERIFIED after the code.
  expect(await page.evaluate(() => window.readAuthStatus?.())).toBe('PASSWORD_VERIFIED');
  await page.keyboard.type('123456');
  await expectLanding(page);
});

test('the code that the identity provider demands stands between password and landing', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push('handleResponse ~ error');
  await open(page, 'fk', DESKTOP);
  const form = page.getByRole('dialog', { name: 'Verification' });
  await sendCredentials(page, 'idpclient');
  // Going back from the code gives up the whole log-in, and the same client must then be asked
  // afresh.
  await form.getByRole('button', { name: 'Back' }).click();
  await expect(findOverlay(page)).toBeHidden();
  await expectNobody(page);

  await sendCredentials(page, 'idpclient');
  await form.getByRole('textbox').first().click();
  await page.keyboard.type('123456');
  await expectLanding(page);
});

// The two users are asked for their code in different ways, and a log-out must take back either
// question.
for (const user of ['idpclient', 'smsclient']) {
  test(`a log-out takes back the question for the code of ${user} at once`, async ({
    page,
    expectedLines,
  }) => {
    expectedLines.push('handleResponse ~ error');
    const request = new Promise<Route>((resolve) => void page.route('**/security/logout', resolve));
    await open(page, 'fk', { ...DESKTOP, query: { network: '/security/logout' } });
    await sendCredentials(page, user);
    const form = page.getByRole('dialog', { name: 'Verification' });
    await expect(form).toBeVisible();

    await goTo(page, '/logout');
    const logOutCall = await request;
    // Looked at while the log-out call is still held: the question has to go at once and may not
    // wait for the answer.
    await expect(form).toBeHidden();
    await logOutCall.fulfill({ json: { status: '1' } });
    await expectNobody(page);
    await expect(page.getByRole('heading', { name: EN.loggedOut })).toBeVisible();
  });
}

test('a long notice takes two lines, and a tester changes market and language and picks an account', async ({
  page,
}) => {
  await open(page, 'ae');
  const notice = page.getByText('Notice:').locator('..');
  await expect(notice).toContainText('... Read More»');
  // Two lines fit into 60 pixels; a third would break the limit. The height is that of the parent,
  // which holds the text and its 'Read More»' together.
  expect((await notice.boundingBox())?.height).toBeLessThan(60);
  await press(page, 'Read More»', 'ok', 'Market: AE');
  await page.getByRole('dialog').getByText('tw').click();
  await press(page, '繁中', '繁體中文', '登入或註冊', 'AutoFill');
  await page.getByText('client01').click();
  await press(page, '登入');
  // This step belongs to tw, so the change of market has reached the log-in itself and not only
  // the labels.
  await expect(page.getByRole('button', { name: '確認登入' })).toBeVisible();
});

test("a client logs in to discover's standalone build", async ({ page }) => {
  await openApp(page, {
    testPage: 'discover',
    host: 'ios',
    path: '/login',
    query: { build: 'app', market: 'in' },
  });
  await sendCredentials(page);
  // The same steps after the password as for 'in' in the table, but this build ends at its own
  // root.
  await press(page, TOKEN, 'Enable Later');
  await expect(page).toHaveURL(/#\/$/);
});
