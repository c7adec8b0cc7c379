import type { Page, Route } from '@playwright/test';
import { expect, expectAccessible, test } from '../fixtures';
import { focusUnderBar } from '../kit/focusUnderBar';
import { goTo } from '../kit/journeySteps';
import { answerEveryCall, keepSessions, openLogIn, typeCode } from '../logIn';

const PASSWORD = 'Harbour!Sun88';

const proceed = (page: Page, name = 'Continue') => page.getByRole('button', { name }).click();

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/** The form of sign-up and of the forgotten user name. */
async function proveIdentity(page: Page) {
  await choose(page, 'Investment Center', 'Hong Kong');
  await page.getByLabel('CIF Number', { exact: true }).fill('123456');
  await page.getByLabel('Document ID', { exact: true }).fill('S1234567');
  await page.getByLabel('Last Name').fill('Li');
  const day = page.getByLabel('Day', { exact: true });
  await day.fill('15');
  for (let press = 0; press < 2; press++) await day.click();
  await page.keyboard.type('05');
  await expect(day).toHaveValue('05');
  await page.getByLabel('Month', { exact: true }).fill('1');
  await page.getByLabel('Year', { exact: true }).fill('1990');
  await choose(page, 'Country of Birth', 'Singapore');
  await expectAccessible(page);
  await page.getByRole('checkbox').check();
  await proceed(page);
}

async function chooseCredentials(page: Page, userName?: string) {
  await expect(page).toHaveURL(/#\/create-credentials$/);
  if (userName) await page.getByLabel('Username', { exact: true }).fill(userName);
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await proceed(page, 'Submit');
}

test('a client who has forgotten his password chooses a new one, which nobody changes by going back', async ({
  page,
}) => {
  await keepSessions(page);
  await openLogIn(page, { path: '/forget-password', env: 'sit' });
  await page.getByLabel('Username').fill('client');
  await page.getByLabel('CIF Number', { exact: true }).fill('123456');
  await expectAccessible(page);
  await choose(page, 'Investment Center', 'Jersey');
  await proceed(page);
  await typeCode(page);
  await chooseCredentials(page);
  await expect(page).toHaveURL(/#\/process-result$/);
  await expect(page.getByRole('dialog')).toBeVisible();

  // From the result, from the log-in, and from there once more.
  for (const leave of [...Array(3).fill(() => page.goBack()), () => page.reload()]) {
    await leave();
    await expect(page.getByLabel('Username')).toBeVisible();
    await expect(page).toHaveURL(/#\/login$/);
  }
});

test('a form sends nothing more while the next page is on its way, unless the client goes back to it', async ({
  page,
}) => {
  const sent: string[] = [];
  page.on('request', (request) => {
    const [call] = /sendOtp|updatePassword/.exec(request.url()) ?? [];
    if (call) sent.push(call);
  });
  const holdBack = (file: string) =>
    new Promise<Route>((resolve) => void page.route(`**/${file}-*.js`, resolve));
  // As by the Enter key: what covers the page stops only the mouse.
  const pressAgain = (name: string) => page.getByRole('button', { name }).dispatchEvent('click');

  await answerEveryCall(page);
  const codePage = holdBack('OtpEntry');
  const resultPage = holdBack('ProcessResultPage');
  await openLogIn(page, { path: '/forget-password', env: 'sit' });
  await page.getByLabel('Username').fill('client');
  await page.getByLabel('CIF Number', { exact: true }).fill('123456');
  await choose(page, 'Investment Center', 'Jersey');
  await proceed(page);
  const codeFile = await codePage;
  await pressAgain('Continue');
  await page.goBack();
  await proceed(page);
  await expect(page).toHaveURL(/#\/otp-entry$/);
  await codeFile.continue();
  await typeCode(page);

  await chooseCredentials(page);
  const resultFile = await resultPage;
  await pressAgain('Submit');
  await resultFile.continue();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  expect(sent).toEqual(['sendOtp', 'sendOtp', 'updatePassword']);
});

test('a page that is asked for twice while its code is on its way opens once', async ({ page }) => {
  const file = new Promise<Route>((resolve) => void page.route('**/Signup-*.js', resolve));
  await openLogIn(page);
  const signUp = page.getByRole('button', { name: 'Sign up' });
  await signUp.click();
  const held = await file;
  await signUp.click();
  await held.continue();
  await expect(page.getByLabel('Last Name')).toBeVisible();
  await page.goBack();
  await expect(signUp).toBeVisible();
});

test("the browser's Back closes a list or the calendar of the sign-up, and nothing is lost", async ({
  page,
}) => {
  await openLogIn(page);
  await goTo(page, '/signup');
  const name = page.getByLabel('Last Name');
  await name.fill('Li');
  for (const opener of [
    page.getByRole('combobox', { name: 'Investment Center' }),
    page.getByRole('button', { name: /date/i }),
  ]) {
    await opener.click();
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(name).toHaveValue('Li');
  }
});

for (const [who, path, width] of [
  ['a new client', '/signup', 390],
  ['a client who has forgotten his user name', '/forget-username', 1280],
] as const) {
  test(`${who} proves who he is and chooses his credentials`, async ({ page }) => {
    await openLogIn(page, { path, width });
    await proveIdentity(page);
    await typeCode(page);
    await chooseCredentials(page, 'Harbour_88');
    await page.getByRole('dialog').getByRole('button', { name: 'Login' }).click();
    await expect(page).toHaveURL(/#\/login$/);
  });
}

test('on a narrow phone the focus stays in view and small buttons keep their size', async ({ page }) => {
  await openLogIn(page, { path: '/signup' });
  await page.setViewportSize({ width: 320, height: 640 });
  const footer = page.locator('[class*="footerMobileWrapper"]');
  const fields = page.locator('form :is(input, button[class*="calendar"], [class*="FieldHelp"]):visible');
  await expect(footer).toBeVisible();

  for (const field of await fields.all()) {
    await focusUnderBar(field, 'bottom');
    const [box, below] = [await field.boundingBox(), await footer.boundingBox()];
    expect(box?.y).toBeLessThan(below?.y ?? 0);
  }

  const calendar = page.locator('button[class*="calendar"]');
  const measure = (buttons: Element[]) =>
    buttons.map((button) =>
      Math.min((button as HTMLElement).offsetWidth, (button as HTMLElement).offsetHeight),
    );
  const sizes = await calendar.or(page.locator('button[class*="FieldHelp"]')).evaluateAll(measure);
  await calendar.click();
  const months = page.locator('[class*="calendarHeader"] button');
  await expect(months).toHaveCount(3);
  expect(Math.min(...sizes, ...(await months.evaluateAll(measure)))).toBeGreaterThanOrEqual(24);
});
