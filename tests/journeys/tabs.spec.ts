import type { Locator } from '@playwright/test';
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

test('a double click keeps the dialog that it opens, and presses nothing beneath the one that it closes', async ({
  page,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).dblclick({ delay: 80 });
  await openApp(page, { path: '/landing/holdings' });
  await press('Toggle portfolio selection dropdown');
  await expect(page.getByRole('dialog', { name: 'Select a portfolio' })).toBeFocused();
  await openApp(page, { path: '/landing/servicing' });
  await press(/^Language/);
  await press('繁體中文');
  await expect(page).toHaveURL(/servicing$/);
});

test('in a low window the reports scroll under no transparent bar', async ({ page }) => {
  await openApp(page, { path: '/landing' });
  await page.setViewportSize({ width: 390, height: 450 });
  await page.getByRole('button', { name: 'Navigate to Reports' }).click();
  await typeCode(page, /#\/post-otp-entry$/);
  const tab = page.getByRole('button', { name: 'eStatements' });
  await tab.hover();
  await page.mouse.wheel(0, 72);
  await expect(tab).not.toBeInViewport();
});

for (const colorScheme of ['dark', 'light'] as const) {
  test(`buttons and marks are seen in the ${colorScheme} colours that a system forces upon the page`, async ({
    page,
  }) => {
    const getIcon = (name: string) => page.getByRole('button', { name }).locator('svg, img').first();
    const green = /^rgb\(56, /;
    await page.emulateMedia({ forcedColors: 'active', colorScheme });
    await openApp(page, { path: '/login', host: 'browser' });
    await expectDrawn(getIcon('Help & About'));
    await openApp(page, { path: '/landing/discover/products?category=card' });
    await expectDrawn(getIcon('Product Solutions'));
    await openApp(page, { path: '/landing/holdings' });
    for (const name of [
      'Bell button',
      'ChatSmiley button',
      'Log out',
      'Navigate to Invest',
      'Market Views',
    ]) {
      await expectDrawn(getIcon(name));
    }
    await expectDrawn(page.locator('[class*="PerformanceFigure"] > [aria-hidden]').first());
    await expect(page.locator('.pie-chart-legend__swatch').first()).toHaveCSS('background-color', green);
    await openApp(page, { path: '/landing/servicing/alerts/manage' });
    const email = page.getByRole('button', { name: 'Email' });
    await expect(email).toHaveCSS('background-color', green);
    await email.click();
    await expect(email).not.toHaveCSS('background-color', green);
    await expectDrawn(getIcon('Email'));
  });
}

/** Looks at the middle of an icon's lower half: a dot may stand above it, and its ground end beside it. */
async function expectDrawn(icon: Locator) {
  const picture = [...(await icon.screenshot())];
  const contrast = await icon.page().evaluate(async (bytes) => {
    const bitmap = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
    const { width, height } = bitmap;
    const context = new OffscreenCanvas(width, height).getContext('2d');
    context?.drawImage(bitmap, 0, 0);
    const greens =
      context
        ?.getImageData(width / 4, height / 2, width / 2, height / 2)
        .data.filter((_, i) => i % 4 === 1) ?? [];
    return Math.max(...greens) - Math.min(...greens);
  }, picture);
  expect(contrast).toBeGreaterThan(150);
}
