import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useLocation } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installHost } from '@/platform/installHost';
import { fakeBackEnd } from '@/services/http/fakeBackEnd';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { accepted, openInLogin, press, refused } from '../log-in/renderInLogin';
import { useDxaLoginStore } from '../stores/useDxaLoginStore';
import { useTesterModeStore } from '../stores/useTesterModeStore';
import { DxaLogin } from './DxaLogin';

const Path = () => <output>{useLocation().pathname}</output>;

const open = (path = '/login', state: Partial<ReturnType<typeof useDxaLoginStore.getState>> = {}) =>
  openInLogin(
    <>
      <DxaLogin />
      <Path />
    </>,
    path,
    () => useDxaLoginStore.setState(state),
  );

/** The phone's page comes with code of its own. */
const untilThere = () => screen.findByRole('button', { name: 'Login' });

const MANAGER = { isRMUser: true };
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name, { selector: 'input' });
const loginButton = () => screen.getByRole('button', { name: 'Login' });
const readPhone = () => JSON.parse(localStorage.getItem('phone-host:biometric.info') ?? 'null');

beforeEach(() => {
  localStorage.clear();
  installHost('ios');
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

it.each([
  ['Username', 'a b!c_1', 'abc_1', 'Please enter a Username between 6 to 16 characters'],
  ['Username', 'abcdefghijklmnopq', 'abcdefghijklmnop', ''],
  ['Username', '', '', 'Required field'],
  ['Password', 'Secret-wor1', 'Secretwor1', 'Please enter a Password between 12 to 20 characters.'],
  ['Password', 'Secret(word)1234567890123', 'Secret(word)12345678', ''],
])(
  'keeps of a %s "%s" what it may hold, and judges it once the client has left it',
  async (name, typed, kept, error) => {
    open();
    await untilThere();
    await userEvent.click(field(name));
    if (typed) await userEvent.keyboard(typed);
    expect(field(name).value).toBe(kept);
    expect(screen.queryByText(/Please enter|Required/)).toBeNull();

    await userEvent.click(document.body);
    if (error) await screen.findByText(error);
    expect(field(name).getAttribute('aria-invalid')).toBe(error ? 'true' : null);
  },
);

describe('can be sent', () => {
  it.each([
    ['a client', {}, () => userEvent.type(field('Username'), 'client')],
    ['a client whom the device knows', { returningCustomer: true }, () => {}],
    ['a relationship manager in the phone app', MANAGER, () => userEvent.type(field('Bank ID'), 'x7')],
  ])('by %s', async (_, state, typeUser) => {
    open('/login', state);
    await untilThere();
    await typeUser();
    expect(loginButton()).toHaveProperty('disabled', true);
    await userEvent.type(field('Password'), 'Secretword12');
    await waitFor(() => expect(loginButton()).toHaveProperty('disabled', false));
    await userEvent.type(field('Password'), '{Backspace}');
    expect(loginButton()).toHaveProperty('disabled', true);
  });
});

it('takes the biometric registration of somebody else off the phone, and says so before it goes on', async () => {
  localStorage.setItem(
    'phone-host:biometric.info',
    JSON.stringify({ userId: 'owner_1', deviceIdentifier: 'd', registerStatus: true }),
  );
  const sent = fakeBackEnd(
    accepted({ e2eRsaExponent: '10001', e2eRsaModulus: 'c5'.repeat(128), securityNonce: 'n' }),
    refused('ERR_QBT_LOGIN_ATTEMPT_FAILED'),
  );
  open();
  await untilThere();
  await userEvent.type(field('Username'), 'client_2');
  await userEvent.type(field('Password'), 'Secretword12{Enter}');
  await screen.findByText('A user login change was detected.');
  expect(sent).toHaveLength(1);
  expect(readPhone()?.registerStatus).toBeFalsy();

  await press('OK');
  await screen.findByText('You may have entered an incorrect Username or Password.');
  expect(field('Password').value).toBe('');
});

it('logs out at the back end when the address asks for it; tester mode answers that call and then ends', async () => {
  const sent = fakeBackEnd(accepted());
  open('/login?action=logout', {});
  expect(useAuthStatusStore.getState().status).toBe(AuthStatus.UNAUTHENTICATED);
  await waitFor(() => expect(sent[0]?.url).toContain('/security/logout'));
  await waitFor(() => expect(useTesterModeStore.getState().isTesterMode).toBe(false));
});

it('leads a client whose single sign-on brings no session to the log-in', async () => {
  const sent = fakeBackEnd(refused(), accepted());
  open('/ssoLogin');
  expect(screen.queryByRole('button')).toBeNull();
  await screen.findByText('/login');
  expect(sent.map(({ url }) => url.replace(/\?.*$/, ''))).toEqual([
    expect.stringContaining('/security/ssoResponse'),
    expect.stringContaining('/security/logout'),
  ]);
  await untilThere();
});
