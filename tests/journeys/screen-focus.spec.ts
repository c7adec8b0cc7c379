import { expect, openApp, test } from '../fixtures';
import { getButton, goTo, press, skipGuide } from '../kit/journeySteps';
import { openLogIn, sendPassword, typeCode } from '../logIn';

test.beforeEach(({ page }) => skipGuide(page));

test('each new screen takes the focus under its name, and Back gives it to what led away', async ({
  page,
}) => {
  const expectScreen = (name: string) =>
    expect(
      page.getByRole('group', { name, exact: true }).and(page.locator('[data-transition]')),
    ).toBeFocused();

  await openLogIn(page);
  await expect(page.getByRole('heading', { name: 'Welcome! Please login.' })).toBeVisible();
  await expect(page.locator('body')).toBeFocused();
  await sendPassword(page);
  await expectScreen('Home');
  await press(page, 'Navigate to Services');
  await expectScreen('Services');

  const roads = [
    { wayOn: getButton(page, /^FX Rates/), title: 'FX Rates', back: () => press(page, /^Back/) },
    {
      wayOn: getButton(page, /^Login Security/),
      title: 'Login Security Review',
      back: () => press(page, /^Back/),
    },
    { wayOn: getButton(page, 'Bell button'), title: 'Notifications', back: () => page.goBack() },
  ];
  for (const { wayOn, title, back } of roads) {
    await wayOn.click();
    await expectScreen(title);
    await expect(page.locator(':focus')).toHaveCSS('outline-style', 'none');
    await back();
    await expect(wayOn).toBeFocused();
  }

  // What somebody in the new screen, or a dialog, has taken stays his.
  await goTo(page, '/landing/servicing/choose-language');
  await expect(page.getByRole('dialog')).toBeFocused();
  await goTo(page, '/landing/payment');
  await typeCode(page, /#\/post-otp-entry$/);
  await expectScreen('Reports');
});

test('on a desktop in Chinese, a screen has the name that stands on it, and keys scroll it', async ({
  page,
}) => {
  await openApp(page, { path: '/landing/holdings', locale: 'zh-HK', width: 1280 });
  await expect(page.getByTestId('total-net-position')).toBeVisible();
  await page.getByRole('menuitem').last().press('Enter');
  await expect(page.getByRole('group', { name: '服務', exact: true })).toBeFocused();

  const lastTile = page.locator('[data-transition]').getByRole('button').last();
  await expect(lastTile).not.toBeInViewport();
  await page.getByRole('heading', { level: 3 }).first().click();
  await page.keyboard.press('PageDown');
  await expect(lastTile).toBeInViewport();
});
