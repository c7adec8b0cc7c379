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
