/*
 * Drives the alerts page through the rendered module against a fake back end, from the first load
 * to the success page and back. The cases cover the exact body that is saved, the state of the
 * Submit button, the ways in which saving can fail, and the way back to the page that the client
 * came from. Answers listed for a path replace the usual ones for that test.
 */
import { accepted, refused } from '@kit/fakeBackEnd';
import { expectAddress, isDisabled, openSettings, pressTwice, SYSTEM_ISSUES } from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';

const LOAD = '/notification/getManageNotification';
const SAVE = '/notification/saveManageNotification';

it('saves the hidden kinds with the channels, and those without a switch as off', async () => {
  const sentTo = await openSettings('/alerts/manage');
  // Service has to be pressed first: once both channels are off, the kinds are no longer on the
  // page.
  await press('Service');
  await press('Mobile');
  await press('Email');
  expect(screen.queryByText('Enable notifications for below types:')).toBeNull();
  // Two presses must still lead to a single save, which the one-element list below checks.
  await pressTwice('Submit');
  await expectAddress('/alerts/manage/success');
  expect(sentTo(SAVE).map(({ requestBody }) => requestBody)).toEqual([
    {
      alert: { pushNotification: false, emailAlerts: false },
      notificationFor: {
        marketInsights: true,
        systemNotification: false,
        transactions: true,
        secureMail: false,
        corporateAction: false,
      },
    },
  ]);
});

it('lets nothing be switched or sent until the settings are there, and takes a missing flag for off', async () => {
  // The first load is lost and the retry succeeds. Its answer names one flag, so Email starts as
  // off although the group is there.
  await openSettings('/alerts/manage', {
    answers: { [LOAD]: ['lost', accepted({ alert: { pushNotification: true }, notificationFor: {} })] },
  });
  await screen.findByRole('alert');
  expect(screen.queryByRole('button', { name: 'Mobile' })).toBeNull();
  expect(isDisabled('Submit')).toBe(true);
  await press('Try again');
  await press('Email');
  expect(isDisabled('Submit')).toBe(false);
  // The second press brings Email back to the loaded value, so there is nothing left to send.
  await press('Email');
  expect(isDisabled('Submit')).toBe(true);
});

it.each([
  ['a refusal', refused('E1'), false],
  ['a refusal in tester mode', refused('E1'), true],
  ['a failure in an accepted answer', accepted({ type: 'FAILURE' }), false],
  ['a lost connection', 'lost', false],
] as const)('tells of %s, and keeps the choice', async (_, answer, isTesterMode) => {
  await openSettings('/alerts/manage', {
    answers: { [SAVE]: [answer] },
    // Set in every row, false included, so that no row depends on the one before.
    prepare: () => useTesterModeStore.setState({ isTesterMode }),
  });
  await press('Email');
  await press('Submit');
  await screen.findByText(SYSTEM_ISSUES);
  await press('OK');
  // Email was on when loaded; that it is still off after the error shows that the choice was not
  // reset.
  expect(screen.getByRole('button', { name: 'Email', pressed: false })).toBeTruthy();
});

it('returns to itself, and then to the notices, when it was opened from there', async () => {
  await openSettings('');
  const hub = '/landing/servicing/notification-hub-preview?from=%2Flanding';
  window.location.hash = hub;
  await press('Manage Notifications');
  await press('Email');
  await press('Submit');
  await press('Done');
  await expectAddress('/alerts/manage');
  // Waits until the page has loaded its settings again before going back.
  await screen.findByRole('button', { name: 'Email' });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await press('Back');
  await expectAddress(hub);
});
