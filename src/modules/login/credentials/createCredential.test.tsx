/*
 * Drives the credentials form through real routes against a scripted back end. A successful
 * submission first fetches an encryption key, then sends the encrypted password, and the tests
 * inspect both the requests and what the client sees. Late answers hold a request open while the
 * client types, leaves or comes back. The credential store is shared with the page: it carries the
 * journey and the moment at which the one-time code was passed.
 */
import { generateKeyPairSync } from 'node:crypto';
import { decryptPkcs1 } from '@kit/decryptPkcs1';
import { accepted, fakeBackEnd, lateAnswer, listCalls, refused } from '@kit/fakeBackEnd';
import { openInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Link, Route, Routes } from 'react-router';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { endSession } from '@/services/session/sessionNumber';
import { beginLogIn } from '../log-in/beginLogIn';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { CreateCredential } from './CreateCredential';
import { ProcessResultPage } from './ProcessResultPage';

const { REGISTER, FORGET_PASSKEY, FORGET_USERNAME, BIOMETRIC_REGISTER } = DxaJourneyType;
const PASSWORD = 'Better!Pass27';
const GENERAL = 'Your instruction could not be processed at this time.';

/**
 * A real key pair, so that a test can decrypt what the page sends. The modulus is exported as
 * base64url and turned into hex, the form in which the page receives it; "10001" is Node's default
 * exponent 65537 in hex.
 */
const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const { n = '' } = publicKey.export({ format: 'jwk' });
const KEY = accepted({
  e2eRsaExponent: '10001',
  e2eRsaModulus: Buffer.from(n, 'base64url').toString('hex'),
  securityNonce: 'once',
});

const PAGES = (
  <>
    <Link to="/elsewhere">Leave</Link>
    <Link to="/create-credentials">Come back</Link>
    <Routes>
      <Route path="/create-credentials" element={<CreateCredential />} />
      <Route path="/process-result" element={<ProcessResultPage />} />
      <Route path="/login" element={<p>The log-in page</p>} />
      <Route path="/elsewhere" element={<p>Another page</p>} />
    </Routes>
  </>
);

/**
 * Opens the form with a code passed just now, which it needs in order to stay open. The steps are
 * the back end's answers in the order of the requests, and the returned list holds the requests
 * made.
 */
function open(journey: DxaJourneyType, ...steps: Parameters<typeof fakeBackEnd>) {
  const sent = fakeBackEnd(...steps);
  openInLogin(PAGES, '/create-credentials', () =>
    useCredentialModeStore.setState({ credentialMode: journey, otpDetails: { passedAt: Date.now() } }),
  );
  return sent;
}

/**
 * The helpers look the elements up afresh on each call. getSubmit takes the first match, because
 * getByRole would throw if several buttons had that name.
 */
const getPassword = () => screen.getByTestId<HTMLInputElement>('input-pad');
const getUserName = () => screen.getByLabelText<HTMLInputElement>('Username');
const getSubmit = () => screen.getAllByRole<HTMLButtonElement>('button', { name: 'Submit' })[0];
const submit = () => act(async () => getSubmit()?.click());

/**
 * Passing an empty string skips the user name, for journeys whose form lacks that field; undefined
 * selects the default name. Waiting for the enabled button makes sure that validation has finished
 * before a test submits.
 */
async function fill(userName = 'JohnDough90') {
  if (userName) await userEvent.type(getUserName(), userName);
  await userEvent.type(getPassword(), PASSWORD);
  await waitFor(() => expect(getSubmit()?.disabled).toBe(false));
}

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
});

it('stores a new user name with its encrypted password, and ends on a dialog over the page', async () => {
  const sent = open(REGISTER, KEY, accepted());
  expect(screen.getByRole('heading', { name: 'Create New Account' })).toBeTruthy();
  await fill();
  await submit();

  expect(await screen.findByRole('dialog', { name: /^Thank you for signing up/ })).toBeTruthy();
  // A 1024-bit key yields 128 bytes of cipher text, hence 256 hex digits.
  const cipher = expect.stringMatching(/^[\da-f]{256}$/i);
  expect(listCalls(sent)).toEqual([
    ['/exp/security/initE2E', {}],
    [
      '/exp/register/createCredential',
      { username: 'JohnDough90', password: cipher, confirmPassword: cipher, securityNonce: 'once' },
    ],
  ]);
  // The matcher above would accept two different ciphers. PKCS#1 encryption pads with random
  // bytes, so equal values show that the password was encrypted once and used for both fields.
  const { password, confirmPassword } = listCalls(sent)[1]?.[1] ?? {};
  expect(confirmPassword).toBe(password);

  await press('Login');
  expect(screen.getByText('The log-in page')).toBeTruthy();
});

it('replaces a forgotten password alone; phones have a page for the result', async () => {
  setWindowWidth(390);
  const sent = open(FORGET_PASSKEY, KEY, accepted());
  expect(screen.queryByLabelText('Username')).toBeNull();
  await fill('');
  await submit();
  expect(await screen.findByText('Please login using new password.')).toBeTruthy();
  expect(listCalls(sent)[1]).toEqual([
    '/exp/register/updatePassword',
    { password: expect.any(String), securityNonce: 'once' },
  ]);
  // Escape closes the result drawer, whose close handler is the redirect to the log-in.
  await userEvent.keyboard('{Escape}');
  await screen.findByText('The log-in page');
});

it('shows how far the password is: what holds at once, what is missing when the client leaves', async () => {
  open(FORGET_PASSKEY);
  const toggle = screen.getByRole<HTMLButtonElement>('button', { name: 'Show password' });
  const getStates = () => screen.getAllByRole('listitem').map(({ dataset }) => dataset.state);
  const neutral = Array(7).fill('default');
  expect(getStates()).toEqual(neutral);
  expect(toggle.disabled).toBe(true);

  // Of the seven rules, "better" meets the first and the last two. The other four stay neutral
  // while the client types and turn invalid once the field loses focus; emptying it makes all
  // seven neutral again.
  await userEvent.type(getPassword(), 'better');
  expect(getStates()).toEqual(['valid', ...Array(4).fill('default'), 'valid', 'valid']);
  await userEvent.tab();
  expect(getStates()).toEqual(['valid', ...Array(4).fill('invalid'), 'valid', 'valid']);
  await userEvent.clear(getPassword());
  expect(getStates()).toEqual(neutral);

  // The password typed twice has 26 characters, of which the field keeps 20.
  await userEvent.type(getPassword(), `${PASSWORD}${PASSWORD}`);
  expect(getPassword().value).toHaveLength(20);
  await userEvent.click(toggle);
  expect(getPassword().type).toBe('text');
});

it('tells one fault of a user name at a time, and explains the field', async () => {
  open(FORGET_USERNAME);
  // Four characters are fewer than the eight required. findByRole fails on several matches, so
  // this also proves that a single alert is shown.
  await userEvent.type(getUserName(), 'jo-1');
  expect((await screen.findByRole('alert')).textContent).toBe(
    'Please enter a Username between 8 to 16 characters',
  );
  await press('Username help');
  const help = await screen.findByRole('dialog', { name: 'Username' });
  expect(within(help).getByText(/^For a stronger username/)).toBeTruthy();
  await press('Continue');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

// The second code is at least 300,000 ms old, which is five minutes. These rows bypass the open
// helper, since it would store a code that has just been passed.
it.each([
  ['nobody has passed', { otpId: 'o' }],
  ['was passed some time ago', { otpId: 'o', passedAt: Date.now() - 300_000 }],
])('leads to the log-in with a code that %s', (_, otpDetails) => {
  openInLogin(PAGES, '/create-credentials', () => {
    useCredentialModeStore.setState({ credentialMode: FORGET_PASSKEY, otpDetails });
  });
  expect(screen.getByText('The log-in page')).toBeTruthy();
});

it('leads to the log-in after five minutes without a change, but not from what is being sent', async () => {
  const { step, arrive } = lateAnswer();
  let now = Date.now();
  vi.spyOn(Date, 'now').mockImplementation(() => now);
  // Moves the mocked clock on, then waits 1.1 real seconds to give the page's timers a chance to
  // notice.
  const passMinutes = (minutes: number) => {
    now += minutes * 60_000;
    return act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  };
  // Typing at minute 4 starts the five minutes again, so the form is still there at minute 8. At
  // minute 12 the limit is over, but the pending request keeps the page open until its refusal
  // arrives.
  open(FORGET_PASSKEY, KEY, step);
  await passMinutes(4);
  await fill('');
  await passMinutes(4);
  await submit();
  await passMinutes(4);
  expect(getPassword()).toBeTruthy();
  await act(async () => arrive(refused()));
  expect(await screen.findByText('The log-in page')).toBeTruthy();
});

it('forgets a code that has served, though the client has come back to the form and types', async () => {
  const { step, arrive } = lateAnswer();
  open(FORGET_PASSKEY, KEY, step);
  await fill('');
  await submit();
  await userEvent.click(screen.getByText('Leave'));
  await userEvent.click(screen.getByText('Come back'));
  // Typing renews the time allowed, as the test above shows. The late success must clear the code
  // all the same, or it could serve a second time.
  await userEvent.type(getPassword(), 'x');
  await act(async () => arrive(accepted()));
  expect(useCredentialModeStore.getState().otpDetails).toEqual({});
});

// The password alone enables the button when a password was forgotten, so here it is the journey
// that keeps it disabled.
it('never opens the form to a journey that has no new credentials', async () => {
  open(BIOMETRIC_REGISTER);
  await userEvent.type(getPassword(), PASSWORD);
  expect(getSubmit()?.disabled).toBe(true);
});

describe('a failure is shown once, and the client can try again', () => {
  const TAKEN = 'The Username entered is already taken';
  const taken = refused('ERR_REGISTATION_REGISTERED_USER');

  // Each row gives the journey, the answers in order and the expected title. The same refusal
  // reads differently by journey: a taken user name is explained when signing up, but falls back
  // to the general text when only a password is replaced.
  it.each<[string, DxaJourneyType, Parameters<typeof fakeBackEnd>, string]>([
    ['no key', REGISTER, [refused('E1')], GENERAL],
    ['a key that can not encrypt', REGISTER, [accepted({ securityNonce: 'once' })], GENERAL],
    ['a user name that was taken before the key came', REGISTER, [taken], TAKEN],
    ['a user name that is taken', REGISTER, [KEY, taken], TAKEN],
    ['a code that means nothing for a password', FORGET_PASSKEY, [KEY, taken], GENERAL],
    [
      'a password that was used before',
      FORGET_PASSKEY,
      [KEY, refused('ERR_DXO_TEMPPWD_NEWPWD_SAME')],
      'You have used this password earlier.',
    ],
    ['an answer without code', REGISTER, [KEY, refused()], GENERAL],
  ])('%s', async (_, journey, steps, title) => {
    const sent = open(journey, ...steps);
    await fill(journey === REGISTER ? undefined : '');
    await submit();
    expect(await screen.findAllByRole('dialog')).toHaveLength(1);
    expect(screen.getByText(title)).toBeTruthy();
    // As many requests as answers means that nothing was retried, and that a failure at the key
    // kept the password from being sent.
    expect(sent).toHaveLength(steps.length);
    await press('OK');
    expect(getPassword().value).toBe(PASSWORD);
    expect(getSubmit()?.disabled).toBe(false);
  });

  // Unlike the refusals above, which leave the password in place, a network error clears both
  // fields.
  it('a lost connection empties the form', async () => {
    open(REGISTER, KEY, 'ERR_NETWORK');
    await fill();
    await submit();
    expect((await screen.findByRole('dialog')).textContent).toMatch(/internet/i);
    expect(getPassword().value).toBe('');
    expect(getUserName().value).toBe('');
  });
});

it('tells a client who has left the page that his password was stored, and does not lead him on', async () => {
  const { step, arrive } = lateAnswer();
  open(FORGET_PASSKEY, KEY, step);
  await fill('');
  await submit();
  await userEvent.click(screen.getByText('Leave'));
  // The store moves to another journey before the answer arrives. The dialog must still speak of
  // the changed password, so its text has to come from the journey that was submitted.
  act(() => useCredentialModeStore.setState({ credentialMode: REGISTER }));
  await act(async () => arrive(accepted()));
  await screen.findByRole('dialog', { name: 'You have successfully changed your password!' });
  await press('Done');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.getByText('Another page')).toBeTruthy();
});

it('stores once what was checked, whatever is pressed after Enter', async () => {
  const key = lateAnswer();
  // A second key and a second success stand ready, so a repeated submission would go through and
  // be noticed in the count.
  const sent = open(REGISTER, key.step, accepted(), KEY, accepted());
  await fill();
  // The focus is still in the password field after fill, so these keys submit twice and then try
  // to shorten the password while the key is awaited.
  await userEvent.keyboard('{Enter}{Enter}{Backspace}{Backspace}');
  await userEvent.type(getUserName(), '{Backspace}');
  await act(async () => key.arrive(KEY));

  await screen.findByRole('dialog');
  expect(sent).toHaveLength(2);
  const { username, password } = listCalls(sent)[1]?.[1] ?? {};
  expect(username).toBe('JohnDough90');
  // The encrypted text is the nonce followed by the password, here "onceBetter!Pass27". It holds
  // the full password, so the later Backspaces had no effect on it.
  expect(decryptPkcs1(privateKey, password)).toBe(`once${PASSWORD}`);
});

describe('a client who has left the page is told that his password was not stored', () => {
  it.each<[string, Parameters<typeof fakeBackEnd>[0], RegExp]>([
    ['a refusal', refused('ERR_DXO_TEMPPWD_NEWPWD_SAME'), /You have used this password earlier/],
    ['a refusal without a code', refused(), new RegExp(GENERAL)],
    ['a poor connection', { status: 1000 }, /internet/i],
  ])('%s', async (_, answer, text) => {
    const { step, arrive } = lateAnswer();
    const sent = open(FORGET_PASSKEY, KEY, step);
    await fill('');
    await submit();
    // The client may leave only after the second request has gone out; otherwise this would be the
    // case of the next test, where the password is not sent at all.
    await waitFor(() => expect(sent).toHaveLength(2));
    await userEvent.click(screen.getByText('Leave'));
    await act(async () => arrive(answer as object));
    expect((await screen.findByRole('dialog')).textContent).toMatch(text);
    await press('OK');
    expect(screen.getByText('Another page')).toBeTruthy();
  });

  it('also when nothing was sent, since he left before the key came', async () => {
    const { step, arrive } = lateAnswer();
    const sent = open(FORGET_PASSKEY, step);
    await fill('');
    await submit();
    await userEvent.click(screen.getByText('Leave'));
    // The key arrives after the client has gone. The count stays at one, so no password follows,
    // and he gets the general message.
    await act(async () => arrive(KEY));
    expect((await screen.findByRole('dialog')).textContent).toContain(GENERAL);
    expect(sent).toHaveLength(1);
  });

  // The message belongs to the client who submitted. Once a session has ended or a log-in has
  // begun, another person may be at the screen, so neither a refusal nor a success may be shown.
  it.each<[string, () => void, object]>([
    ['has logged in and out', endSession, refused()],
    ['begins to log in', beginLogIn, refused()],
    ['begins to log in, be it stored or not', beginLogIn, accepted()],
  ])('but not once somebody else %s', async (_, meet, answer) => {
    const { step, arrive } = lateAnswer();
    const sent = open(FORGET_PASSKEY, KEY, step);
    await fill('');
    await submit();
    await waitFor(() => expect(sent).toHaveLength(2));
    await userEvent.click(screen.getByText('Leave'));
    // This has to happen between leaving and the answer, so that the change of person is already
    // known when the answer comes in.
    act(meet);
    await act(async () => arrive(answer));
    expect(screen.queryByRole('dialog')).toBeNull();
  });
});
