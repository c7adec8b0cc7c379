/*
 * Checks the log-in page from the outside: the tests type and press as a client would, while a
 * fake back end hands out prepared answers and keeps the requests in the order they were sent.
 * Each test starts on an iOS phone host with empty local storage; the browser test takes that host
 * away again. The stores for log-in state, session status, request headers and locale are shared
 * with the page, so tests set them to prepare a case and read them to judge it. Several tests hold
 * an answer back, to show that a page already left changes nothing when it comes.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { openInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { readPhoneBiometrics } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Link, useLocation } from 'react-router';
import { afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installBrowserVendors } from '@/platform/browserVendors';
import { installHost } from '@/platform/installHost';
import { BiometricType } from '@/services/bridge/records';
import { Locale } from '@/services/environment/environment';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { registerTesterMocks } from '@/services/private-bank/testerMocks';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { DxaLogin, NativeLoginPage } from './DxaLogin';

/**
 * Stands in for the router's pages: following the link to /elsewhere unmounts DxaLogin, and the
 * output lets a test find the current path as text.
 */
function Application() {
  const { pathname } = useLocation();
  return (
    <>
      {pathname !== '/elsewhere' && <DxaLogin />}
      <output>{pathname}</output>
      <Link to="/elsewhere">Leave</Link>
    </>
  );
}

/**
 * The state is merged into the log-in store, so a test names only the fields in which its case
 * differs.
 */
const open = (path = '/login', state: Partial<ReturnType<typeof useDxaLoginStore.getState>> = {}) =>
  openInLogin(<Application />, path, () => useDxaLoginStore.setState(state));

/** The phone's page comes with code of its own. */
beforeAll(async () => void (await NativeLoginPage.fetch()), 60_000);
/**
 * The page's code is lazy and its Suspense has no fallback, so the fields can't be looked up
 * before this button has turned up.
 */
const untilThere = () => screen.findByRole('button', { name: 'Login' });

/**
 * Each log-in by password asks for this first, so it comes before the log-in's own answer in the
 * tests below. The modulus is 256 hex digits long.
 */
const KEY = accepted({ e2eRsaExponent: '10001', e2eRsaModulus: 'c5'.repeat(128), securityNonce: 'n' });
const LOGIN = { sessionNonce: 'session', tmxStatus: 'LOW' };

/**
 * Both values satisfy the rules: the name has 8 characters of the 6 to 16 allowed, the password
 * 12, which is the least. Enter submits the form without the Login button.
 */
async function sendPassword() {
  await userEvent.type(field('Username'), 'client_2');
  await userEvent.type(field('Password'), 'Secretword12{Enter}');
}

const MANAGER = { isManagerApp: true };
/**
 * Restricted to input elements, so that nothing else labelled with the same words can match.
 */
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name, { selector: 'input' });
const loginButton = () => screen.getByRole('button', { name: 'Login' });

beforeEach(() => {
  // The phone host keeps the biometric registration here, and one left behind would alter the next
  // log-in.
  localStorage.clear();
  installHost('ios');
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  // The host lives on window, which outlasts a test; without this a later test could find parts of
  // an earlier host.
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

// Traced: "a b!c_1" loses the space and the exclamation mark, and the 5 characters left are one
// too few. 17 letters are cut to 16. "Secret-wor1" loses its hyphen and keeps 10 of the 12 needed.
// The last password keeps its brackets, and its 25 characters are cut to 20.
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
    // The empty case only enters the field and leaves it, which has to be enough for "Required
    // field".
    if (typed) await userEvent.keyboard(typed);
    expect(field(name).value).toBe(kept);
    // However wrong the value is, nothing may be said while the field has the focus.
    expect(screen.queryByText(/Please enter|Required/)).toBeNull();

    // A click beside the field takes its focus away, and this is what lets the error show.
    await userEvent.click(document.body);
    if (error) await screen.findByText(error);
    // A valid field must lack the attribute altogether, hence null and not "false".
    expect(field(name).getAttribute('aria-invalid')).toBe(error ? 'true' : null);
  },
);

describe('can be sent', () => {
  // The values are the shortest that pass: "client" has 6 characters, and for a manager a single
  // digit is enough. A client whom the device knows has no user field, so his password alone
  // decides.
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
    // 11 characters remain, one below the least, and the button must be disabled again without any
    // waiting.
    await userEvent.type(field('Password'), '{Backspace}');
    expect(loginButton()).toHaveProperty('disabled', true);
  });
});

it('opens the help for a client whom the device knows', async () => {
  open('/login', { returningCustomer: true });
  await press('Help & About');
  expect(await screen.findByRole('dialog', { name: 'Help & About' })).toBeTruthy();
});

it('offers biometrics over the page while the store holds an offer', async () => {
  const [accept, refuse] = [vi.fn(), vi.fn()];
  open('/login', {
    biometricEntry: {
      biometricType: BiometricType.FACE,
      actions: [
        { label: 'Enable', onClick: accept },
        { label: 'Not now', onClick: refuse },
      ],
    },
  });
  expect(await screen.findByText('Enable Face ID')).toBeTruthy();
  await press('Not now');
  // Counted in the order accept, refuse: only the second may have been called.
  expect([accept, refuse].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

it('takes the biometric registration of somebody else off the phone, once the log-in is accepted', async () => {
  // The registration belongs to owner_1 while client_2 logs in, and this difference is the change
  // to be detected.
  localStorage.setItem(
    'phone-host:biometric.info',
    JSON.stringify({ userId: 'owner_1', deviceIdentifier: 'd', registerStatus: true }),
  );
  // The answers are used up in this order: key and refusal for the first attempt, key and
  // acceptance for the second, and one more for what follows.
  const sent = fakeBackEnd(KEY, refused('ERR_QBT_LOGIN_ATTEMPT_FAILED'), KEY, accepted(LOGIN), accepted());
  open();
  await untilThere();
  await sendPassword();
  await screen.findByText('You may have entered an incorrect Username or Password.');
  expect(field('Password').value).toBe('');
  // A refused log-in proves nothing about who holds the phone, so the registration must still be
  // there.
  expect(readPhoneBiometrics('info')?.registerStatus).toBe(true);

  await press('OK');
  await sendPassword();
  await screen.findByText('A user login change was detected.');
  // Two requests for each attempt; the fifth answer is still unused while the message is open.
  expect(sent).toHaveLength(4);
  expect(readPhoneBiometrics('info')?.registerStatus).toBeFalsy();
  await press('OK');
  await screen.findByText('/landing/holdings');
});

it.each([
  ['an accepted log-in', accepted(LOGIN)],
  ['a refused log-in', refused('ERR_QBT_LOGIN_ATTEMPT_FAILED')],
])('%s that is answered after the client has left the page does nothing', async (_, answer) => {
  const { step, arrive } = lateAnswer();
  const sent = fakeBackEnd(KEY, step);
  open();
  await untilThere();
  await sendPassword();
  // Leaving earlier would break off the request for the key, and the log-in itself would never be
  // under way.
  await waitFor(() => expect(sent).toHaveLength(2));
  await userEvent.click(screen.getByRole('link', { name: 'Leave' }));
  expect(sent[1]?.isBrokenOff()).toBe(true);

  // Plays the part of a session begun meanwhile, whose header the late answer must not overwrite.
  useRestRequestHeaderStore.getState().updateRestRequestHeader({ Authorization: 'Bearer next' });
  await act(async () => arrive(answer));
  expect(useAuthStatusStore.getState().status).toBe(AuthStatus.UNAUTHENTICATED);
  expect(useDxaRequestHeaderStore.getState().getSessionNonce()).toBe('');
  expect(useRestRequestHeaderStore.getState().restRequestHeader.Authorization).toBe('Bearer next');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.getByText('/elsewhere')).toBeTruthy();
});

it('sends the profile of his browser with the log-in of a manager whom the directory has signed in', async () => {
  // Without these two the page takes itself to be in a browser and not in the phone app.
  for (const name of ['zvBridge', 'device']) Reflect.deleteProperty(window, name);
  installBrowserVendors();
  const sent = fakeBackEnd(KEY, refused());
  open('/login/rm?uid=1234567');
  // While the profile is made the page may ask for more.
  const findLogIn = () => sent.find(({ url }) => url.includes('/SSOlogin'));
  await waitFor(() => expect(findLogIn()).toBeTruthy());
  // The pattern asks for at least 30 characters. Without a body the parsing throws, which fails
  // the test as well.
  expect(JSON.parse(findLogIn()?.body ?? '').requestBody.tmxSessionId).toMatch(/.{30}/);
});

it('sends nothing of an earlier session with a log-in', async () => {
  const sent = fakeBackEnd(KEY, refused());
  open();
  await untilThere();
  // Set only once the page is there, so that a clearing on opening can't be what makes the test
  // pass.
  useDxaRequestHeaderStore.getState().setSessionNonce('of an earlier session');
  await sendPassword();
  await waitFor(() => expect(sent.map(({ headers }) => headers.sessionNonce)).toEqual(['', '']));
});

describe('logs out when the address asks for it', () => {
  const openAfter = (prepare: () => void) => openInLogin(<Application />, '/login?action=logout', prepare);

  it('at the back end, and forgets the session before the answer', async () => {
    // This answer never arrives, so whatever is seen below happened without waiting for it.
    const sent = fakeBackEnd(lateAnswer().step);
    openAfter(() => useDxaRequestHeaderStore.getState().setSessionNonce('of the session'));
    expect(useAuthStatusStore.getState().status).toBe(AuthStatus.UNAUTHENTICATED);
    await waitFor(() => expect(sent[0]?.url).toContain('/security/logout'));
    // The request must still name the session that the store has already forgotten, so the nonce
    // has to be taken before it is cleared.
    expect(sent[0]?.headers.sessionNonce).toBe('of the session');
    expect(useDxaRequestHeaderStore.getState().getSessionNonce()).toBe('');
  });

  it('on the device for a tester, whose mode then ends', async () => {
    const sent = fakeBackEnd();
    registerTesterMocks('login', { '/security/logout': () => accepted().body });
    openAfter(() => useTesterModeStore.setState({ isTesterMode: true }));
    await waitFor(() => expect(useTesterModeStore.getState().isTesterMode).toBe(false));
    // The registered mock gave the answer, and nothing reached the back end.
    expect(sent).toEqual([]);
  });
});

it('does not end the next session when the log-out of a failed single sign-on is answered late', async () => {
  const { step, arrive } = lateAnswer();
  const sent = fakeBackEnd(refused(), step);
  open('/ssoLogin');
  await waitFor(() => expect(sent).toHaveLength(2));
  await userEvent.click(screen.getByRole('link', { name: 'Leave' }));
  act(() => useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED));
  await act(async () => {
    arrive(accepted());
    // Gives work that follows the answer after a short delay the time to do its harm before the
    // status is read.
    await new Promise((resolve) => setTimeout(resolve, 150));
  });
  expect(useAuthStatusStore.getState().status).toBe(AuthStatus.MFA_VERIFIED);
  expect(screen.getByText('/elsewhere')).toBeTruthy();
});

it('asks the back end for the language of a client who comes from another site', async () => {
  // The locale store outlives the test, and the other tests look for English words.
  onTestFinished(() => useLocaleStore.getState().setLocale(Locale.EN));
  fakeBackEnd(accepted({ ...LOGIN, language: 'cn' }));
  open('/ssoLogin');
  await waitFor(() => expect(useDxaRequestHeaderStore.getState().requestHeader.language).toBe('cn'));
});

it('leads a client whose single sign-on brings no session to the log-in', async () => {
  const sent = fakeBackEnd(refused(), accepted());
  open('/ssoLogin');
  expect(screen.queryByRole('button')).toBeNull();
  await screen.findByText('/login');
  // The query is cut off before comparing; the order matters, as the log-out follows the refused
  // sign-on.
  expect(sent.map(({ url }) => url.replace(/\?.*$/, ''))).toEqual([
    expect.stringContaining('/security/ssoResponse'),
    expect.stringContaining('/security/logout'),
  ]);
  await untilThere();
});
