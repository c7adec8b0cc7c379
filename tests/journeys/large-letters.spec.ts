import { expect, test } from '../fixtures';
import { expectLegible } from '../kit/expectLegible';
import { getButton, goTo, skipGuide } from '../kit/journeySteps';
import { logIn, typeCode } from '../logIn';

test.use({ isMobile: true, hasTouch: true });

test('a client whose phone doubles its letters reads every amount', async ({ page }) => {
  await skipGuide(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await logIn(page);
  // What Android's web view does to every text.
  await page.addStyleTag({ content: '* { text-size-adjust: 200% !important }' });
  const screen = page.locator('body');

  await page.locator('[data-analytics-id="product_group_CASH"]').click();
  await typeCode(page, /#\/post-otp-entry$/);
  for (const group of ['INVEST', 'MORTGAGES'])
    await page.locator(`[data-analytics-id="product_group_${group}"]`).click();
  await expect(page.locator('[data-product="MORTGAGES:1"]')).toBeVisible();
  await expectLegible(screen);

  for (const row of ['CASH:1', 'MORTGAGES:1', 'BOND:']) {
    await page.locator(`[data-product="${row}"]`).click();
    const detail = page.locator('section').filter({ has: getButton(page, /^Back/) });
    await expect(detail.getByText(/\d\.\d\d/).first()).toBeVisible();
    await expectLegible(detail);
    await getButton(page, /^Back/).click();
  }

  await getButton(page, /^Toggle portfolio/).click();
  await expectLegible(page.getByRole('dialog'));
  await page.keyboard.press('Escape');

  for (const path of ['payment?tab=incomeExpense', 'servicing', 'servicing/fxRates']) {
    await goTo(page, `/landing/${path}`);
    await expect(page.locator('.react-loading-skeleton')).toHaveCount(0);
    await expectLegible(screen);
  }
});
