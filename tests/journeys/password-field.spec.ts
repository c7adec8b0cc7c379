/*
 * Pins down two rules of the password field: typing goes to its end wherever the caret was put,
 * and replaces the text only when all of it is selected.
 */
import { expect, test } from '../fixtures';

// Where the caret goes, and when, differs between browsers and the units' page.
test('the password is typed at its end, or anew once the whole of it is selected', async ({ page }) => {
  await page.goto('/gallery/?only=inputs');
  const field = page.getByPlaceholder('Password');
  const eye = page.getByRole('button', { name: 'Show password' }).first();

  await field.click();
  await page.keyboard.type('abc');
  // This click and Home would both put the caret before text that is already there; 'd' and 'e'
  // must still follow 'abc'.
  await field.click({ position: { x: 20, y: 20 } });
  await page.keyboard.type('d');
  await page.keyboard.press('Home');
  await page.keyboard.type('e');
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.type('fg');
  await expect(field).toHaveValue('abcdefg');

  for (const select of [
    () => page.keyboard.press('ControlOrMeta+a'),
    () => page.keyboard.press('Shift+Home'),
    () => field.dblclick({ position: { x: 20, y: 20 } }),
  ]) {
    // The x makes the value 'abcdefgx', so 'abcdefg' comes back only if the selection was replaced
    // whole.
    await page.keyboard.type('x');
    await select();
    await page.keyboard.type('abcdefg');
    await expect(field).toHaveValue('abcdefg');
  }
  await expect(field).toHaveAttribute('type', 'password');

  await eye.click();
  await page.keyboard.type('h');
  await expect(field).toHaveValue('abcdefgh');
  await expect(field).toHaveAttribute('type', 'text');
});
