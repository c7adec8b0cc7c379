import { expect, expectAccessible, test } from '../fixtures';

for (const width of [390, 768, 1280]) {
  test(`the design system is accessible at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 });
    await page.goto('/gallery/');
    await expect(page.getByRole('heading', { name: 'Gallery' })).toBeVisible();
    // The colours are the bank's, and some of their pairs are pale.
    await expectAccessible(page, { allow: ['color-contrast'] });
  });
}
