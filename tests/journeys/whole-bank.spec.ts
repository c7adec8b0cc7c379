import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures';
import { skipGuide } from '../kit/journeySteps';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';
import { typeCode } from '../logIn';

test.beforeEach(({ page }) => skipGuide(page));

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

test('a client opens every tab with its data, logs out, and leaves nothing behind', async ({ page }) => {
  await logInWatched(page);
  await expect(page.getByTestId('total-net-position')).toContainText('USD');

  await press(page, 'Navigate to Reports');
  await typeCode(page, /#\/post-otp-entry$/);
  await expect(page.getByRole('button', { name: /^Consolidated Statement/ }).first()).toBeVisible();
  await press(page, 'Inflows & Outflows');
  await expect(page.getByRole('article').first()).toBeVisible();

  await press(page, 'Navigate to Invest');
  await press(page, 'Equities Trading');
  await expect(page.getByRole('button', { name: '204518-1 SN' })).toBeVisible();
  await press(page, 'Close drawer');

  await press(page, 'Navigate to Services');
  await press(page, 'Manage Your CIFs');
  await expect(page.getByText(/310774/).first()).toBeVisible();
  await press(page, /^Back/);
  await press(page, 'Bell button');
  await expect(page.getByRole('listitem').first()).toBeVisible();
  await page.getByRole('banner').getByRole('button').first().click();

  await page.evaluate(() => window.location.assign('#/landing/discover'));
  await expect(page.locator('.mf__css-discover iframe')).toBeVisible();
  await press(page, 'Navigate to Home');
  await logOutAndExpectEnd(page);
});
