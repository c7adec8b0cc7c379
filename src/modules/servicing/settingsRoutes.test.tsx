/*
 * Checks who gets past the guards of the settings routes, and in which order the guards act. Each
 * test opens an address with openSettings, then looks at where the client ends up, what he sees
 * and, where it matters, which requests went out.
 */
import { expectAddress, openSettings, stepBack } from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';

/**
 * The pages that settingsRoutes puts below OtpGuard. Two tests run through this list, so a page
 * that moves behind the code is covered by both once it is added here.
 */
const BEHIND_CODE = [
  '/change-password',
  '/statement-language',
  '/manage-cif',
  '/manage-cif/add',
  '/sorvik',
  '/sorvik/connect',
];

// All of these stand below ClientsOnly, "/alerts/manage" in openSettingsRoutes and the others in
// settingsRoutes.
it.each([
  ...BEHIND_CODE,
  '/login-history',
  '/alerts/manage',
  '/manage-subscriptions',
  '/manage-cif/remove/success/1',
  '/change-username',
  '/biometric/manageBiometric',
  '/zv-key/manage',
  '/screenshot/manage',
])('sends a relationship manager from %s to the landing, and tells him why', async (path) => {
  await openSettings(path, { isManager: true });
  await expectAddress('');
  await screen.findByText('This feature is only applicable for client.');
  await press('OK');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

it.each(['/sorvik', '/sorvik/connect'])(
  'closes %s to a client without the service, and sends no code',
  async (path) => {
    // The code is still outstanding here, so a request to send one would show that OtpGuard was
    // reached before SorvikGuard turned the client away.
    const sentTo = await openSettings(path, { journey: { sorvikDisabled: true, otpValidated: false } });
    await expectAddress('');
    expect(screen.queryByRole('button', { name: 'Sorvik' })).toBeNull();
    expect(sentTo('/security/sendOtp')).toEqual([]);
  },
);

it.each(BEHIND_CODE)('asks for one code before %s, and takes Back for giving up', async (path) => {
  const sentTo = await openSettings(path, { journey: { otpValidated: false } });
  await screen.findByRole('heading', { name: 'Verification' });
  await stepBack();
  await expectAddress('/landing/holdings');
  expect(sentTo('/security/sendOtp')).toHaveLength(1);
  // The pages behind the guard must not load their data while the code is outstanding.
  expect(
    ['/see/cifView', '/manage/getCifs', '/sorvik/sorvikView', '/sorvik/sorvikCountry'].flatMap(sentTo),
  ).toEqual([]);
});

it('opens the page after the right code', async () => {
  await openSettings('/manage-cif/add', { journey: { otpValidated: false } });
  // Only the first of the six boxes is clicked; the focus has to move on by itself for the other
  // digits.
  await userEvent.click(await screen.findByRole('textbox', { name: /1\/6/ }));
  await userEvent.keyboard('123456');
  await screen.findByRole('heading', { name: 'Add CIF' });
});
