import { expect, test } from '../fixtures';

// Where the caret goes, and when, differs between browsers and the units' page.
test('the password is typed at its end, whatever is pressed or selected', async ({ page }) => {
  await page.goto('/gallery/?only=inputs');
  const field = page.getByPlaceholder('Password');
  const eye = page.getByRole('button', { name: 'Show password' }).first();

  await field.click();
  await page.keyboard.type('abc');
  await field.click({ position: { x: 20, y: 20 } });
  await page.keyboard.type('d');
  await field.dblclick({ position: { x: 20, y: 20 } });
  await page.keyboard.type('e');
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type('f');
  await page.keyboard.press('Home');
  await page.keyboard.type('g');
  await expect(field).toHaveValue('abcdefg');
  await expect(field).toHaveAttribute('type', 'password');

  await eye.click();
  await page.keyboard.type('h');
  await expect(field).toHaveValue('abcdefgh');
  await expect(field).toHaveAttribute('type', 'text');
});
