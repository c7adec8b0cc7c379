import { expect, expectAccessible, test } from '../fixtures';

for (const width of [390, 768, 1280]) {
  test(`the design system is accessible at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 });
    await page.goto('/gallery/');
    await expect(page.getByRole('heading', { name: 'Gallery' })).toBeVisible();
    await expectAccessible(page);
  });
}

for (const { section, openers } of [
  { section: 'overlays', openers: 'section button' },
  { section: 'choice', openers: '[role="combobox"]:not([aria-disabled="true"])' },
  { section: 'dates', openers: '[aria-haspopup="dialog"]:not([aria-disabled="true"])' },
]) {
  test(`what opens from ${section} is accessible, and the keyboard opens and closes it`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto(`/gallery/?only=${section}`);
    const dialog = page.getByRole('dialog');
    for (const opener of await page.locator(openers).all()) {
      await opener.press('Enter');
      await expect(dialog).toBeVisible();
      await expect(dialog.locator(':focus').or(dialog.and(page.locator(':focus')))).toHaveCount(1);
      await expectAccessible(page, { within: '[role="dialog"]' });
      await page.keyboard.press('Escape');
      await expect(dialog).toHaveCount(0);
      await expect(opener).toBeFocused();
    }
  });
}

test('a disabled form takes no keys, whatever its inputs are made of', async ({ page }) => {
  await page.goto('/gallery/?only=forms');
  const disabled = page.getByRole('main').locator('fieldset[aria-busy]');
  await expect(disabled).toHaveCount(1);
  const focused = await disabled.locator('*').evaluateAll((all) =>
    all
      .filter((one) => {
        if (one instanceof HTMLElement) one.focus();
        return one === document.activeElement;
      })
      .map((one) => one.className),
  );
  expect(focused).toEqual([]);
});

test('lengths follow the screen up to the width of the design', async ({ page }) => {
  const lengths: number[] = [];
  for (const width of [201, 402, 800]) {
    await page.setViewportSize({ width, height: 900 });
    await page.goto('/gallery/?only=layouts');
    const card = page.locator('.nalvo-ui__BubbleCornerCard-module__container').last();
    lengths.push(await card.evaluate((element) => parseFloat(getComputedStyle(element, '::before').width)));
  }
  expect(lengths.map(Math.round)).toEqual([30, 60, 60]);
});

test('a drawer with an index bar does not scroll sideways', async ({ page }) => {
  await page.goto('/gallery/?only=choice');
  await page.getByRole('combobox', { name: 'Country of birth' }).click();
  const around = page
    .getByRole('dialog')
    .locator('*:has([class*="indexBarItem"]):not([class*="__indexBar"])');
  await expect(around.first()).toBeVisible();
  const overflows = await around.evaluateAll((all) => all.map((one) => one.scrollWidth - one.clientWidth));
  expect(Math.max(...overflows)).toBe(0);
});
