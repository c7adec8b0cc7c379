import { expect, expectAccessible, openApp, test } from '../fixtures';
import { typeCode } from '../logIn';

test.use({ expectedLines: ['[useBiometricLogin] login: biometric error'] });

test('a client registers his phone, and from then on logs in by his face', async ({ page }) => {
  await openApp(page, { host: 'ios', path: '/login' });
  const faceId = page.getByRole('button', { name: 'Face ID' });
  await faceId.click();

  await expect(page.getByRole('heading', { name: 'Register Face ID' })).toBeVisible();
  await page.getByLabel('Username').fill('JohnDough90');
  await page.getByLabel('Password', { exact: true }).fill('Secret-word1');
  const proceed = page.getByRole('button', { name: 'Continue' });
  await expect(proceed).toBeDisabled();
  await page.getByRole('checkbox', { name: 'I accept the Terms and Conditions' }).check();
  await expectAccessible(page);
  await proceed.click();

  const question = page.getByRole('dialog');
  await expect(question).toContainText('Activate Face ID?');
  await question.getByRole('button', { name: 'Continue' }).click();
  await typeCode(page);
  await expect(page.getByText('Your Face ID registration has been successfully activated!')).toBeVisible();
  await page.getByRole('button', { name: 'Login' }).click();

  await page.evaluate(() => Object.assign(window.hostControls ?? {}, { biometric: 'cancel' }));
  await faceId.click();
  const refusal = page.getByRole('dialog');
  await expect(refusal).toContainText('Face ID failed');
  await refusal.getByRole('button', { name: 'Ok' }).click();

  await page.evaluate(() => Object.assign(window.hostControls ?? {}, { biometric: 'succeed' }));
  await faceId.click();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
});
