/*
 * Fetches the system preferences from a faked back end and follows them into the store and the
 * dialog queue. The tests cover the upgrade and maintenance dialogs, failed and partial answers,
 * the offline PIN, the passcode and the choice of terms. They set the clock themselves, since a
 * maintenance is open only between START and END. The stores outlive a test, so each one is
 * cleared or set anew around it.
 */
import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { TestApplication } from '@kit/TestApplication';
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { installHost } from '@/platform/installHost';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { useAppContextStore } from '@/services/session/useAppContext';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { useSystemPreference } from './useSystemPreference';

const { i18n } = createI18n({ en: {} }, Market.AE);
/**
 * In seconds, as the back end sends them; setClock turns seconds into the milliseconds of the
 * system clock.
 */
const START = 1761707400;
const END = 1767002400;
const maintenanceMode = { enabled: true, startDate: START, endDate: END };

/**
 * Reads the tags straight from the queue, which also holds dialogs that are waiting behind
 * another.
 */
const queued = () => useGlobalComponentsStore.getState().pendingActionDialogs.map(({ tag }) => tag);
const setClock = (seconds: number) => vi.setSystemTime(seconds * 1000);

const Application = ({ children }: { children: ReactNode }) => (
  <TestApplication i18n={i18n}>{children}</TestApplication>
);

const start = () => renderHook(useSystemPreference, { wrapper: Application }).result;
/**
 * The call runs inside act, so the store updates and dialogs that follow from the answer are
 * rendered before a test looks at them.
 */
const fetchOnce = (app: ReturnType<typeof start>) => act(() => app.current.fetchSystemPreference());

beforeEach(() => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  useConfigStore.getState().setMarket(Market.AE);
  useConfigStore.getState().setConfig('common', defaultCommonConfig);
  // An empty login configuration leaves soft tokens off, so the maintenance dialog comes without
  // the PIN button unless a test turns them on.
  useConfigStore.getState().setConfig('login', {});
});

afterEach(() => {
  act(() => useGlobalComponentsStore.getState().clearDialogs());
  useSystemPreferenceStore.getState().setSystemPreference({});
  // Drops the offset to the server's time, which would otherwise shift the clock of the next test.
  useAppContextStore.getState().resetAppContext();
  for (const name of ['zvBridge', 'device', 'appInfo', 'zvEventBus', 'hostControls'])
    Reflect.deleteProperty(window, name);
  vi.useRealTimers();
});

it('keeps an outdated app out, and replaces its dialogs at each check', async () => {
  installHost('android');
  // One second past the start, because the start itself is not yet part of the maintenance.
  setClock(START + 1);
  const app = {
    forceUpgrade: { minVersion: '10.0.1', messages: { en: { title: 'New <b>app</b>' } } },
    maintenanceMode,
  };
  const sent = fakeBackEnd(
    restAccepted({ app }),
    restAccepted({ app }),
    restAccepted({ app: {} }),
    restAccepted({ tnc: {} }),
  );
  const preferences = start();
  await fetchOnce(preferences);
  // The second fetch brings the same answer; the queue below must still hold one dialog of each
  // kind.
  await fetchOnce(preferences);

  expect(sent[0]).toMatchObject({
    url: '/exp/common-preference/system-preferences/fetch',
    body: '{"category":"app,tnc,shortLinks,communicationHub"}',
  });
  expect(queued()).toEqual(['force-upgrade-dialog', 'maintenance-dialog']);
  // The title is parsed as HTML, so "app" ends up in a B element of its own.
  expect((await screen.findByText('app')).tagName).toBe('B');

  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  // Android gets both stores, since the configuration of this market has an address for Huawei's
  // gallery.
  fireEvent.click(screen.getByRole('button', { name: 'Huawei App Gallery' }));
  fireEvent.click(screen.getByRole('button', { name: 'Google Play Store' }));
  expect(open.mock.calls).toEqual([
    ['https://store.bank.example/gallery/ae', '_system'],
    ['https://store.bank.example/android/ae', '_system'],
  ]);
  // Opening a store leaves both dialogs in place: the client still has the outdated app.
  expect(queued()).toHaveLength(2);

  // This answer has an "app" without a maintenance, which takes the maintenance dialog away. The
  // upgrade dialog stays, though the answer no longer names a minimum version.
  await fetchOnce(preferences);
  expect(queued()).toEqual(['force-upgrade-dialog']);
});

it.each([
  ['at its start', START, 0, {}, false],
  ['within it', START + 1, 0, {}, true],
  ['at its end', END, 0, {}, false],
  ['before it by the clock of the server', START + 50, -100, {}, false],
  ['when it is switched off', START + 1, 0, { enabled: false }, false],
  ['when it has no end', START + 1, 0, { endDate: undefined }, false],
])('judges a maintenance %s', async (_, now, unixTimeOffset, change, isClosed) => {
  // The offset is added to this clock: in the fourth case START + 50 - 100 lies before the start,
  // so nothing is queued.
  setClock(now);
  useAppContextStore.getState().setAppContext({ unixTimeOffset });
  fakeBackEnd(restAccepted({ app: { maintenanceMode: { ...maintenanceMode, ...change } } }));
  await fetchOnce(start());
  expect(queued()).toEqual(isClosed ? ['maintenance-dialog'] : []);
});

it('leaves everything as it was when the back end fails, or says nothing of the app', async () => {
  // Keeps the expected error out of the test output and records it for the check below.
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  setClock(START + 1);
  fakeBackEnd(
    restAccepted({ app: { maintenanceMode } }),
    { body: { status: '0', error: { code: 'E1' } } },
    restAccepted({ shortLinks: [{ key: 'a', value: 'b' }] }),
  );
  const preferences = start();
  await fetchOnce(preferences);
  await fetchOnce(preferences);
  // The second answer reports an error, and the maintenance of the first one is still stored.
  expect(useSystemPreferenceStore.getState().systemPreference).toMatchObject({ maintenanceMode });
  expect(logged).toHaveBeenCalledExactlyOnceWith(
    '===SystemPreferences query failed=====',
    expect.objectContaining({ path: '/common-preference/system-preferences/fetch' }),
  );
  // The third answer has short links but no "app". The links are stored, and the dialog stays
  // because nothing was said about the maintenance.
  await fetchOnce(preferences);
  expect(useSystemPreferenceStore.getState().systemPreference.shortLinks).toHaveLength(1);
  expect(queued()).toEqual(['maintenance-dialog']);
});

it('offers an offline PIN where the phone can make one', async () => {
  const { answers, calls } = installHost('ios');
  // The host answers that it can make a PIN; together with the switch in the login configuration
  // this brings up the button.
  answers['zvSoftToken.checkOfflinePinStatus'] = true;
  answers['zvSoftToken.generateOfflinePin'] = undefined;
  useConfigStore.getState().setConfig('login', { enableSoftToken: { value: 'Y' } });
  setClock(START + 1);
  fakeBackEnd(restAccepted({ app: { maintenanceMode } }));
  await fetchOnce(start());
  fireEvent.click(screen.getByRole('button', { name: 'Generate Offline PIN' }));
  expect(calls.at(-1)?.method).toBe('generateOfflinePin');
  // Making a PIN does not end the maintenance, so the dialog remains.
  expect(queued()).toEqual(['maintenance-dialog']);
});

it('asks whoever taps ten times within ten seconds for the passcode, and never stores it', async () => {
  setClock(START + 1);
  fakeBackEnd(restAccepted({ app: { maintenanceMode } }));
  await fetchOnce(start());
  const tap = (times: number) => {
    for (let count = 0; count < times; count++) fireEvent.click(screen.getByText('Scheduled Maintenance'));
  };
  tap(9);
  // Ten seconds put the first nine taps outside the counted span. The next nine therefore make
  // nine and not eighteen, and the single tap after them is the tenth.
  vi.advanceTimersByTime(10_000);
  tap(9);
  expect(queued()).toEqual(['maintenance-dialog']);
  tap(1);
  // The maintenance dialog has made way for the passcode dialog, so one tag is left.
  expect(queued()).toEqual(['maintenancePasscodeDialogTag']);

  await userEvent.type(screen.getByRole('textbox', { name: 'Maintenance Mode' }), 'open sesame');
  await userEvent.click(screen.getByRole('button', { name: 'Submit' }));
  expect(queued()).toEqual([]);
  expect(useSystemPreferenceStore.getState().systemPreference.maintenancePassCode).toBe('open sesame');
  // The maintenance in local storage shows that the preferences are saved there, which gives the
  // missing passcode on the next line its meaning.
  expect(localStorage.getItem('SYSTEM_PREFERENCES')).toContain('maintenanceMode');
  expect(localStorage.getItem('SYSTEM_PREFERENCES')).not.toContain('sesame');
});

it('finds the terms of a feature, with those of the market only while the back end names none', () => {
  const { getTncInfoWithFeature } = start().current;
  // Nothing has been fetched, so this version comes from the fallback of the Emirates.
  expect(getTncInfoWithFeature('relvo')?.en?.version).toBe('2025102301');
  useConfigStore.getState().setMarket(Market.SG);
  expect(getTncInfoWithFeature('relvo')).toBeUndefined();
  useConfigStore.getState().setMarket(Market.AE);
  // The back end now names terms, though none for "relvo". The fallbacks give way as a whole and
  // do not fill in single features.
  useSystemPreferenceStore.getState().setSystemPreference({ tnc: { PP: {} } });
  expect(getTncInfoWithFeature('relvo')).toBeUndefined();
});
