/*
 * Tests the two ways to switch the biometric log-in off, the dialog and the page with the switch,
 * against a simulated phone and a fake back end. Most cases first store a registration on the
 * phone, then open a page, press its buttons and look at the requests, the phone's calls and what
 * is shown. The two ways use different operations of the back end, so each group checks its own
 * path.
 */
import { lateAnswer, refused, restRefused } from '@kit/fakeBackEnd';
import { expectAddress, goHome, holdPhone, openSettings, pressTwice, SYSTEM_ISSUES } from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import { describe, expect, it } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';

const DEACTIVATE = '/security/deactivateTouchId';

/**
 * The phone has to be in place before the registration is saved through its bridge. The returned
 * controls let a test set answers and rejections, and read the calls that were made.
 */
async function holdRegisteredPhone() {
  const controls = holdPhone();
  await window.zvBridge?.biometric?.saveInfo({
    userId: 'lin',
    deviceIdentifier: 'phone',
    registerStatus: true,
  });
  return controls;
}

describe('the dialog of the landing', () => {
  // The type comes from the phone's answer, and the address of the success page has to follow it.
  // The second press on Yes must not cause a second request.
  it.each(['face', 'touch'])('switches "%s" off with one call', async (type) => {
    (await holdRegisteredPhone()).answers['biometric.getType'] = type;
    const sentTo = await openSettings('/deactivate-biometric');
    await pressTwice('Yes');
    await expectAddress(`/deactivate-biometric/${type}-success`);
    expect(sentTo(DEACTIVATE)).toHaveLength(1);
  });

  // A refusal brings the general text, a lost connection a different one. In both cases one OK has
  // to clear everything: the question is back and no second error waits behind it.
  it.each([
    [refused('E1'), true],
    ['lost', false],
  ] as const)('tells of a failure once', async (answer, isGeneral) => {
    await holdRegisteredPhone();
    await openSettings('/deactivate-biometric', { answers: { [DEACTIVATE]: [answer] } });
    await press('Yes');
    const ok = await screen.findByRole('button', { name: /^ok$/i });
    expect(screen.queryByText(SYSTEM_ISSUES) !== null).toBe(isGeneral);
    await act(async () => ok.click());
    await screen.findByRole('button', { name: 'Yes' });
    expect(screen.queryByRole('button', { name: /^ok$/i })).toBeNull();
  });
});

describe('the page with the switch', () => {
  // Looks for hidden elements too, because an open dialog can take the page behind it out of the
  // accessibility tree.
  const expectSwitch = (pressed: boolean) =>
    screen.findByRole('button', { name: 'Log in with Face ID', pressed, hidden: true });

  it("shows off after a refused switch-off, since the phone's registration is gone", async () => {
    await holdRegisteredPhone();
    const sentTo = await openSettings('/biometric/manageBiometric', {
      answers: { '/security/pre-login/disable': ['lost'] },
    });
    // Waits until the stored registration is read; a press before that would meet a switch that is
    // still off.
    await expectSwitch(true);
    await press('Log in with Face ID');
    await press('Switch off');
    await screen.findByRole('button', { name: /^ok$/i });
    await expectSwitch(false);
    // The identifiers sent are the ones that were saved with the registration.
    expect(sentTo('/security/pre-login/disable')).toMatchObject([{ userId: 'lin', identifier: 'phone' }]);
  });

  it('tells of a refusal also when the client has left', async () => {
    await holdRegisteredPhone();
    // Holds the answer back, so that the client can leave between the request and its arrival.
    const late = lateAnswer();
    const sentTo = await openSettings('/biometric/manageBiometric', {
      answers: { '/security/pre-login/disable': [late.step] },
    });
    await expectSwitch(true);
    await press('Log in with Face ID');
    await press('Switch off');
    // The request must be on its way before leaving, or there would be no refusal to tell of.
    await waitFor(() => expect(sentTo('/security/pre-login/disable')).toHaveLength(1));
    await goHome();
    await act(async () => late.arrive(restRefused()));
    await screen.findByRole('button', { name: /^ok$/i });
  });

  it.each([
    ['inactive', false],
    ['enrollmentChange', true],
  ])('tells of "%s" when the app returns to the foreground', async (status, isCleared) => {
    const { rejections, calls } = await holdRegisteredPhone();
    await openSettings('/biometric/manageBiometric');
    await expectSwitch(true);
    // Set after the switch has shown on, so the first reading succeeds and the one on return to
    // the foreground fails. Both states turn the switch off, but only "enrollmentChange" also
    // clears the registration on the phone.
    rejections['biometric.loadInfo'] = status;
    await act(async () => EventBus.getInstance().emit(AppEvent.ApplicationDidEnterForeground));
    await screen.findByRole('dialog');
    await expectSwitch(false);
    expect(calls.some(({ method }) => method === 'clearInfo')).toBe(isCleared);
  });

  it("opens the terms in the phone app's viewer", async () => {
    // No registration is saved here: the terms can be read while the switch is off.
    const { answers, calls } = holdPhone();
    answers['tnc.open'] = 'agree';
    await openSettings('/biometric/manageBiometric');
    await press('Terms and Conditions');
    await waitFor(() =>
      expect(calls.at(-1)?.args).toMatchObject([
        { configs: [{ url: expect.stringContaining('face'), urlType: 'pdf' }] },
      ]),
    );
  });
});
