import { mkdir, writeFile } from 'node:fs/promises';
import { expect, openApp, test } from '../fixtures';

test('the release starts in a plain browser, without a trace of the phone app', async ({ page }) => {
  await openApp(page);
  await expect(page.locator('#root')).not.toBeEmpty();
  expect(await page.evaluate(() => 'zvBridge' in window)).toBe(false);
});

for (const host of ['ios', 'android', 'harmony'] as const) {
  test(`with host=${host} the bridge is there before the application starts`, async ({ page }) => {
    await openApp(page, { host });
    await expect(page.locator('#root')).not.toBeEmpty();
    expect(await page.evaluate(() => typeof window.zvBridge)).toBe('object');
  });
}

/** A browser that blocks cookies also denies the page its storage. */
const testWithoutCookies = test.extend({
  context: async ({ playwright, launchOptions, baseURL }, use, testInfo) => {
    const profile = testInfo.outputPath('profile');
    const preferences = { profile: { default_content_setting_values: { cookies: 2 } } };
    await mkdir(`${profile}/Default`, { recursive: true });
    await writeFile(`${profile}/Default/Preferences`, JSON.stringify(preferences));
    const context = await playwright.chromium.launchPersistentContext(profile, { ...launchOptions, baseURL });
    await use(context);
    await context.close();
  },
});

for (const path of ['/login', '/landing/holdings']) {
  testWithoutCookies(
    `a browser that blocks cookies is told so at ${path}`,
    { tag: '@full-browser' },
    async ({ page }) => {
      await openApp(page, { path });
      await expect(page.getByRole('dialog')).toContainText('Cookies are disabled in your browser.');
    },
  );
}
