import type { Page } from '@playwright/test';
import { expect, openApp, test } from '../fixtures';
import { expectSettledAndAccessible } from '../kit/expectSettled';
import { getButton, press, readPhoneCalls } from '../kit/journeySteps';

const MODULE = '/landing/servicing';

/** On a phone that holds the client's soft token. An outside address that is opened becomes the page's title. */
async function openHub(page: Page, market: 'in' | 'tw', path: string) {
  await page.addInitScript(() => localStorage.setItem('phone-host:softToken.userId', '"lin"'));
  await page.addInitScript(() => {
    window.open = (address) => {
      document.title = String(address);
      return null;
    };
  });
  await openApp(page, { testPage: 'servicing', host: 'ios', path: MODULE + path, query: { market } });
}

const getPhoneView = (page: Page, title: string) =>
  page.getByRole('dialog', { name: `Phone app: ${title}`, exact: true });
const closePhoneView = (page: Page, title: string, name = 'Close') =>
  getPhoneView(page, title).getByRole('button', { name }).click();

test("a client registers, uses the phone's inbox and turns it off again", async ({ page }) => {
  await openHub(page, 'in', '/communication-hub/1');
  await press(page, 'Turn on');
  await page.getByText('I agree to the').click({ position: { x: 10, y: 10 } });
  await closePhoneView(page, 'Terms & Conditions', 'I Agree');
  await expect(page.getByRole('checkbox')).toBeChecked();
  await expectSettledAndAccessible(page);
  await press(page, 'Proceed');
  await expect(page.getByText('Alerts Types')).toBeVisible();
  await expectSettledAndAccessible(page);
  await press(page, 'Understand and Turn on');
  await press(page, 'Done');

  await expect(page.getByText('Showing 2 of 2')).toBeVisible();
  await expectSettledAndAccessible(page);
  await press(page, /Get Started with Inbox/);
  await expect(page.getByText('Dear Client,')).toBeVisible();
  await press(page, 'Back');
  await expect(getButton(page, 'Transactions(1)')).toBeVisible();

  await page.evaluate((path) => window.location.assign(`#${path}`), `${MODULE}/notification/manage`);
  const inboxSwitch = getButton(page, 'Notification Inbox Alerts');
  await expect(inboxSwitch).toHaveAttribute('aria-pressed', 'true');
  await expectSettledAndAccessible(page);
  await inboxSwitch.click();
  await press(page, 'Yes');
  await expect(inboxSwitch).toHaveAttribute('aria-pressed', 'false');
  await press(page, 'Close');
  await expect(page.getByText('Please turn on inbox notifications.')).toBeVisible();
});

test("a client uses the bank's inbox and changes what is pushed to him", async ({ page }) => {
  await openHub(page, 'tw', '/communication-hub/1?from=%2Flanding%2Finvest');
  await press(page, /基金配息通知/);
  await expect(page.getByRole('heading', { name: '基金配息通知' })).toBeVisible();
  await press(page, 'Back');
  await expect(getButton(page, 'Transactions(22)')).toBeVisible();
  await press(page, 'Edit');
  await page.getByRole('checkbox').first().check();
  await press(page, 'Delete');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Showing 22 of 22')).toBeVisible();

  await press(page, 'Manage Alerts');
  await press(page, 'Offers and product updates');
  await expect(getButton(page, 'Offers and product updates')).toHaveAttribute('aria-pressed', 'true');
  await expectSettledAndAccessible(page);
  await press(page, 'Back');
  await expect(page.getByText('Showing 22 of 22')).toBeVisible();
  await press(page, 'Back');
  await expect(page).toHaveURL(/#\/landing\/invest$/);
});

test("a client accepts the chat's terms, chats, calls and starts a video call", async ({ page }) => {
  await openHub(page, 'in', '/communication-hub/2?action=relvo');
  await closePhoneView(page, 'Terms & Conditions', 'I agree');
  await closePhoneView(page, 'Chat');
  await press(page, /^Notifications/);
  await press(page, /^Contact/);
  await expect(page).toHaveURL(/communication-hub\/2$/);

  for (const name of [/Live Chat/, /Video Call/]) {
    await press(page, name);
    await closePhoneView(page, 'Live bank');
  }
  await press(page, /Call Us/);
  await press(page, 'Ok');
  await expect(page).toHaveTitle('tel:+971 6005550100');
  await expectSettledAndAccessible(page);
  expect(await readPhoneCalls(page, 'show')).toHaveLength(1);

  await page.evaluate(() => window.zvEventBus?.emit('relvoCheck2FAStatus', '{"request_id":"R1"}'));
  await expect(getPhoneView(page, 'Chat')).toBeVisible();
  expect(await readPhoneCalls(page, 'set2FAStatus')).toEqual([[true]]);
});

test('without live banking the chat first asks for its subject', async ({ page }) => {
  await openHub(page, 'tw', '/communication-hub/2?action=click2chat');
  await expect(page.getByText('What can we help you with?')).toBeVisible();
  await expectSettledAndAccessible(page);
  await press(page, /General Enquiry/);
  await expect(page).toHaveTitle(/^https:/);
});
