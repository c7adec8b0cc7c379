import { expect, expectAccessible, openApp, test } from '../fixtures';
import { typeCode } from '../logIn';

test('pages behind the log-in are closed, except in the mock environment', async ({ page }) => {
  await openApp(page, { path: '/landing/holdings', env: null });
  await expect(page).toHaveURL(/#\/login$/);
  await openApp(page, { path: '/landing/holdings' });
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});

for (const width of [390, 768, 1280] as const) {
  test(`every tab opens at ${width} px`, async ({ page }) => {
    await openApp(page, { path: '/landing', width });
    for (const name of ['Reports', 'Invest', 'Services', 'Home']) {
      const tab =
        width === 1280
          ? page.getByRole('menuitem', { name })
          : page.getByRole('button', { name: `Navigate to ${name}` });
      await tab.click();
      if (name === 'Reports') await typeCode(page, /#\/post-otp-entry$/);
      await expect(tab).toHaveAttribute('aria-current', 'page');
      await expectAccessible(page);
    }
  });
}
