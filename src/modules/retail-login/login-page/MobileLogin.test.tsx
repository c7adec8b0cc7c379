/*
 * Runs the phone's log-in page against a fake phone and a fake back end, from typing and pressing
 * to the requests sent and the session stores afterwards. The usual order is to start the phone,
 * line up the back end's answers in the order of the requests, and then render, since the page
 * already calls the phone as it opens. `sent` collects the requests: in a first attempt `sent[0]`
 * starts the log-in and `sent[1]` posts the credentials. Refusals, late answers, remembered
 * clients and the ways of single markets are covered too.
 */
import { fakeBackEnd, getPaths, lateAnswer } from '@kit/fakeBackEnd';
import { getAddress, press } from '@kit/renderInModule';
import {
  denied,
  getAuthStatus,
  granted,
  LIN,
  NO_ENCRYPTION,
  renderInRetailLogin,
} from '@kit/renderInRetailLogin';
import { startPhone } from '@kit/startPhone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useChangeCredentialStore } from '@/modules/shared/change-credential/useChangeCredentialStore';
import { rememberUser } from '@/modules/shared/log-in/rememberedUser';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { COMMON_KEY } from '../mockKeys';
import { useLoginStore } from '../stores/useLoginStore';
import { MobileLogin } from './MobileLogin';

const GENERAL_TEXT = 'We are unable to process your request.';
const TOKENS = { 'access-token': 'A1', 'refresh-token': 'R1', 'kopa-cookie': 'C1' };
/**
 * A request that was never sent reads as an empty object, so a test can expect a field of it to be
 * undefined instead of failing on the parse.
 */
const readBody = (request?: { body: string | undefined }) => JSON.parse(request?.body ?? '{}');
const getHeaders = () => useRestRequestHeaderStore.getState().restRequestHeader;

/**
 * Finds each field by its label and changes them one after another, each in its own awaited act,
 * so that React has settled one change before the next is made.
 */
async function fillIn(fields: Record<string, string>) {
  for (const [label, value] of Object.entries(fields)) {
    await act(async () => fireEvent.change(screen.getByLabelText(label), { target: { value } }));
  }
}

/**
 * Fields passed in replace the defaults and are not added to them. A remembered client has no
 * Username field, so his tests pass the password alone.
 */
async function logIn(fields: Record<string, string> = { Username: 'lin12345', Password: 'Secret 123' }) {
  await fillIn(fields);
  await press('Login');
}

it('logs in once however often the button is pressed, and keeps what the answer says', async () => {
  startPhone();
  const sent = fakeBackEnd(
    NO_ENCRYPTION,
    granted({ ...LIN, sessionId: 'S1', customerEBID: 'E1', nickName: null }, TOKENS),
  );
  await renderInRetailLogin(<MobileLogin />);
  await fillIn({ Username: 'lin12345' });
  // The user name alone does not make the form valid, so the button must still be off.
  expect(screen.getByRole('button', { name: 'Login' })).toHaveProperty('disabled', true);
  await fillIn({ Password: 'Secret 123' });
  // Nothing is awaited between the two clicks, so the second has to be held off before any answer
  // is back. The two bodies expected below, one start and one log-in, show that it sent nothing.
  await act(async () => {
    screen.getByRole('button', { name: 'Login' }).click();
    screen.getByRole('button', { name: 'Login' }).click();
  });
  await press('Enable Later');

  await waitFor(() => expect(getAddress()).toBe('/landing/holdings'));
  // Both bodies are compared whole, so a field added to either request fails here. With the flag
  // 'N' the password travels as it was typed.
  expect(sent.map(readBody)).toEqual([
    { maintCode: '' },
    {
      userCode: '',
      captcha: 'IsNewProcess',
      language: 'en',
      typeOfAuth: 'PASS',
      appVersion: '10.0.0',
      encryptFlag: 'N',
      userId: 'lin12345',
      deviceId: 'host-device-fk',
      securityNonce: 'N1',
      password: 'Secret 123',
    },
  ]);
  expect(sent[1]?.headers['TMX-SESSION-ID']).toBe('host-profiling-session');
  expect(getAuthStatus()).toBe('MFA_VERIFIED');
  // `S1` from the answer's data becomes the `x-auth-token`, while `C1` from the tokens keeps its
  // own name.
  expect(getHeaders()).toMatchObject({ 'kopa-cookie': 'C1', 'x-auth-token': 'S1' });
  expect(useLegacyContextStore.getState().context).toMatchObject({ typeOfAuth: 'PASS', customerEBID: 'E1' });
  // Nobody was remembered when the test began; the log-in itself makes him a returning client.
  expect(useLoginStore.getState().returningCustomer).toBe(true);
});

// A start that brings a key but no flag counts as 'Y', and the flag 'E' is passed on as it came.
it.each([
  [undefined, 'Y'],
  ['E', 'E'],
])('encrypts the password for the flag %s', async (e2eFlag, encryptFlag) => {
  startPhone();
  const keys = { e2eFlag, publicKey: COMMON_KEY.publicKey, securityNonce: 'N1' };
  const sent = fakeBackEnd(granted(keys), denied());
  await renderInRetailLogin(<MobileLogin />);
  await logIn();
  await press('OK');
  // 512 hex digits are 256 bytes, the size of one value under a 2048-bit RSA key. Matching the
  // shape is enough to tell that the typed text did not go out.
  expect(readBody(sent[1])).toMatchObject({
    encryptFlag,
    password: expect.stringMatching(/^[\da-f]{512}$/),
  });
});

// Each row has a name, the answers in order, the text expected and the button that closes the
// dialog. Rows with a single answer fail at the start, so the credentials must never be posted;
// comparing the number of requests with the number of answers proves that, and that nothing is
// tried again. A refusal with its own message shows it, and an empty answer to the log-in reads as
// a lost connection.
it.each([
  [
    'a wrong password',
    [NO_ENCRYPTION, denied('ERR_SEC_INVALID_CREDENTIALS', 'Wrong.')],
    'Wrong.',
    'Try Again',
  ],
  ['another refusal', [NO_ENCRYPTION, denied('ERR_OTHER')], GENERAL_TEXT, 'OK'],
  ['a 401', [NO_ENCRYPTION, { status: 401 }], GENERAL_TEXT, 'OK'],
  ['a connection lost at the log-in', [NO_ENCRYPTION, 'ERR_NETWORK'], 'No internet connection', 'OK'],
  ['a connection lost at the start', ['ERR_NETWORK'], 'No internet connection', 'OK'],
  ['a refused start', [denied('ERR_OTHER', 'Not now.')], 'Not now.', 'OK'],
  ['an empty answer to the log-in', [NO_ENCRYPTION, { body: '' }], 'No internet connection', 'OK'],
  ['an answer without keys', [granted()], GENERAL_TEXT, 'OK'],
])('ends %s in one dialog and an empty form', async (_, answers, text, button) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  startPhone();
  const sent = fakeBackEnd(...answers);
  await renderInRetailLogin(<MobileLogin />);
  await logIn();
  await screen.findByText(text);
  await press(button);

  // One press must leave no dialog at all; a second one stacked behind the first would still be
  // found here.
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.getByLabelText('Password')).toHaveProperty('value', '');
  expect([getAuthStatus(), sent.length]).toEqual(['UNAUTHENTICATED', answers.length]);
});

it('shows the maintenance that the start of a log-in announces', async () => {
  startPhone();
  fakeBackEnd(denied('ERR_SEC_MAINTENANCE', 'Back at six.'));
  await renderInRetailLogin(<MobileLogin />);
  await logIn();
  await screen.findByText('Back at six.');
  // The notice has no OK button, unlike the dialog of an ordinary refusal at the start.
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
});

it('posts what the form held when the attempt began', async () => {
  startPhone();
  // Holds the first request open until `arrive` is called, so that the form can change while the
  // attempt waits.
  const start = lateAnswer();
  const sent = fakeBackEnd(start.step, denied());
  await renderInRetailLogin(<MobileLogin />, { market: 'sg' });
  await logIn({ Username: 'lin12345', Password: 'Secret123' });
  // The event empties the password during the wait. The body posted later must still hold
  // 'Secret123', so an attempt has to take its values before its first request and not read the
  // form again afterwards.
  await act(async () => EventBus.getInstance().emit(AppEvent.SoftTokenStatusChanged));
  expect(screen.getByLabelText('Password')).toHaveProperty('value', '');

  start.arrive(NO_ENCRYPTION);
  await press('OK');
  expect(readBody(sent[1])).toMatchObject({ userId: 'lin12345', password: 'Secret123' });
});

it('posts the id of a remembered client, and nothing once it cannot be read', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const phone = startPhone();
  // Has to come before the render, as the page is to open with this client already known.
  await rememberUser('lin12345', 'Lin');
  // The first attempt uses two answers and the second only one, for its start.
  const sent = fakeBackEnd(NO_ENCRYPTION, denied(), NO_ENCRYPTION);
  await renderInRetailLogin(<MobileLogin />);
  await screen.findByText('li****45');
  await logIn({ Password: 'Secret 123' });
  await press('OK');
  expect(readBody(sent[1]).userId).toBe('lin12345');

  // From here the stored id cannot be read. The second attempt gets its start answered and then
  // stops, which makes three requests and not four, and the user name field comes back in place of
  // the masked id.
  phone.rejections['securityStorage.get'] = 'locked';
  await logIn({ Password: 'Secret 123' });
  await press('OK');
  expect(sent).toHaveLength(3);
  expect(screen.getByLabelText('Username')).toBeDefined();
});

// In this market the field holds only asterisks, nine of them for the nine characters of
// 'Password1', and the real text comes from the phone. When the phone fails, the asterisks must
// not be posted in its place: `sent[1]` is missing and its password reads as undefined.
it.each([
  ['posts what was typed on the secure keyboard', {}, 'Password1'],
  ['posts nothing when the secure keyboard fails', { 'securityKeyboard.get': 'failed' }, undefined],
])('%s', async (_, rejections, password) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  startPhone({ rejections });
  const sent = fakeBackEnd(NO_ENCRYPTION, denied());
  await renderInRetailLogin(<MobileLogin />, { market: 'cn' });
  await logIn({ Username: 'lin', Password: '*********' });
  await press('OK');
  expect(readBody(sent[1]).password).toBe(password);
});

it('takes nothing of an answer that comes after the page was left', async () => {
  startPhone();
  const answer = lateAnswer();
  const sent = fakeBackEnd(NO_ENCRYPTION, answer.step);
  const page = await renderInRetailLogin(<MobileLogin />);
  await logIn();
  // Waits until the credentials are on their way; leaving earlier would test the start of the
  // log-in instead.
  await waitFor(() => expect(sent).toHaveLength(2));
  // Rendering nothing unmounts the page while its request is still open.
  page.rerender(null);

  await act(async () => answer.arrive(granted(LIN, TOKENS)));
  // A turn of the timer lets the promise steps behind the answer run. Without it the checks for
  // absence could pass merely because nothing had happened yet.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect([getAuthStatus(), getHeaders().Authorization, screen.queryByRole('dialog')]).toEqual([
    'UNAUTHENTICATED',
    undefined,
    null,
  ]);
});

// The password is accepted, but the answer reports a duplicate log-in and the client cancels at
// that question.
it('forgets a client who backs out after his password, and profiles the device anew', async () => {
  const phone = startPhone();
  fakeBackEnd(NO_ENCRYPTION, granted({ ...LIN, isDuplicateLogin: true }, TOKENS));
  await renderInRetailLogin(<MobileLogin />);
  await logIn();
  await press('Cancel');

  // The first profile belongs to the opened page and the second to the attempt that was given up.
  await waitFor(() => expect(phone.getCalls('TmxSDK.profile')).toHaveLength(2));
  expect(getAuthStatus()).toBe('UNAUTHENTICATED');
  // The exact comparison matters: apart from the profile's id no header may stay, so neither the
  // access token nor the cookie of the abandoned session.
  expect(getHeaders()).toEqual({ 'TMX-SESSION-ID': 'host-profiling-session' });
  expect(useUserContextStore.getState().commonContext).toEqual({});
});

it('lets nothing of the session ride on the log-in that a new soft token asks for', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The phone refuses the soft token with a code that asks for a new log-in, after the back end
  // has already granted the session.
  startPhone({ rejections: { 'zvSoftToken.processSoftToken': { errorCode: 'ERR_SOFT_TOKEN_RE_LOGIN' } } });
  fakeBackEnd(NO_ENCRYPTION, granted(LIN, TOKENS));
  await renderInRetailLogin(<MobileLogin />, { config: { enableSoftToken: { value: 'Y' } } });
  await logIn();
  await press('Enable Later');

  await waitFor(() => expect(getHeaders()).toEqual({ 'TMX-SESSION-ID': 'host-profiling-session' }));
  expect([getAuthStatus(), useUserContextStore.getState().commonContext]).toEqual(['UNAUTHENTICATED', {}]);
  // The session is gone but the client is still remembered, so the page greets him with his masked
  // id.
  await screen.findByText('li****45');
});

it('leaves the session to the log-out page when a new password needs a new log-in', async () => {
  startPhone();
  fakeBackEnd(NO_ENCRYPTION, granted({ ...LIN, typeOfChangePWD: 'force' }, TOKENS));
  await renderInRetailLogin(<MobileLogin />, { config: { enableChangePassword: { value: 'Y' } } });
  await logIn();
  await press('Change password');
  // Sets the outcome in the store directly, in place of walking through the change of password.
  await act(async () =>
    useChangeCredentialStore.setState({ reLoginRequired: true, completeChangeCredential: 'success' }),
  );
  await waitFor(() => expect(screen.getByLabelText('Password')).toHaveProperty('value', ''));
  // The access token `A1` must still be in the headers at the log-out address. Clearing the
  // session here, as a cancelled log-in does, would leave that page without it.
  expect([getAddress(), getHeaders().Authorization]).toEqual(['/logout?type=common', 'Bearer A1']);
});

it('logs in with the sixth digit of the keypad', async () => {
  startPhone();
  const sent = fakeBackEnd(NO_ENCRYPTION, denied());
  await renderInRetailLogin(<MobileLogin />, { market: 'vn' });
  // The first backspace falls on an empty code and does nothing. After 1, 2 and 9 the second one
  // takes back the 9, and 3, 4 and 5 make it 12345.
  for (const key of [
    'backspace',
    'number1',
    'number2',
    'number9',
    'backspace',
    'number3',
    'number4',
    'number5',
  ])
    await press(key);
  // Five digits must not send anything. `getByText` throws when the counter is missing, so looking
  // it up is already the check.
  expect([screen.getByText('5 / 6'), sent.length]).toEqual([expect.anything(), 0]);

  // The sixth digit completes 123450 and sends it without a log-in button. The refusal then sets
  // the counter back to 0.
  await press('number0');
  await press('OK');
  expect(screen.getByText('0 / 6')).toBeDefined();
  expect(readBody(sent[1])).toMatchObject({ typeOfAuth: 'PASSCODE', userId: '', password: '123450' });
});

it('asks a remembered Taiwanese client for his face as the page opens', async () => {
  // The prompt is set to be cancelled, so the attempt ends after its start and one request is all
  // that may be sent.
  startPhone({
    biometric: 'cancel',
    answers: { 'biometric.loadInfo': { ...LIN, deviceIdentifier: 'D1', registerStatus: true } },
  });
  await rememberUser('A123456789', 'Lin');
  const sent = fakeBackEnd(NO_ENCRYPTION);
  await renderInRetailLogin(<MobileLogin />, {
    market: 'tw',
    // Set through `prepare` because the page reads this status once, on its first draw; setting it
    // after the render would come too late for the prompt.
    prepare: () => useLoginStore.setState({ biometricRegisterStatus: true }),
  });
  // The mask keeps the first six of these ten characters, where 'lin12345' keeps two at either
  // end.
  await screen.findByText('A12345****');
  await waitFor(() => expect(getPaths(sent)).toEqual(['/security/init/login']));
});

it('offers an offline PIN in place of the registration when the soft token has one', async () => {
  // The PIN exists but making one fails with a locked account, which leads the client to the
  // market's page for a forgotten password.
  const phone = startPhone({
    answers: { 'zvSoftToken.checkOfflinePinStatus': true },
    rejections: { 'zvSoftToken.generateOfflinePin': { errorCode: 'ERR_SOFT_TOKEN_ACCOUNT_LOCKED' } },
  });
  phone.answers['commonSsoWebView.open'] = undefined;
  await renderInRetailLogin(<MobileLogin />, { market: 'ae' });
  await press('Generate Offline PIN');
  await waitFor(() =>
    expect(phone.getCalls('commonSsoWebView.open')[0]?.[0]).toMatch(/ae\/forgot-password$/),
  );
});
