/*
 * Tests the pre-login page against a simulated phone whose recorded calls show what was asked of
 * the native side, and in which order. Further cases cover the set-up of the phone's components
 * for a market, the cutting of the notice and the list of test accounts.
 */
import { getAddress, press } from '@kit/renderInModule';
import { renderInRetailLogin } from '@kit/renderInRetailLogin';
import { startPhone } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { isUserRemembered, rememberUser } from '@/modules/shared/log-in/rememberedUser';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { listTestAccounts } from '../development/testAccounts';
import { AppPluginInitializer } from '../start-up/AppPluginInitializer';
import { cutToFit } from './cutToFit';
import { PreLogin } from './PreLogin';

const path = '/pre-login';

it('asks on Android for the location before it sets profiling up, and only once', async () => {
  const phone = startPhone({}, 'android');
  const page = await renderInRetailLogin(<PreLogin />, { path });
  // The dialog is still open, so nothing may have been configured yet.
  expect(phone.getCalls('TmxSDK.config')).toEqual([]);
  await press('Accept');
  await waitFor(() => expect(phone.getCalls('TmxSDK.profile')).toHaveLength(1));

  // A new key makes React mount the page afresh, with a new hasStarted ref. Profiling runs a
  // second time, but the flag in the log-in store holds back a second configuration.
  await act(async () => page.rerender(<PreLogin key="again" />));
  await waitFor(() => expect(phone.getCalls('TmxSDK.profile')).toHaveLength(2));
  // One entry proves the single configuration. Its last value is true because the client pressed
  // Accept.
  expect(phone.getCalls('TmxSDK.config')).toEqual([['', 'profiling.bank.example', true]]);
  expect(screen.queryByText(/^Market:/)).toBeNull();
});

it('shows the privacy notice at the first press of the log-in button alone', async () => {
  startPhone();
  await renderInRetailLogin(<PreLogin />, { path, market: 'ae' });
  await press('Login or Register');
  expect(getAddress()).toBe(path);
  // Declining does not keep the client from the log-in. It also counts as an answer, so the next
  // press shows no dialog.
  await press('Not now');
  expect(getAddress()).toBe('/login');
  await press('Login or Register');
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('greets a remembered client until he says that he is somebody else', async () => {
  startPhone();
  await rememberUser('lin12345', 'Lin%20Wei');
  // The name was remembered in its encoded form, 'Lin%20Wei', and must appear decoded.
  await renderInRetailLogin(<PreLogin />, { path, market: 'ae' });
  await screen.findByText('Lin Wei');
  expect(screen.queryByText('Open an account')).toBeNull();
  await press('Not you?');
  // One press has two effects: the client is forgotten and the log-in page opens.
  expect([isUserRemembered(), getAddress()]).toEqual([false, '/login']);
});

it('logs an address that cannot be opened', async () => {
  // Only keeps the test output quiet; the expectation is on the error log.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  startPhone();
  await renderInRetailLogin(<PreLogin />, { path, market: 'ae' });
  await press('Open an account');
  expect(log).toHaveBeenCalledWith('[SDK Error] CommonView SDK Error', { message: 'ADDRESS_NOT_OPENABLE' });
});

it("sets the phone's components up, and again for another market", async () => {
  const phone = startPhone();
  await renderInRetailLogin(<AppPluginInitializer />, { market: 'ae' });
  // Taking the calls out with splice empties the record, so the second reading holds only what the
  // change of market caused.
  const getSetUp = () =>
    phone.calls.splice(0).flatMap(({ service, method }) => (method === 'config' ? [service] : []));
  expect(getSetUp()).toEqual(['commonConfig', 'zvSoftToken']);
  await act(async () => useConfigStore.getState().setMarket('cn'));
  // The order counts as well. This market sets up profiling and the certificate token in place of
  // the soft token.
  expect(getSetUp()).toEqual(['commonConfig', 'TmxSDK', 'zvCFCA']);
});

// The limit is ten characters. 'one two three' has 13, so the cut falls back to 'one two'. Chinese
// has no blanks and may be cut after its tenth character. A single long word leaves nothing.
it.each([
  ['one two three four', 'one two'],
  ['系统将于本周日凌晨进行维护', '系统将于本周日凌晨进'],
  ['unbreakable-word', ''],
])('cuts "%s" between words', (text, cut) => {
  expect(cutToFit(text, ({ length }) => length <= 10)).toBe(cut);
});

// An account without a market fits everywhere, and 'TW' matches 'tw' whatever the case, while 'ae'
// drops out. A missing group and text that is not JSON both give an empty list.
it.each([
  ['{"rb":[{"username":"a"},{"username":"b","market":"TW"},{"username":"c","market":"ae"}]}', ['a', 'b']],
  ['{"sme":[{"username":"a"}]}', []],
  ['{damaged', []],
])('lists in Taiwan of the test accounts %s: %j', (setting, names) => {
  expect(listTestAccounts(setting, 'rb', 'tw').map(({ username }) => username)).toEqual(names);
});
