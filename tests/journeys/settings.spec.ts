import type { Page } from '@playwright/test';
import { expect, type OpenOptions, openApp, test } from '../fixtures';
import { expectSettledAndAccessible } from '../kit/expectSettled';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';
import { answer, answerEveryCall, logIn, openLogIn, typeCode } from '../logIn';

const HOME = /#\/landing\/servicing$/;
const CODE_PAGE = /servicing\/post-otp-entry$/;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const openTab = (page: Page, name: string) =>
  page
    .getByRole('menuitem', { name })
    .or(page.getByRole('button', { name: `Navigate to ${name}` }))
    .click();
const accepted = (responseBody: object = {}) => ({ responseHeader: { status: 1 }, responseBody });
const openTestPage = (page: Page, path: string, options: OpenOptions = {}) =>
  openApp(page, { testPage: 'servicing', host: 'ios', path: `/landing/servicing${path}`, ...options });
const countCalls = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      window.hostControls?.calls?.filter(({ service, method }) => `${service}.${method}` === wanted).length ??
      0,
    name,
  );

async function finish(page: Page, title: string) {
  await expect(page.getByRole('heading', { name: title })).toBeFocused();
  await press(page, 'Done');
}

async function choose(page: Page, option: string) {
  await page.getByRole('combobox').click();
  await page.getByRole('dialog').getByText(option, { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

for (const [host, width] of [
  ['browser', 1280],
  ['ios', 390],
] as const) {
  test(`a client changes his settings (${host}), and leaves nothing behind`, async ({ page }) => {
    test.slow();
    await logInWatched(page, { host, width });
    await openTab(page, 'Services');
    await expect(page.getByText(/30 Nov 2026/)).toBeVisible();
    await expectSettledAndAccessible(page);

    await press(page, 'Change Password');
    await typeCode(page, CODE_PAGE);
    await page.getByLabel('Old Password').fill('Rightword123');
    await page.getByLabel('New Password').fill('Harbour#7light');
    await expectSettledAndAccessible(page);
    await page.keyboard.press('Enter');
    await finish(page, 'You have successfully changed your password!');

    await press(page, 'Manage Notifications');
    await press(page, 'Email');
    await expectSettledAndAccessible(page);
    await press(page, 'Submit');
    await finish(page, 'Thank you for updating your notification preferences.');
    await expect(page).toHaveURL(HOME);

    await press(page, 'Manage Subscriptions');
    await page.getByRole('checkbox', { name: /Daily Notes/ }).check();
    await expectSettledAndAccessible(page);
    await press(page, 'Submit');
    await finish(page, 'Thank you for updating your subscription settings.');

    await press(page, 'Manage Your CIFs');
    await press(page, 'Remove CIF 310774 (HK)');
    await press(page, 'Yes, remove it');
    await finish(page, 'CIF - 310774(HK) has been removed from the account.');
    await expect(page.getByText('9,159,186.12')).toBeVisible();
    await expectSettledAndAccessible(page);
    await press(page, 'Back');

    await press(page, 'Sorvik');
    await press(page, 'Disconnect Malaysia Account');
    await press(page, 'Yes, please disconnect');
    await finish(page, 'Your Sorvik Account has been disconnected successfully.');
    await expect(page.getByText('-1,491,744.37')).toBeVisible();
    await expectSettledAndAccessible(page);
    await page.getByRole('button', { name: 'Connect New Account' }).last().click();
    await choose(page, 'Kenya');
    await page.getByLabel('Username').fill('Dough');
    await page.getByLabel('Password', { exact: true }).fill('elsewhere');
    await page.getByRole('checkbox').check();
    await expectSettledAndAccessible(page);
    await press(page, 'Connect');
    await finish(page, 'Your Sorvik Account has been connected successfully!');
    await expect(page.getByText('-1,491,744.37')).toBeVisible();
    await press(page, 'Back');

    await press(page, 'FX Rates');
    await expect(page.getByRole('listitem').filter({ hasText: 'HKD' })).toContainText('0.128');
    await expectSettledAndAccessible(page);
    await press(page, 'Back');

    await openTab(page, 'Home');
    const logOutsBefore = await countCalls(page, 'zvMoxtra.logout');
    await logOutAndExpectEnd(page);
    if (host === 'ios') expect(await countCalls(page, 'zvMoxtra.logout')).toBeGreaterThan(logOutsBefore);
  });
}

test('Back from the code page gives up, and the language can be changed', async ({ page }) => {
  await logIn(page, { width: 768 });
  await openTab(page, 'Services');
  await press(page, 'Manage Your CIFs');
  await expect(page.getByRole('heading', { name: 'Verification' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);

  await openTab(page, 'Services');
  await press(page, 'Language / 语言');
  await press(page, '繁體中文');
  await expect(page).toHaveURL(HOME);
  await expect(page.getByRole('heading', { name: '數碼服務' })).toBeVisible();
  await expectSettledAndAccessible(page);
  await press(page, '更改結單語言');
  await typeCode(page, CODE_PAGE);
  await expect(page.getByRole('radiogroup')).toHaveCount(5);
  await expectSettledAndAccessible(page);
});

test('the keyboard keeps its place, and changes nothing of a form that is being sent', async ({ page }) => {
  await logIn(page, { width: 1280 });
  await openTab(page, 'Services');
  const language = page.getByRole('button', { name: 'Language / 语言' });
  await language.press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(language).toBeFocused();

  await answerEveryCall(page);
  let refuse = () => {};
  const refusal = new Promise<void>((resolve) => {
    refuse = resolve;
  });
  await page.route('**/initE2E*', async (route) => {
    await refusal;
    await route.fulfill({ json: { responseHeader: { status: 0, errorCode: 'ERR_DXO_OLD_PWD_FAIL' } } });
  });
  await openTestPage(page, '/change-password', { env: 'sit', host: 'browser' });
  const newPassword = page.getByLabel('New Password');
  await page.getByLabel('Old Password').fill('Wrongword123');
  await newPassword.fill('Harbour#7light');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('loading-overlay')).toBeAttached();
  await page.keyboard.type('more');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.type('more');
  refuse();
  await page.getByRole('button', { name: 'OK', exact: true }).press('Enter');
  await expect(newPassword).toBeFocused();
  await expect(newPassword).toHaveValue('Harbour#7light');
});

test('with a back end that agrees, a client adds a CIF and changes the language of his statements', async ({
  page,
}) => {
  await answerEveryCall(page);
  await answer(
    page,
    '/manage/getCifs',
    200,
    accepted({ cifList: [{ cifNumber: '41230', investmentCentre: 'SN', statementLanguage: 'E' }] }),
  );
  await page.route('**/changePersonalDetail*', (route) => {
    const isProved = route.request().postDataJSON().requestHeader.otpToken === '123456';
    return route.fulfill({
      json: isProved
        ? accepted()
        : { responseHeader: { status: 0, errorCode: 'ERR_SEC_OTP_REQUIRED', otpId: 'a' } },
    });
  });
  await openTestPage(page, '/manage-cif/add', { env: 'sit', host: 'browser' });

  await page.getByLabel('CIF Number').fill('12345');
  await choose(page, 'Jersey');
  const terms = page.getByRole('radio');
  for (const checked of [true, false, true]) {
    await terms.press('Space');
    await expect(terms).toBeChecked({ checked });
  }
  await expectSettledAndAccessible(page);
  await press(page, 'Add');
  await finish(page, 'CIF - 12345(JE) has been added successfully.');
  await expect(page.getByRole('heading', { name: 'Manage your CIFs' })).toBeVisible();
  await press(page, 'Back');

  await press(page, 'Change Statement Language');
  await page.getByRole('radio', { name: /Traditional/ }).check();
  await press(page, 'Submit');
  await typeCode(page, /statement-language$/);
  await finish(page, 'Your preference has been updated successfully.');
});

test('a client scrolls, filters and searches his log-in history', async ({ page }) => {
  await openTestPage(page, '/login-history');
  const rows = page.getByRole('button', { name: /\(HKT\)/ });
  await expect(rows).toHaveCount(50);
  await rows.first().click();
  await expect(page.getByText('203.0.113.10').first()).toBeVisible();
  await expectSettledAndAccessible(page);
  await rows.last().scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 2000);
  await expect(rows).toHaveCount(100);

  await press(page, '3 Months');
  await press(page, 'Last week');
  await expectSettledAndAccessible(page);
  await page.getByRole('dialog').getByRole('button', { name: /^From/ }).click();
  await press(page, 'OK');
  await press(page, 'Apply');
  await expect(page.getByRole('button', { name: /\d{4} - \d/ })).toBeVisible();
  await expect(rows).toHaveCount(50);
  await expect(rows.first()).toBeInViewport();

  const search = page.getByPlaceholder('Search by name or keyword');
  await search.fill('login');
  await press(page, 'All Events');
  await expect(search).toHaveValue('');
});

test('on his phone a client switches the biometric log-in on, and off again from the landing', async ({
  page,
}) => {
  const switchOff = '/security/deactivateTouchId';
  await openTestPage(page, '/biometric/manageBiometric', { query: { market: 'tw', network: switchOff } });
  await press(page, 'Log in with Face ID');
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByRole('button', { name: 'Log in with Face ID', pressed: true })).toBeVisible();
  await expectSettledAndAccessible(page);

  await page.evaluate(() => window.location.assign('#/landing/servicing'));
  await press(page, 'Deactivate Face ID');
  const answers = [{ responseHeader: { status: 0, errorCode: 'E1' } }, accepted()];
  await page.route(`**${switchOff}*`, (route) => route.fulfill({ json: answers.shift() }));
  await press(page, 'Yes');
  await press(page, 'OK');
  await press(page, 'Yes');
  await finish(page, 'Your Face ID has been successfully deactivated!');
  await expect(page.getByRole('button', { name: 'Change Password' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Deactivate Face ID' })).toBeHidden();
});

test('the pages of other markets: categories, key device, screenshots and user name', async ({ page }) => {
  await openTestPage(page, '', {
    host: 'android',
    query: { market: 'tw', config: 'enableFetchServicingSettings:Y' },
  });
  const open = (path: string) =>
    page.evaluate((to) => window.location.assign(`#/landing/servicing${to}`), path);
  await expect(page.getByRole('button', { name: 'Help and About' })).toBeVisible();
  await open('/settings/appconfig/communication');
  await press(page, 'Security');
  await expect(page.getByRole('button', { name: 'Security', pressed: true })).toBeFocused();
  await expect(page.getByRole('button', { name: 'Login Methods' })).toBeVisible();
  await expectSettledAndAccessible(page);

  await open('/zv-key/manage');
  await expect(page.getByRole('group', { name: 'ZV Key', exact: true })).toBeFocused();
  await press(page, 'Transaction verification');
  await expect(page.getByText('This phone receives your verification requests.')).toBeVisible();

  await open('/screenshot/manage');
  await press(page, 'Allow screenshots');
  await page.getByRole('button', { name: 'Allow screenshots', pressed: false }).click();
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Allow screenshots', pressed: true })).toBeVisible();

  await open('/change-username');
  await page.getByRole('dialog').getByRole('button', { name: /Back/ }).click();
  await expect(page).toHaveURL(/screenshot\/manage$/);
});

test("a relationship manager reaches none of the clients' pages", async ({ page }) => {
  await openLogIn(page, { path: '/login/rm?uid=1234567', width: 1280 });
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await page.evaluate(() => window.location.assign('#/landing/servicing/manage-cif/add'));
  await expect(page).toHaveURL(HOME);
  await expect(page.getByRole('dialog')).toContainText('This feature is only applicable for client.');
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Change Password' })).toBeDisabled();
  await expectSettledAndAccessible(page);
});
