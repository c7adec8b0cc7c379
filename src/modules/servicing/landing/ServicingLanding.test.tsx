/*
 * Tests the landing through the whole settings module, opened by openSettings with chosen answers,
 * phone and user. The cases cover where entries lead, what a manager is refused, when the
 * biometric button appears, and how groups from the back end load, fail or come too late. Cases
 * that pass config make the landing ask the back end; the others use the built-in groups.
 */
import { lateAnswer } from '@kit/fakeBackEnd';
import { expectAddress, holdPhone, openSettings } from '@kit/openSettings';
import { logOut, press } from '@kit/renderInModule';
import { act, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { bankPages } from '../bankPages';
import { settingsServices } from '../mock-answers/serviceMocks';
import { useServicingStore } from '../stores/useServicingStore';

const SETTINGS = '/common-preference/system-settings/fetch';
const config = { enableFetchServicingSettings: { value: 'Y' } };
/**
 * Wraps a list of groups in the envelope of a successful answer.
 */
const services = (list: unknown) => ({ body: { status: '1', data: { services: list } } });

it('opens outside pages, the guide for this screen, and the disclosure after its dialog', async () => {
  const open = vi.spyOn(window, 'open').mockImplementation(() => null);
  await openSettings('');
  await press('Online Guide');
  await press('Fighting Fraud');
  await press('Disclosure');
  // Three entries were pressed, but the disclosure is still waiting in its dialog; its page
  // becomes the third call after "Proceed".
  expect(open).toHaveBeenCalledTimes(2);
  await press('Proceed');
  // The built-in entry links to the mobile guide, so finding the desktop one proves that the
  // screen's width decides.
  expect(open.mock.calls.map(([address]) => address)).toEqual([
    bankPages.desktopGuide,
    bankPages.fightingFraud,
    bankPages.resources,
  ]);
});

// The two names cover both refusals: the first is a round button without rmEnable, the second an
// entry of the list. FX Rates then shows that other entries still work for a manager.
it.each(['Change Password', 'Sorvik'])(
  'tells a relationship manager that "%s" is not for him',
  async (name) => {
    await openSettings('', { isManager: true });
    await press(name);
    await screen.findByText('This feature is only applicable for client.');
    await press('OK');
    await press('FX Rates');
    await expectAddress('/fxRates');
  },
);

// In the last row the phone has face recognition but isn't registered, so no button may appear.
it.each([
  ['face', true, ['Deactivate Face ID']],
  ['touch', true, ['Deactivate Fingerprint']],
  ['face', false, []],
])('offers to switch "%s" off only where it is on (%s)', async (type, registerStatus, names) => {
  const { answers } = holdPhone();
  answers['biometric.getType'] = type;
  answers['biometric.loadInfo'] = { registerStatus, deviceIdentifier: 'phone' };
  await openSettings('');
  expect(
    screen.queryAllByRole('button', { name: /^Deactivate/ }).map(({ textContent }) => textContent),
  ).toEqual(names);
});

it("says that the back end's groups failed, and draws only those it knows when they come", async () => {
  // The first request is lost and the second, sent by "Try again", is answered.
  await openSettings('', { config, answers: { [SETTINGS]: ['lost', services(settingsServices)] } });
  await press('Try again');
  await press('Help and About');
  await screen.findByRole('dialog');
  // The answer holds this group too, but the landing has no section for its id.
  expect(screen.queryByText('Password and Security Settings')).toBeNull();
});

it('leads on from the quick actions and the entries with settings of their own', async () => {
  // The title has a colon and a full stop, which i18next by default reads as separators in a key,
  // so it must come through whole. The condition "toString" exists on every plain object, and must
  // still count as a missing capability.
  const group = {
    id: 'otherlinks',
    title: 'More: for you.',
    quickActions: [{ title: 'Rates', description: 'Of today', link: '/fxRates' }],
    categories: [
      { id: 'mine', title: 'Mine', entrys: [{ title: 'First' }] },
      { title: 'Hidden', onCondition: 'toString' },
    ],
  };
  await openSettings('', { config, answers: { [SETTINGS]: [services([group])] } });
  await screen.findByRole('heading', { name: 'More: for you.' });
  expect(screen.queryByText('Hidden')).toBeNull();
  await press('Mine');
  await expectAddress('/settings/otherlinks/mine');
  await press('First');
  await expectAddress('');
  await press(/^Rates/);
  await expectAddress('/fxRates');
});

it('keeps no groups that come after the log-out', async () => {
  // The answer is held back until after the log-out, so the request is still under way when the
  // session ends. The store must then look as if nothing had been asked.
  const late = lateAnswer();
  await openSettings('', { config, answers: { [SETTINGS]: [late.step] } });
  logOut();
  await act(async () => late.arrive(services(settingsServices)));
  expect(useServicingStore.getState()).toMatchObject({
    systemData: [],
    systemLoaded: false,
    systemFailed: false,
  });
});
