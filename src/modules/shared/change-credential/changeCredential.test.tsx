import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { decryptPkcs1 } from '@kit/decryptPkcs1';
import { fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { pressBack } from '@kit/pressBack';
import { TestApplication } from '@kit/TestApplication';
import { act, fireEvent, renderHook, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { MemoryRouter, useLocation } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { ChangeCredential } from './ChangeCredential';
import { useChangeCredentialStore } from './useChangeCredentialStore';
import { useChangeUsernamePassword } from './useChangeUsernamePassword';
import { useEncrypt } from './useEncrypt';
import { useWcEncryptionStore } from './useWcEncryptionStore';

const translations = {
  [Market.IN]: createI18n({ en: {} }, Market.IN).i18n,
  [Market.TW]: createI18n({ en: {} }, Market.TW).i18n,
};
let market: keyof typeof translations;
let path = '';

function Application({ children }: { children: ReactNode }) {
  const { pathname, search } = useLocation();
  path = pathname + search;
  return (
    <TestApplication i18n={translations[market]}>
      <ChangeCredential />
      {children}
    </TestApplication>
  );
}

const open = (ofMarket: keyof typeof translations = Market.IN) => {
  market = ofMarket;
  useConfigStore.getState().setMarket(ofMarket);
  return renderHook(() => ({ ...useChangeUsernamePassword(), ...useEncrypt() }), {
    wrapper: ({ children }) => (
      <MemoryRouter>
        <Application>{children}</Application>
      </MemoryRouter>
    ),
  });
};

/** Starts a wait; the answer tells later how it ended. */
async function begin(start: () => Promise<unknown>) {
  const end = { outcome: 'waiting', value: undefined as unknown };
  await act(async () => {
    const settle = (outcome: string) => (value: unknown) =>
      Object.assign(end, { outcome, value: value instanceof Error ? value.message : value });
    start().then(settle('done'), settle('failed'));
  });
  return end;
}

const configure = (login: Record<string, string>, common: Record<string, string> = {}) => {
  const toSection = (entries: Record<string, string>) =>
    Object.fromEntries(Object.entries(entries).map(([key, value]) => [key, { value }]));
  useConfigStore.getState().setConfig(ModuleName.LOGIN, toSection(login));
  useConfigStore.getState().setConfig(ModuleName.COMMON, toSection(common));
};

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
const enter = async (...values: string[]) => {
  const fields = await screen.findAllByTestId('input-password');
  for (const [index, value] of values.entries()) await userEvent.type(fields[index] as HTMLElement, value);
};
const fillIn = async () => {
  await enter('Old-Pass9', 'Sunny-Day7', 'Sunny-Day7');
  await waitFor(() =>
    expect(screen.getAllByRole<HTMLButtonElement>('button', { name: 'Continue' })[0]?.disabled).toBe(false),
  );
};
const submit = () =>
  userEvent.click(screen.getAllByRole('button', { name: /Continue|Confirm/ })[0] as HTMLElement);
const readBody = (request: { body: string | undefined } | undefined) => JSON.parse(request?.body ?? 'null');
const isPageOpen = () => useChangeCredentialStore.getState().showChangeCredentialPage;

const ACCEPTED = { body: { status: '1', data: {} } };
const refuse = (description?: string) => ({ body: { status: '0', error: { code: 'E1', description } } });
const GENERAL = 'We are unable to process your request.';

const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const encodePublicKey = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
const decrypt = (hex: string, padding: number) =>
  privateDecrypt({ key: privateKey, padding }, Buffer.from(hex, 'hex'));
const setKey = (fields = {}) =>
  useRsaEncryptionConfigStore.getState().setRsaEncryptionConfig({
    flag: 'Y',
    modulus: '',
    exponent: '',
    encodePublicKey,
    nonce: 'N1',
    ...fields,
  });

beforeEach(() => {
  configure({ enableChangePassword: 'Y' });
  setKey();
  useUserContextStore.getState().setUserCommonContext({ userId: 'lin' });
  useLegacyContextStore.getState().setLegacyContext({});
  useWcEncryptionStore.getState().resetWcEncryptionStore();
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  act(() => useChangeCredentialStore.getState().resetChangeCredential());
  act(() => useGlobalComponentsStore.getState().clearDialogs());
  window.E2EE = undefined;
});

describe('a new password', () => {
  it('is checked, changed and confirmed', async () => {
    const { result } = open();
    const sent = fakeBackEnd(ACCEPTED, ACCEPTED);
    const change = await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    expect(await screen.findByRole('heading', { name: 'You’re good to go!' })).toBeTruthy();
    expect(useGlobalComponentsStore.getState().isLoading).toBe(false);
    expect(change.outcome).toBe('waiting');
    await press('Done');

    expect(change).toEqual({ outcome: 'done', value: 'success' });
    expect(isPageOpen()).toBe(false);
    expect(sent.map(({ url }) => url)).toEqual([
      '/exp/security/password/validate',
      '/exp/security/password/change',
    ]);
    const { oldPass, newPass, confirmPass, ...others } = readBody(sent[0]);
    expect([oldPass, newPass, confirmPass].map((hex) => decryptPkcs1(privateKey, hex))).toEqual([
      'N1Old-Pass9',
      'N1Sunny-Day7',
      'N1Sunny-Day7',
    ]);
    expect(others).toEqual({
      versionFlag: 'Y',
      type: 'change',
      encryptFlag: 'Y',
      userId: 'lin',
      identifier: '',
      securityNonce: 'N1',
    });
    expect(readBody(sent[1])).toEqual({ ...readBody(sent[0]), passType: '' });
  });

  it('logs the client out when the back end wants a new log-in', async () => {
    const { result } = open();
    fakeBackEnd(ACCEPTED, { body: { status: '1', data: { reLoginRequired: true } } });
    const change = await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    await screen.findByRole('heading', { name: 'You’re good to go!' });
    expect(path).toBe('/');
    await press('Done');
    expect(path).toBe('/logout?type=common');
    expect(change).toEqual({ outcome: 'failed', value: 're-login-required' });
  });

  it.each([
    [false, '/'],
    [true, '/logout?type=common'],
  ])('is told also when its page has gone (new log-in: %s)', async (reLoginRequired, end) => {
    const { result } = open();
    const late = lateAnswer();
    const sent = fakeBackEnd(ACCEPTED, late.step);
    await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    await waitFor(() => expect(sent).toHaveLength(2));
    act(() => useChangeCredentialStore.getState().resetChangeCredential());
    await act(async () => late.arrive({ body: { status: '1', data: { reLoginRequired } } }));
    await screen.findByRole('dialog', { name: 'Password Updated Successfully' });
    expect(path).toBe('/');
    await press('Done');
    expect(path).toBe(end);
  });

  it.each([
    ['its page has gone', 1, () => useChangeCredentialStore.getState().resetChangeCredential()],
    ['the session has ended', 0, () => useAuthStatusStore.getState().resetAuthStatus()],
  ])('that is refused when %s is told %i times', async (_, times, leave) => {
    const { result } = open();
    const late = lateAnswer();
    const sent = fakeBackEnd(ACCEPTED, late.step);
    await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    await waitFor(() => expect(sent).toHaveLength(2));
    act(leave);
    await act(async () => late.arrive(refuse('Used before')));
    expect(screen.queryAllByText('Used before')).toHaveLength(times);
  });

  it.each([
    ['refused by the check', [refuse('Wrong password')], 1, 'Wrong password'],
    ['refused by the change, without a reason', [ACCEPTED, refuse()], 2, GENERAL],
    ['cut off', ['ERR_NETWORK'], 1, GENERAL],
  ])('%s, is entered anew', async (_, steps, requests, text) => {
    const { result } = open();
    const sent = fakeBackEnd(...steps);
    const change = await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    expect(await screen.findByText(text)).toBeTruthy();
    expect(sent).toHaveLength(requests);
    await press('OK');
    for (const field of screen.getAllByTestId<HTMLInputElement>('input-password'))
      expect(field.value).toBe('');
    await waitFor(() =>
      expect(screen.getAllByRole<HTMLButtonElement>('button', { name: 'Continue' })[0]?.disabled).toBe(true),
    );
    expect(change.outcome).toBe('waiting');
  });

  it('stays on the page without a word when the client cancels the second factor', async () => {
    const { result } = open();
    const forbidden = { status: 403, body: { status: '0', error: { code: 'EAPI-OTP-REQUIRED' } } };
    fakeBackEnd(ACCEPTED, forbidden);
    await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    await userEvent.click(
      within(await screen.findByRole('dialog', { name: 'Verification' })).getByRole('button', {
        name: 'Back',
      }),
    );
    await waitFor(() => expect(useGlobalComponentsStore.getState().isLoading).toBe(false));
    expect(isPageOpen()).toBe(true);
    expect(useGlobalComponentsStore.getState().pendingActionDialogs).toEqual([]);
  });

  it.each([
    ['without a key', { encodePublicKey: '' }, {}],
    ['without an end-to-end key', {}, { enableWcEncryption: 'Y' }],
  ])('never leaves the device %s', async (_, key, login) => {
    configure({ enableChangePassword: 'Y', ...login });
    setKey(key);
    const { result } = open();
    const sent = fakeBackEnd();
    await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    expect(await screen.findByText(GENERAL)).toBeTruthy();
    expect(sent).toEqual([]);
  });

  it('is compared with its repetition again when it changes', async () => {
    const { result } = open();
    await begin(() => result.current.handleChangePass(true));
    await enter('Old-Pass9', 'Sunny-Day', 'Sunny-Day7');
    await userEvent.tab();
    expect(await screen.findByText('Your passwords do not match')).toBeTruthy();
    const newPassword = screen.getAllByTestId('input-password')[1] as HTMLElement;
    fireEvent.change(newPassword, { target: { value: 'Sunny-Day7' } });
    await waitFor(() => expect(screen.queryByText('Your passwords do not match')).toBeNull());
  });
});

describe('a new user name', () => {
  const fillInNames = async () => {
    await enter('meilin7', 'weilin8', 'weilin8', 'Old-Pass9');
    await waitFor(() =>
      expect(screen.getAllByRole<HTMLButtonElement>('button', { name: 'Confirm' })[0]?.disabled).toBe(false),
    );
  };

  it('is sent with the password in its encrypted block', async () => {
    const encSinglePcode = vi.fn((..._values: unknown[]) => [0, 'block']);
    window.E2EE = {
      asee: { getVersionInfo: () => [0, 'v 10'], encSinglePcode, encOldNewPcode: () => [1] },
      asee_public: { ct_hexbyte: (hex) => hex },
    };
    useWcEncryptionStore.getState().setWCEncryptionConfig({
      avkPubExp: '',
      avkPubMod: '',
      avkType: '',
      keyEncMech: '1',
      pwdEncMech: '1',
      srkIdent: 'k',
      srkPubExp: '03',
      srkPubMod: 'ff',
      srkSigByAvk: '',
    });
    const { result } = open(Market.TW);
    const sent = fakeBackEnd(ACCEPTED);
    const change = await begin(() => result.current.handleChangeUsername());
    await fillInNames();
    await submit();
    await press('Log out immediately');
    expect(change).toEqual({ outcome: 'done', value: 'success' });
    expect(sent[0]?.url).toBe('/exp/security/username/change');
    expect(readBody(sent[0])).toEqual({
      oldUsrName: 'meilin7',
      newUsrName: 'weilin8',
      confirmUsrName: 'weilin8',
      password: 'block',
    });
  });

  it('is not sent without the key for the password', async () => {
    const { result } = open(Market.TW);
    const sent = fakeBackEnd();
    await begin(() => result.current.handleChangeUsername());
    await fillInNames();
    await submit();
    expect(await screen.findByRole('button', { name: 'OK' })).toBeTruthy();
    expect(sent).toEqual([]);
  });
});

describe('the wait for a change', () => {
  it.each([
    ['', { outcome: 'done', value: 'back' }],
    ['force', { outcome: 'failed', value: 'force-back' }],
  ])('ends when the client goes back (%s)', async (typeOfChangePWD, end) => {
    const { result } = open();
    const changes = [await begin(() => result.current.handleChangeUsername())];
    changes.push(await begin(() => result.current.handleChangeUsername()));
    act(() => useLegacyContextStore.getState().setLegacyContext({ typeOfChangePWD }));
    await press('Back');
    expect(changes).toEqual([end, end]);
    expect(isPageOpen()).toBe(false);
  });

  it.each([
    ["the page's own", () => press('Back')],
    ["the browser's", pressBack],
  ])('offers a way back where clients have passcodes: %s', async (_, goBack) => {
    configure({}, { enablePasscode: 'Y' });
    const { result } = open();
    const change = await begin(() => result.current.handleChangeUsername());
    expect(screen.queryByTestId('input-password')).toBeNull();
    await goBack();
    await waitFor(() => expect(change.value).toBe('back'));
  });

  it("outlasts the browser's Back while the change is being sent", async () => {
    const { result } = open();
    const late = lateAnswer();
    const sent = fakeBackEnd(ACCEPTED, late.step);
    const change = await begin(() => result.current.handleChangePass(true));
    await fillIn();
    await submit();
    await waitFor(() => expect(sent).toHaveLength(2));
    pressBack();
    // The browser goes back and forward again in turns of its own.
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    await act(async () => late.arrive(ACCEPTED));
    expect(await screen.findByRole('heading', { name: 'You’re good to go!' })).toBeTruthy();
    expect(change.outcome).toBe('waiting');
  });

  it.each<[string, (screen: { unmount: () => void }) => void]>([
    ['the session', () => useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED)],
    ['the screen', ({ unmount }) => unmount()],
  ])('ends without a value together with %s', async (_, finish) => {
    const view = open();
    const change = await begin(() => view.result.current.handleChangeUsername());
    await act(async () => finish(view));
    expect(change).toEqual({ outcome: 'failed', value: undefined });
    expect(isPageOpen()).toBe(false);
  });
});

describe('the notice of an expiring password', () => {
  it.each([
    ['force', 'Your password has already expired', 'Change password', true],
    ['banner', 'Your password will expire in 3 days', 'Remind me later', false],
    ['banner', 'Your password will expire in 3 days', 'Change password', true],
    ['reminder-with-delay', 'Please change your password', '3 months later', false],
  ])('%s: "%s", "%s"', async (typeOfChangePWD, title, button, opensPage) => {
    useLegacyContextStore.getState().setLegacyContext({ typeOfChangePWD, remainingDays: 3 });
    const { result } = open();
    const sent = fakeBackEnd(ACCEPTED);
    const change = await begin(() => result.current.handleChangePass(true));
    expect(await screen.findByText(title)).toBeTruthy();
    await press(button);
    expect(isPageOpen()).toBe(opensPage);
    expect(change).toEqual({ outcome: opensPage ? 'waiting' : 'done', value: undefined });
    await waitFor(() =>
      expect(sent.map(readBody)).toEqual(button === '3 months later' ? [{ type: 'delay' }] : []),
    );
  });

  it('is not shown where passwords are changed elsewhere', async () => {
    configure({ enableChangePassword: 'N' });
    useLegacyContextStore.getState().setLegacyContext({ typeOfChangePWD: 'force' });
    const { result } = open();
    const change = await begin(() => result.current.handleChangePass(true));
    expect(change).toEqual({ outcome: 'done', value: undefined });
    expect(useGlobalComponentsStore.getState().pendingActionDialogs).toEqual([]);
  });
});

it('shows the tips of the back end without what could run', async () => {
  configure({ enableChangePassword: 'Y', enableChangePassTipsFromBackend: 'Y' });
  const { result } = open(Market.TW);
  const tips = 'One<br/><img src="x" onerror="alert(1)"><b>Two</b>';
  const sent = fakeBackEnd({ body: { status: '1', data: { tips } } });
  await begin(() => result.current.handleChangePass(true));
  expect((await screen.findByText('Two')).parentElement?.innerHTML).toBe('One<br><img src="x"><b>Two</b>');
  expect(sent.map(readBody)).toEqual([{ tipsId: 'M003001' }]);
});

it('encrypts each value of a record with a fresh key', async () => {
  configure({}, { enableIDP: 'Y' });
  setKey({ encodePublicKey: 'old' });
  const { result } = open();
  fakeBackEnd({ body: { status: '1', data: { securityNonce: 'N2', publicKey: encodePublicKey } } });
  const { user, code } = await act(() => result.current.handleRsaEncryption({ user: 'lin', code: '123' }));
  const read = (hex: string) => decrypt(hex, constants.RSA_PKCS1_OAEP_PADDING).toString();
  expect([user, code].map(read)).toEqual(['N2|lin', 'N2|123']);
});
