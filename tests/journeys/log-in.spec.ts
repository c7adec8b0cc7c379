import { expect, expectAccessible, test } from '../fixtures';
import { answer, answerEveryCall, logIn, openLogIn, sendPassword } from '../logIn';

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
  await answerEveryCall(page);
  await answer(page, '/security/login', 200, {
    responseHeader: { status: 0, errorCode: 'ERR_QBT_LOGIN_ATTEMPT_FAILED' },
  });
  await openLogIn(page, { env: 'sit' });
  await sendPassword(page);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('You may have entered an incorrect Username or Password.');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toBeHidden();

  await answerEveryCall(page);
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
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

  await answerEveryCall(page);
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});

test('a relationship manager logs in through the directory, and his user id leaves the address', async ({
  page,
}) => {
  await page.route('https://portal*/**', (route) =>
    route.fulfill({
      status: 302,
      headers: { location: `${new URL(page.url()).origin}/?env=mock&host=browser#/login/rm?uid=1234567` },
    }),
  );
  await openLogIn(page, { path: '/login/rm' });
  await expect(page.getByLabel('Username')).toBeHidden();
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await page.goBack();
  await expect(page).not.toHaveURL(/uid=/);
});
