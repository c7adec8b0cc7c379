/*
 * Runs the biometric hooks together against a simulated phone and a scripted back end. Each test
 * starts with empty storage, a new host and freshly rendered hooks; it then lines up the answers
 * of the back end, presses the buttons of the dialogs, and compares the outcome with the requests
 * sent and with what the host left in localStorage. The phone's side is steered through the host
 * object: its answers and rejections, keyed by service and method, replace what a bridge call
 * gives, and its calls list records what was asked of it.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestApplication } from '@kit/TestApplication';
import { act, findByRole, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { hideNativeSheet } from '@/platform/nativeSheet';
import { BiometricInfoType } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { AesEncryptUtils, EncryptionAlgorithm } from '@/services/crypto/AesEncryptUtils';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { deploymentSettings } from '@/services/settings';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { createI18n } from '../frame/createI18n';
import { useAccessSeedStore } from './useAccessSeedStore';
import { useBiometricDisable } from './useBiometricDisable';
import { useBiometricError } from './useBiometricError';
import { useBiometricMigration } from './useBiometricMigration';
import { useBiometricRegister } from './useBiometricRegister';
import { useBiometricStatus } from './useBiometricStatus';
import { useBiometricToken } from './useBiometricToken';

/**
 * The English resources passed here are empty, so the wording that the tests look for does not
 * come from them.
 */
const { i18n } = createI18n({ en: {} }, Market.IN);

const Application = ({ children }: { children: ReactNode }) => (
  <TestApplication i18n={i18n}>{children}</TestApplication>
);

/**
 * Merges the members of six hooks into one object, so that one render serves a whole test. Should
 * two hooks return a member of the same name, the later spread would win.
 */
const useBiometrics = () => ({
  ...useBiometricStatus(),
  ...useBiometricRegister(),
  ...useBiometricToken(),
  ...useBiometricMigration(),
  ...useBiometricDisable(),
  ...useBiometricError(),
});

let host: HostControls;
let app: ReturnType<typeof useBiometrics>;

/**
 * The back end names the user client-1 while the tests enrol as user. The difference shows that
 * the saved record takes its user id from the answer and not from the request.
 */
const CONFIGURED = { body: { status: '1', data: { preLogin: { userId: 'client-1', key: 'log-in token' } } } };
const DONE = { body: { status: '1', data: {} } };
/**
 * A refusal is a body with status 0 and an error record; the calls fail with that record, so tests
 * can compare its code and description.
 */
const refuse = (code: string) => ({ body: { status: '0', error: { code, description: 'Refused' } } });
const LIMIT = refuse('ERR_PRE_LOGIN_EXCEED_DEVICE_LIMIT');
const SAVED = { userId: 'client-1', deviceIdentifier: 'device-1', registerStatus: true };

const press = async (name: string) => {
  // The views of the phone app lie beside the body.
  const button = await findByRole(document.documentElement, 'button', { name });
  // The asynchronous act lets the work that the click sets off, and the renders it causes, run
  // before the next button is looked for.
  await act(async () => button.click());
};
/**
 * Gives method names without their service, in the order of the calls.
 */
const methods = () => host.calls.map(({ method }) => method);
/**
 * Reads the raw strings that the host stored. They are JSON, which is why a token is matched
 * together with its quotation marks, and a missing key reads as null, as in NOTHING.
 */
const kept = () => ({
  info: localStorage.getItem('phone-host:biometric.info'),
  token: localStorage.getItem('phone-host:biometric.token'),
});
const NOTHING = { info: null, token: null };

/** Starts an enrolment and answers its questions. */
async function enrol(answers = ['I agree', 'Enable'], nonce?: string) {
  // Both outcomes become plain values at once. A failure that comes while buttons are still being
  // pressed is therefore already handled, and a test can compare it like a result.
  const enrolment = app.register('user', 'device-1', nonce).then(
    () => 'enrolled',
    (failure) => failure,
  );
  // The order matters: each press waits for its button to appear, and that happens only after the
  // question before it has been answered.
  for (const answer of answers) await press(answer);
  return enrolment;
}

beforeEach(() => {
  localStorage.clear();
  // Must follow the clearing of localStorage, since the simulated phone keeps its records there.
  host = installHost('ios');
  useConfigStore.getState().setConfig(ModuleName.SERVICING, { enableBioTnc: { value: 'Y' } });
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  // Keeps the functions of the first render for the whole test. They have to work from the stores
  // and the bridge, because later renders do not reach this variable.
  app = renderHook(useBiometrics, { wrapper: Application }).result.current;
});

afterEach(() => {
  hideNativeSheet();
  // Dialogs and session live in module-wide stores that outlast a test, so an open question or a
  // verified status would otherwise carry over into the next one.
  act(() => useGenericDialog().hideAll());
  act(() => useAuthStatusStore.getState().resetAuthStatus());
  // These are removed from window so that the next test finds no trace of this host.
  for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

describe('enrolling', () => {
  it('lets the phone log in with the token that the back end gave', async () => {
    const sent = fakeBackEnd(CONFIGURED);
    expect(await app.get()).toBe('disable');
    expect(await enrol(undefined, 'nonce')).toBe('enrolled');
    expect(sent).toMatchObject([
      {
        url: '/exp/security/pre-login/configure',
        body: '{"userId":"user","identifier":"device-1","encryptFlag":"Y","securityNonce":"nonce","biometricType":"face"}',
      },
    ]);
    expect(JSON.parse(kept().info ?? '')).toEqual(SAVED);
    // The stored form is 28 bytes longer than the text: the 12 bytes of "log-in token" become 40,
    // written as 80 hex digits. That fits the 12-byte nonce and 16-byte tag usual for AES-GCM.
    expect(kept().token).toMatch(/^"([0-9a-f]{2}){40}"$/);
    expect(await app.get()).toBe('enable');
    expect(await app.load()).toBe('log-in token');
    // A phone that already counts as registered is turned down before any question; otherwise this
    // line would wait for an answer to the terms that nobody gives.
    expect(await app.register('user', 'device-1').catch(String)).toBe('unknown');
  });

  // Each row gives the buttons to press, a change to the host made beforehand, and the expected
  // failure. An undefined list selects the default answers, so the cancelled prompt is reached
  // through both dialogs, while an empty list presses nothing.
  it.each([
    ['the terms are rejected', ['Reject'], () => {}, 'tncDisagree'],
    ['the notice is declined', ['I agree', 'Cancel'], () => {}, 'authorizeCancel'],
    ['the prompt is cancelled', undefined, () => Object.assign(host, { biometric: 'cancel' }), 'cancel'],
    [
      'the terms take too long',
      [],
      () => Object.assign(host.rejections, { 'tnc.open': 'tncTimeout' }),
      'tncTimeout',
    ],
    [
      'the phone is locked',
      [],
      () => Object.assign(host.answers, { 'biometric.getDeviceStatus': 'lock' }),
      'lock',
    ],
  ])('asks nothing of the back end when %s', async (_, answers, prepare, failure) => {
    const sent = fakeBackEnd();
    prepare();
    expect(await enrol(answers)).toBe(failure);
    expect(sent).toEqual([]);
    expect(kept()).toEqual(NOTHING);
  });

  it('goes straight to the notice where there are no terms', async () => {
    useConfigStore.getState().setConfig(ModuleName.SERVICING, {});
    const sent = fakeBackEnd(CONFIGURED);
    expect(await enrol(['Enable'])).toBe('enrolled');
    // No nonce was passed, and JSON leaves out undefined members, so the request must not mention
    // it at all.
    expect(sent[0]?.body).not.toContain('securityNonce');
  });

  // A refusal reaches the caller as the error record of the back end. Without a connection there
  // is no such record to read, and the failure compares equal to an empty object.
  it.each([
    ['refuses', refuse('ERR_OTHER'), { code: 'ERR_OTHER', description: 'Refused' }],
    ['cannot be reached', 'ERR_NETWORK', {}],
  ])('leaves the phone unregistered when the back end %s', async (_, answer, failure) => {
    fakeBackEnd(answer);
    expect(await enrol()).toEqual(failure);
    expect(kept()).toEqual(NOTHING);
  });

  // The token is stored before the record. When saveInfo fails, the token is already on the phone
  // and has to be cleared again; when saveLoginToken fails, the record is never written.
  it.each(['saveLoginToken', 'saveInfo'])('keeps neither record nor token when %s fails', async (method) => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    fakeBackEnd(CONFIGURED, CONFIGURED);
    host.rejections[`biometric.${method}`] = { message: 'Storage full' };
    expect(await enrol()).toBe('registerFail');
    expect(kept()).toEqual(NOTHING);
    // The clearing succeeds here and logs nothing, so the single message is about the failed
    // storing.
    expect(log).toHaveBeenCalledOnce();

    // Without the rejection the same client can enrol at once, which uses up the second CONFIGURED
    // answer.
    host.rejections = {};
    expect(await enrol()).toBe('enrolled');
  });

  it('replaces a registration that no longer counts', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    // A record with registerStatus false does not count as registered, yet it still names a user
    // and a device that the back end may know.
    localStorage.setItem('phone-host:biometric.info', JSON.stringify({ ...SAVED, registerStatus: false }));
    const sent = fakeBackEnd(refuse('ERR_OTHER'), CONFIGURED);
    expect(await enrol()).toBe('enrolled');
    // The old registration is removed first, under the ids of the stored record and not those of
    // the new enrolment. A refusal of that request is logged and does not stop the enrolment.
    expect(sent.map(({ url, body }) => [url, body])[0]).toEqual([
      '/exp/security/pre-login/disable',
      '{"userId":"client-1","identifier":"device-1"}',
    ]);
    expect(log).toHaveBeenCalledOnce();
  });

  it.each([
    ['the notice', ['I agree']],
    ['the terms', []],
  ])('ends with the session while the client reads %s', async (_, answers) => {
    const sent = fakeBackEnd();
    // Calls register directly instead of enrol, because the session has to end while a question is
    // still open.
    const enrolment = app.register('user', 'device-1').catch(String);
    for (const answer of answers) await press(answer);
    await findByRole(document.documentElement, 'dialog');
    act(() => useAuthStatusStore.getState().resetAuthStatus());
    expect(await enrolment).toBe('authorizeCancel');
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(sent).toEqual([]);
  });

  it('does not go on for the next client when the prompt is answered after the log-out', async () => {
    let release = (_seed: string) => {};
    // The prompt stays open until release is called. The executor of a promise runs at once, so
    // release already holds the resolver when the enrolment begins.
    host.answers['biometric.getAccessSeed'] = new Promise<string>((resolve) => {
      release = resolve;
    });
    const sent = fakeBackEnd();
    const enrolment = app.register('user', 'device-1').catch(String);
    for (const answer of ['I agree', 'Enable']) await press(answer);
    await waitFor(() => expect(methods()).toContain('getAccessSeed'));
    act(() => useAuthStatusStore.getState().resetAuthStatus());
    expect(await enrolment).toBe('authorizeCancel');
    // The seed arrives after the enrolment has failed. It must neither enter the store, where the
    // next client's session would find it, nor lead to a request.
    await act(async () => release('late seed'));
    expect(useAccessSeedStore.getState().accessSeed).toBeUndefined();
    expect(sent).toEqual([]);
  });
});

describe('a client with too many devices', () => {
  it('may detach the others', async () => {
    const sent = fakeBackEnd(LIMIT, DONE, CONFIGURED);
    expect(await enrol(['I agree', 'Enable', 'Detach All Other Devices'])).toBe('enrolled');
    expect(sent[1]).toMatchObject({
      url: '/exp/security/pre-login/disable',
      body: '{"userId":"user","identifier":"device-1","type":"reset"}',
    });
    // After detaching, the first request is repeated unchanged, without asking for terms, notice
    // or biometric again.
    expect(sent[2]?.body).toBe(sent[0]?.body);
  });

  // The number of answers in a row is also the number of requests expected: one when the client
  // keeps his devices, two when detaching is refused, three when the repeated request meets the
  // limit again. That second limit ends in maxLimit and not in another question.
  it.each([
    ['he keeps them', 'Later', [LIMIT], 'cancelDetachAll'],
    ['detaching is refused', 'Detach All Other Devices', [LIMIT, refuse('NO')], { code: 'NO' }],
    ['there are still too many', 'Detach All Other Devices', [LIMIT, DONE, LIMIT], 'maxLimit'],
  ])('is not enrolled when %s', async (_, choice, answers, failure) => {
    const sent = fakeBackEnd(...answers);
    const outcome = await enrol(['I agree', 'Enable', choice]);
    // Strings are compared whole. An error record is matched by its code alone, as it also carries
    // a description.
    expect(outcome).toEqual(typeof failure === 'string' ? failure : expect.objectContaining(failure));
    expect(sent).toHaveLength(answers.length);
    expect(kept()).toEqual(NOTHING);
  });

  it('keeps them when the question is taken away', async () => {
    fakeBackEnd(LIMIT);
    const enrolment = app.register('user', 'device-1').catch(String);
    for (const answer of ['I agree', 'Enable']) await press(answer);
    await screen.findByText('Reach Maximum Limits');
    // Hiding the dialogs from outside counts as keeping the other devices, so the enrolment ends
    // instead of waiting forever.
    act(() => useGenericDialog().hideAll());
    expect(await enrolment).toBe('cancelDetachAll');
  });
});

describe('the status', () => {
  // A status that the hooks do not know, such as "broken", is reported as unknown.
  it.each([
    ['inactive', 'inactive'],
    ['notEnrolled', 'notEnrolled'],
    ['broken', 'unknown'],
  ])('of a phone whose biometrics are %s is a failure', async (deviceStatus, failure) => {
    host.answers['biometric.getDeviceStatus'] = deviceStatus;
    await expect(app.get()).rejects.toBe(failure);
  });

  // The first and third rows each spoil one field of a valid record, the user id or the status,
  // and either is enough for it not to count. The second shows that a registration of the earlier
  // app then still makes the answer enable.
  it.each([
    [{ ...SAVED, userId: '' }, false, 'disable'],
    [{ ...SAVED, userId: '' }, true, 'enable'],
    [{ ...SAVED, registerStatus: false }, false, 'disable'],
  ])('follows from the record %j and an earlier registration: %s', async (info, registerStatus, status) => {
    host.answers['biometric.loadInfo'] = info;
    host.answers['biometric.loadLegacyInfo'] = { registerStatus };
    expect(await app.get()).toBe(status);
  });
});

describe('the log-in token', () => {
  it('is read in its older form and written in the current one', async () => {
    // The seed has to equal the one that the host releases at its prompt. Reading tries AES-GCM
    // first, fails on this text, and then succeeds with AES-ECB.
    const older = AesEncryptUtils.encrypt(EncryptionAlgorithm['AES-ECB'], {
      data: 'older',
      seed: 'host-access-seed',
    });
    await window.zvBridge?.biometric.saveLoginToken(older);
    expect(await app.load()).toBe('older');
    // Saving needs the seed that load has just left in the store and uses it up, which is why the
    // second save below fails and the stored token stays as it was.
    await app.save('newer');
    // Five bytes of text and 28 more make 33 bytes, or 66 hex digits.
    expect(kept().token).toMatch(/^"[0-9a-f]{66}"$/);
    await expect(app.save('without a seed')).rejects.toThrow('Error encrypting data');
    expect(await app.load()).toBe('newer');
  });

  it('stays shut when the client cancels, or there is none', async () => {
    // The prompt succeeds here, but with no token stored both ways of decrypting fail. With a
    // cancelled prompt the phone's own reason comes through unchanged.
    await expect(app.load()).rejects.toThrow('Error decrypting data');
    host.biometric = 'cancel';
    await expect(app.load()).rejects.toBe('cancel');
  });
});

describe('the registration of the earlier app', () => {
  const CREDENTIALS = {
    type: BiometricInfoType.CREDENTIAL,
    username: 'xJz6vbDlF0oLahroBgBEHog==yz',
    password: 'xCtsc62Y7whnaGFuxREqH0fy843Lflgge4Yfrb8NApBY=yz',
    accessSeed: 'earlier-seed',
  };

  beforeEach(() => {
    // User id and password have separate keys, used as the bytes of their text. Each key is 20
    // bytes long, a length that Rijndael allows but AES, with 16, 24 or 32, does not.
    deploymentSettings.earlierAppKeys = {
      userId: { key: 'test-user-id-key-020', iv: 'test-user-iv-016' },
      password: { key: 'test-password-key020', iv: 'test-pass-iv-016' },
    };
    host.answers['biometric.loadLegacyInfo'] = {
      registerStatus: true,
      registeredUserId: CREDENTIALS.username,
      deviceIdentifier: 'device-0',
    };
    host.answers['biometric.loadLegacyAuthenticationInfo'] = CREDENTIALS;
  });

  it('can be logged in with, taken over and closed', async () => {
    expect(await app.get()).toBe('enable');
    expect(await app.loadLegacyRegistrationInfo()).toEqual({
      registerStatus: true,
      registeredUserId: 'JohnDough90',
      deviceIdentifier: 'device-0',
    });
    // The password takes 25 bytes in UTF-8, so it covers letters of two and three bytes as well as
    // a text longer than one block.
    expect(await app.loadLegacyAuthInfo()).toMatchObject({
      username: 'JohnDough90',
      password: 'Pässwörd-陳-0123456789',
    });
    // No prompt for a seed comes before this save: it relies on the seed that loadLegacyAuthInfo
    // took from the credentials.
    await app.save('token of the first log-in');
    await app.closeMigration();
    // The host's answer about the earlier registration is fixed, so the call itself is checked and
    // not a changed status.
    expect(methods()).toContain('clearLegacyInfo');
  });

  // Only credentials are deciphered. A token comes back as the phone gave it, and an empty
  // password stays empty, since there is no cipher text to read.
  it('may hold a token, or no password', async () => {
    const token = { ...CREDENTIALS, type: BiometricInfoType.TOKEN, token: 'earlier token' };
    host.answers['biometric.loadLegacyAuthenticationInfo'] = token;
    expect(await app.loadLegacyAuthInfo()).toEqual(token);
    host.answers['biometric.loadLegacyAuthenticationInfo'] = { ...CREDENTIALS, password: '' };
    expect(await app.loadLegacyAuthInfo()).toMatchObject({ username: 'JohnDough90', password: '' });
  });

  // The user name's cipher text under the password's key, a text that lost its first character,
  // and bytes that the strict UTF-8 decoder rejects must each fail. The seed is taken only after
  // the texts have been read, so the store stays empty.
  it.each([
    ['another key', { ...CREDENTIALS, password: CREDENTIALS.username }],
    ['another framing', { ...CREDENTIALS, username: CREDENTIALS.username.slice(1) }],
    ['bytes that are no text', { ...CREDENTIALS, username: 'xCcPGLupIwAeKAjUmggmNVw==yz' }],
  ])('is refused with %s, and its seed not taken', async (_, info) => {
    host.answers['biometric.loadLegacyAuthenticationInfo'] = info;
    await expect(app.loadLegacyAuthInfo()).rejects.toThrow();
    expect(useAccessSeedStore.getState().accessSeed).toBeUndefined();
  });

  it('counts as absent when the phone cannot tell', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    // With no bridge the question itself fails; isMigrationRequired logs that and answers false,
    // so the client is treated as having nothing to take over.
    window.zvBridge = null;
    expect(await app.isMigrationRequired()).toBe(false);
    expect(log).toHaveBeenCalledWith('[SDK Error] Biometric Legacy SDK Error', {
      message: 'BRIDGE_INJECT_ERROR',
    });
  });
});

describe('switching off', () => {
  const REQUEST = { userId: 'client-1', identifier: 'device-1' };

  beforeEach(async () => {
    fakeBackEnd(CONFIGURED);
    await enrol();
    // Drops the calls of the enrolment, so that the lists below hold only what switching off asks
    // of the phone.
    host.calls = [];
  });

  // A back end that knows of no registration has nothing left to remove, so this refusal counts as
  // success, with no answer to hand on.
  it.each([
    ['confirms', DONE, {}],
    ['knows of none', refuse('ERR_PRE_LOGIN_NOT_CONFIG'), undefined],
  ])('removes the registration when the back end %s', async (_, answer, outcome) => {
    const sent = fakeBackEnd(answer);
    expect(await app.disable(REQUEST)).toEqual(outcome);
    expect(sent).toMatchObject([
      { url: '/exp/security/pre-login/disable', body: '{"userId":"client-1","identifier":"device-1"}' },
    ]);
    expect(kept()).toEqual(NOTHING);
    // The earlier registration is cleared only if the phone reports one, and this host has none.
    expect(methods()).not.toContain('clearLegacyInfo');
    expect(await app.get()).toBe('disable');
  });

  it('fails with the refusal of the back end, but is done on the phone', async () => {
    fakeBackEnd(refuse('ERR_OTHER'));
    await expect(app.disable(REQUEST)).rejects.toMatchObject({ code: 'ERR_OTHER', description: 'Refused' });
    expect(kept()).toEqual(NOTHING);
  });

  it.each(['clearInfo', 'clearLoginToken', 'clearLegacyInfo'])(
    'fails when %s does, after it has tried the rest',
    async (method) => {
      const log = vi.spyOn(console, 'error').mockReturnValue();
      const sent = fakeBackEnd(DONE);
      // Gives the third clearing something to do; otherwise closeMigration would stop after
      // loadLegacyInfo.
      host.answers['biometric.loadLegacyInfo'] = { registerStatus: true };
      host.rejections[`biometric.${method}`] = { message: 'Busy' };
      await expect(app.disable(REQUEST)).rejects.toBe('disableFail');
      // The list is the same whichever step fails, because each clearing is tried on its own, and
      // the back end is still asked once.
      expect(methods()).toEqual(['clearInfo', 'clearLoginToken', 'loadLegacyInfo', 'clearLegacyInfo']);
      expect(sent).toHaveLength(1);
      expect(log).toHaveBeenCalledOnce();
    },
  );

  // A reset concerns the registrations at the back end, so the phone's record and token are not
  // touched.
  it('of all devices leaves the phone as it is', async () => {
    const sent = fakeBackEnd(DONE);
    await app.disable({ ...REQUEST, type: 'reset' });
    expect(sent[0]?.body).toContain('"type":"reset"');
    expect(methods()).toEqual([]);
  });
});

describe('the dialog of a failure', () => {
  // The last column is what the dialog resolves to: false for the buttons that try again, true for
  // those that leave it be.
  it.each([
    ['inactive', 'Face ID is disabled / not available', 'Enable Later', true],
    ['lock', 'Too many Face ID attempts.', 'Retry', false],
    ['registerFail', 'Face ID wasn’t enabled successfully', 'Try Again', false],
    ['network', 'Please try again later.', 'OK', true],
    [{ code: 'ERR_OTHER' }, 'Please try again later.', 'OK', true],
  ])('for %j says "%s" and tells what the client chose', async (error, text, button, answer) => {
    // The description is blank, so the dialog has to fall back on its own text.
    const choice = app.handleBiometricError(error, { description: ' ' });
    expect(await screen.findByText(text, { exact: false })).toBeTruthy();
    await press(button);
    expect(await choice).toBe(answer);
  });

  it('leads to the settings, and is answered even when they do not open', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    host.rejections['appSettings.open'] = { message: 'No settings' };
    const choice = app.handleBiometricError('inactive');
    await press('Go to Settings');
    // Opening the settings fails here, yet the choice still resolves; the failure is only logged.
    expect(await choice).toBe(true);
    expect(host.calls.at(-1)).toMatchObject({ service: 'appSettings', args: ['app'] });
    expect(log).toHaveBeenCalledOnce();
  });

  it('shows what the back end says of the network, with links that open', async () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    const description = 'Call <a href="https://bank.example/help">us</a>';
    // Nobody answers this dialog, so its promise is not awaited; the clean-up after the test hides
    // it.
    void app.handleBiometricError('network', { description });
    const link = await screen.findByRole('link', { name: 'us' });
    act(() => link.click());
    expect(open.mock.calls[0]?.[0]).toContain('https://bank.example/help');
  });
});
