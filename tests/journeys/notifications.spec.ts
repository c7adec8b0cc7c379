/*
 * Follows notices from the bell to the list and back. The first journey runs on a phone and in a
 * wide window with one script, whose counts build on each other: what is read, deleted or marked
 * in one step decides the number expected in the next, so steps cannot be moved freely. The other
 * two tests open the hub directly, one to work it by keyboard alone, one to feed it a thousand
 * notices and hold back the second load.
 */
import type { Page } from '@playwright/test';
import { expect, openApp, test } from '../fixtures';
import { expectSettledAndAccessible } from '../kit/expectSettled';
import { getButton, press } from '../kit/journeySteps';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';
import { typeCode } from '../logIn';

const HUB = '/landing/servicing/notification-hub-preview';

const getUnread = (page: Page) => page.getByRole('listitem').getByRole('img', { name: 'Unread' });

for (const [width, host] of [
  [390, 'ios'],
  [1280, 'browser'],
] as const) {
  test(`a client reads, marks and deletes his notices at ${width} px`, async ({ page }) => {
    const isPhone = width === 390;
    const bell = getButton(page, isPhone ? 'Bell button' : /^Notifications/);
    // Found by a piece of its class name; an svg is left out, since its class may hold the same
    // letters.
    const dot = bell.locator('[class*="ot"]:not(svg)');
    const read = async (text: string | RegExp) => {
      // The wide window shows a notice in a panel, which is closed; on the phone it is looked for
      // in the whole page, which is left by Back.
      await expect(
        (isPhone ? page : page.getByTestId('detail-panel')).getByText(text, { exact: true }),
      ).toBeVisible();
      await expectSettledAndAccessible(page);
      await press(page, isPhone ? 'Back' : 'Close');
    };

    await logInWatched(page, { width, host });
    await expect(dot).toBeVisible();
    await bell.click();
    await expect(getUnread(page)).toHaveCount(7);
    await expectSettledAndAccessible(page);

    await press(page, 'Transactions');
    await press(page, /Stop Loss Order Rejected/);
    await typeCode(page, /post-otp-entry$/);
    // Once the code is accepted, the address must lose both the code's step and the id of the
    // chosen notice.
    await expect(page).not.toHaveURL(/post-otp-entry|selectedTxnId/);
    await read('Stop Loss');
    await expect(page.getByRole('listitem')).toHaveCount(5);
    await expect(getUnread(page)).toHaveCount(1);

    await press(page, 'Market Views');
    await press(page, /Weekly Market View/);
    await read(/^Gold remains our preferred hedge/);
    await press(page, 'Trade Ideas');
    await press(page, /Lock In Yields/);
    await read('Cash rates are likely to fall first.');
    await press(page, 'Services');
    await press(page, /Preferences Updated/);
    await read('contact us');

    await press(page, 'All');
    // Four notices have been opened since the count of 7, yet the number falls by three. The 4 is
    // what the All tab shows, and not 7 less the taps.
    await expect(getUnread(page)).toHaveCount(4);
    await press(page, 'Edit');
    await page.getByRole('checkbox', { name: 'Cash Dividend Credited' }).check();
    await expectSettledAndAccessible(page);
    await press(page, 'Delete');
    await press(page, 'Yes, delete');
    await expect(page.getByText('Notification Deleted')).toBeVisible();
    await expect(page.getByRole('listitem')).toHaveCount(14);
    await expect(getButton(page, 'Edit')).toBeFocused();
    // Deleting has ended the edit mode, so Edit is pressed anew before the rest can be selected.
    for (const name of ['Edit', 'Select All', 'Mark as read']) await press(page, name);
    await expect(getUnread(page)).toHaveCount(0);

    await press(page, 'Manage Notifications');
    await expect(page).toHaveURL(/alerts\/manage$/);
    await press(page, 'Back');
    await press(page, 'Notifications');
    await expect(page).toHaveURL(/#\/landing\/holdings$/);
    await expect(getButton(page, /log ?out/i)).toBeVisible();
    // With nothing left unread the bell loses its dot, which was there right after the log-in.
    await expect(dot).toHaveCount(0);
    await logOutAndExpectEnd(page);
  });
}

test('the list works by keyboard, in Chinese too', async ({ page }) => {
  await openApp(page, { path: HUB, width: 1280, locale: 'zh-HK' });
  const type = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await getButton(page, '查看全部').focus();
  await type('Enter', 'Tab', 'Tab', 'Enter');
  await expect(page.getByRole('listitem')).toHaveCount(7);
  await type('Tab', 'Enter', 'Tab', 'Space');
  await expect(page.getByRole('checkbox').first()).toBeChecked();
  await expectSettledAndAccessible(page);
  await getButton(page, '標示為已讀').press('Enter');
  // The marked notice leaves the list that was chosen above, which goes from 7 rows to 6.
  await expect(page.getByRole('listitem')).toHaveCount(6);
  await expect(getButton(page, '編輯')).toBeFocused();
});

test('a thousand notices are drawn only near the view, and keep their place while they are loaded again', async ({
  page,
}) => {
  // The texts have one, two or three paragraphs in turn (notice 1 has one, notice 3 has three,
  // notice 4 has one again), so the rows differ in height and a place in the list cannot be worked
  // out from one fixed height.
  const notification = Array.from({ length: 1000 }, (_, place) => ({
    notificationId: place + 1,
    category: 'MCE',
    notificationSubject: `Notice ${place + 1}`,
    notificationDesc: '<p>Markets paused ahead of the meetings.</p>'.repeat((place % 3) + 1),
    status: 'UNREAD',
  }));
  let loads = 0;
  await page.route('**/notification/retrieveNotification*', async (route) => {
    loads += 1;
    // Every load but the first stays under way.
    if (loads === 1)
      await route.fulfill({ json: { responseHeader: { status: 1 }, responseBody: { notification } } });
  });
  await openApp(page, {
    testPage: 'servicing',
    path: HUB,
    query: { market: 'ae', network: '/notification/retrieveNotification' },
  });
  await press(page, 'Edit');

  const last = page.getByRole('checkbox', { name: 'Notice 1000' });
  // The wheel turns whatever lies under the pointer, so the pointer has to rest on the list first.
  await page.getByRole('listitem').nth(2).hover();
  // One turn may stop short of the end, so it is repeated until the last row is in view; the short
  // timeout keeps a missed attempt from using up the time.
  await expect(async () => {
    await page.mouse.wheel(0, 200_000);
    await expect(last).toBeInViewport({ timeout: 500 });
  }).toPass();
  await press(page, 'Select All');
  await expect(last).toBeChecked();
  // All thousand are selected, though fewer than 30 rows exist in the page.
  expect(await page.getByRole('listitem').count()).toBeLessThan(30);

  await press(page, 'Mark as read');
  await expect.poll(() => loads).toBe(2);
  // The second load is still unanswered here, so the marks must show without it, and the list must
  // not jump back to its top.
  await expect(getUnread(page)).toHaveCount(0);
  await expect(getButton(page, /^Notice 1000/)).toBeInViewport();
});
