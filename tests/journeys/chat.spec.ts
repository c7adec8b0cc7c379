import { expect, expectAccessible, test } from '../fixtures';
import { logIn } from '../logIn';

for (const width of [390, 768, 1280] as const) {
  test(`a client confirms an order in the chat by a code at ${width} px`, async ({ page }) => {
    await logIn(page, { width });
    await page.getByRole('button', { name: /^chat/i }).click();
    const chat = page.frameLocator('#dxo_chat iframe');
    await chat.getByRole('button', { name: 'Confirm order' }).click();

    const codePage = page.getByRole('dialog', { name: 'Verification' });
    await expect(codePage).toContainText('****9999');
    await expectAccessible(page, { within: '[role=dialog]' });
    await page.keyboard.type('000000');
    await expect(codePage).toContainText('Please make sure the OTP is correct');
    await page.keyboard.type('123456');
    await expect(codePage).toBeHidden();
    await expect(chat.getByText('Order confirmed')).toBeVisible();

    // The chat goes on while a page without bars is shown.
    await page.evaluate(() => window.location.assign('#/landing/invest/tarsel-content-list'));
    await expect(chat.getByText('Order confirmed')).toBeHidden();
    await page.goBack();
    await expect(chat.getByText('Order confirmed')).toBeVisible();
    await page.getByRole('button', { name: 'Minimize chat' }).click();
    await expect(chat.getByText('Order confirmed')).toBeHidden();
  });
}

test("the end of the session closes the chat's code page", async ({ page }) => {
  await logIn(page);
  await page.getByRole('button', { name: /^chat/i }).click();
  await page.frameLocator('#dxo_chat iframe').getByRole('button', { name: 'Confirm order' }).click();
  const codePage = page.getByRole('dialog', { name: 'Verification' });
  await expect(codePage).toBeVisible();
  await page.evaluate(() => window.location.assign('#/logout?type=sessionInvalid'));
  await expect(codePage).toBeHidden();
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('2fa_date'))).toBeNull();
});

test("a client answers the phone's own chat by a code", async ({ page }) => {
  await logIn(page, { host: 'ios' });
  await page.getByRole('button', { name: /^chat/i }).click();
  const order = { event_type: 'confirm_transaction', binder_id: 'b1', request_id: 'r1' };
  await page.evaluate(
    (question) => window.zvEventBus?.emit('relvoCheck2FAStatus', question),
    JSON.stringify(order),
  );
  await expect(page).toHaveURL(/#\/moxtra-otp-entry$/);
  await page.getByRole('textbox').first().click();
  await page.keyboard.type('123456');
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  const calls = await page.evaluate(() =>
    window.hostControls?.calls?.filter(({ service }) => service === 'zvMoxtra').map(({ method }) => method),
  );
  expect(calls).toEqual(expect.arrayContaining(['config', 'showChat', 'hide', 'set2FAStatus']));
});
