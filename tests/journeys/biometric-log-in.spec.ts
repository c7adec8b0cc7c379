import type { Page } from '@playwright/test';
import { accept, refuse } from '../../src/services/private-bank/mockEnvelopes';
import { deploymentSettings } from '../../src/services/settings';
import { expect, expectAccessible, openApp, test } from '../fixtures';
import { goTo } from '../kit/journeySteps';
import { answer, answerEveryCall, logIn, openLogIn, sendPassword, typeCode } from '../logIn';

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

const followLink = (page: Page, link: string) =>
  page.evaluate((address) => window.zvEventBus?.emit('navigationRequest', address), link);

/** Logs somebody in for his face, as far as the question whether the phone may know it. */
async function beginRegistration(page: Page, username: string) {
  await expect(page.getByRole('heading', { name: 'Register Face ID' })).toBeVisible();
  await page.getByLabel('Username').fill(username);
  await page.getByLabel('Password', { exact: true }).fill('Any-word1');
  await page.getByRole('checkbox', { name: 'I accept the Terms and Conditions' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('dialog')).toContainText('Activate Face ID?');
}

test('a tester who registers in the midst of a log-in answers no code for it', async ({ page }) => {
  await answerEveryCall(page);
  await answer(page, '/security/login', 200, accept({ sessionNonce: 's', tmxStatus: 'MEDIUM' }));
  await answer(page, '/security/validateOtp', 200, refuse('ERR_SEC_OTP_INVALID_TOKEN'));
  await openLogIn(page, { env: 'sit', host: 'ios' });
  await sendPassword(page);
  await expect(page.getByRole('textbox')).toHaveCount(6);

  await followLink(page, 'duradaze://bio-register');
  await beginRegistration(page, deploymentSettings.testerUserId);
  await followLink(page, 'duradaze://otp-entry');
  await expect(page).toHaveURL(/#\/login$/);
});

test('a client who registers in the midst of a session is not let in by the code of another', async ({
  page,
}) => {
  await answerEveryCall(page);
  await logIn(page, { env: 'sit', host: 'ios' });
  await goTo(page, '/landing/payment');
  await typeCode(page, /post-otp-entry$/);
  await expect(page).toHaveURL(/#\/landing\/payment$/);

  await answer(page, '/security/login', 200, accept({ sessionNonce: 'other', deviceToken: 'd' }));
  await goTo(page, '/bio-register');
  await beginRegistration(page, 'other_1');
  await goTo(page, '/landing/payment');
  await expect(page).toHaveURL(/#\/login$/);
});

/** Logs in with a password alone, which a back end that refuses every code must not let through. */
async function expectCodeIsOwed(page: Page) {
  await goTo(page, '/landing/payment');
  await expect(page).toHaveURL(/#\/login$/);
}

test('a link to the managers’ log-in makes no manager of a client who is still asked something', async ({
  page,
}) => {
  await answerEveryCall(page);
  const expiring = { sessionNonce: 's', showPwordResetWarning: true, daysRemToResetPword: '3' };
  await answer(page, '/security/login', 200, accept(expiring));
  await openLogIn(page, { env: 'sit', host: 'ios' });
  await sendPassword(page);
  const later = page.getByRole('button', { name: 'Later' });
  await expect(later).toBeVisible();
  await followLink(page, 'duradaze://login#/login/rm');
  await expect(page.getByLabel('Bank ID')).toBeAttached();
  await later.click();
  await expectCodeIsOwed(page);
});

test('a tester whose log-in was given up answers no code for the client after him', async ({ page }) => {
  await answerEveryCall(page);
  await answer(page, '/security/login', 200, accept({ sessionNonce: 's', tmxStatus: 'MEDIUM' }));
  await answer(page, '/security/validateOtp', 200, refuse('ERR_SEC_OTP_INVALID_TOKEN'));
  await openLogIn(page, { env: 'sit', host: 'ios' });
  const fill = async (userId: string) => {
    await page.getByLabel('Username').fill(userId);
    await page.getByLabel('Password', { exact: true }).fill('Rightword123');
    await page.getByRole('button', { name: 'Login', exact: true }).click();
  };
  await page.evaluate(() => {
    const profile = new Promise((resolve) =>
      Object.assign(window, { endProfile: () => resolve({ sessionId: 'p' }) }),
    );
    Object.assign(window.hostControls?.answers ?? {}, { 'TmxSDK.profile': profile });
  });
  await fill(deploymentSettings.testerUserId);
  await page.evaluate(() => delete window.hostControls?.answers?.['TmxSDK.profile']);
  await followLink(page, 'duradaze://login?again=1');
  await fill('client_1');
  await expect(page).toHaveURL(/#\/otp-entry$/);
  await page.evaluate(() => (window as unknown as { endProfile: () => void }).endProfile());
  await typeCode(page);
  await expect(page.getByText('Please make sure the OTP is correct')).toBeVisible();
  await expectCodeIsOwed(page);
});
