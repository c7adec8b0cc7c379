import { generateKeyPairSync } from 'node:crypto';
import { decryptPkcs1 } from '@kit/decryptPkcs1';
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { pressBack } from '@kit/pressBack';
import { TestApplication } from '@kit/TestApplication';
import { act, type RenderHookResult, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useRestPost } from '@/services/http/useRestPost';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { useMultiFactorAuthentication } from './useMultiFactorAuthentication';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

const { i18n } = createI18n({ en: {} }, Market.IN);

const Application = ({ children }: { children: ReactNode }) => (
  <TestApplication i18n={i18n}>{children}</TestApplication>
);

const useTransfer = () => ({
  transfer: useRestPost<{ reference: string }>({ endpoint: '/transfer' }),
  payBill: useRestPost<{ reference: string }>({ endpoint: '/bill' }),
  prompts: useMultiFactorAuthentication(),
});
let app: RenderHookResult<ReturnType<typeof useTransfer>, unknown>['result'];

const DONE = { body: { status: '1', data: { reference: 'T1' } } };
const refuse = (code: string, meta?: object, description?: string) => ({
  status: 403,
  body: { status: '0', error: { code, description, meta } },
});
const fail = (code: string, description: string) => ({
  body: { status: '0', error: { code, description } },
});

/** Starts a wait; the answer tells later how it ended. */
async function begin(start: () => Promise<unknown>) {
  const end = { outcome: 'waiting', value: undefined as unknown };
  await act(async () => {
    const settle = (outcome: string) => (value: unknown) => Object.assign(end, { outcome, value });
    start().then(settle('done'), settle('failed'));
  });
  return end;
}
const transfer = () => begin(() => app.current.transfer.mutateAsync({ amount: 5 }));
const payBill = () => begin(() => app.current.payBill.mutateAsync({ bill: 7 }));
const enter = async (code: string) => {
  const [firstBox] = await screen.findAllByRole('textbox');
  await userEvent.click(firstBox as HTMLElement);
  await userEvent.keyboard(code);
};
const emit = (event: 'logoutAction' | 'sessionInvalidated') => act(() => EventBus.getInstance().emit(event));
const endSession = () => act(() => useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED));
const isOpen = () => useMultiFactorFormStore.getState().visible;
const waitForCode = () => waitFor(() => expect(useMultiFactorFormStore.getState().loading).toBe(false));

// Its code comes when it is first needed; here nobody waits for the compiler.
beforeAll(() => import('./MultiFactorPage'));

beforeEach(() => {
  useConfigStore.getState().setMarket(Market.IN);
  useConfigStore.getState().setConfig(ModuleName.COMMON, defaultCommonConfig);
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  app = renderHook(useTransfer, { wrapper: Application }).result;
});

afterEach(() => {
  act(() => useMultiFactorFormStore.getState().close());
  act(() => useGlobalComponentsStore.getState().clearDialogs());
  window.zvBridge = undefined;
  vi.useRealTimers();
});

describe('a call refused for want of a one-time password', () => {
  it('is repeated once with the code and the fields that can travel as headers', async () => {
    const additionalField = { pageCheckId: 77, title: '驗證', description: 'Check', phoneNum: '****12' };
    const sent = fakeBackEnd(
      refuse('EAPI-OTP-REQUIRED', { otpPrefix: 'ZOO', additionalField: { ...additionalField, list: ['a'] } }),
      DONE,
    );
    const call = await transfer();
    expect(await screen.findByRole('heading', { name: '驗證' })).toBeTruthy();
    expect(screen.getByText('Check ****12')).toBeTruthy();
    expect(screen.getByText('ZOO -')).toBeTruthy();
    await enter('123456');

    await waitFor(() => expect(call.outcome).toBe('done'));
    expect(isOpen()).toBe(false);
    expect(sent).toHaveLength(2);
    expect(sent[1]).toMatchObject({ url: '/exp/transfer', body: '{"amount":5}' });
    expect(sent[1]?.headers).toMatchObject({ OTP: '123456', pageCheckId: '77', description: 'Check' });
    expect(sent[1]?.headers).not.toHaveProperty('title');
    expect(sent[1]?.headers).not.toHaveProperty('list');
  });

  it('asks again after a wrong code, and encrypts each code as the last refusal with a key says', async () => {
    const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
    const { n = '', e = '' } = publicKey.export({ format: 'jwk' });
    const toHex = (text: string) => Buffer.from(text, 'base64url').toString('hex');
    const key = { modulus: toHex(n), exponent: toHex(e), otpSn: 'S1', purpose: ' ' };
    const sent = fakeBackEnd(
      refuse('EAPI-OTP-REQUIRED', { ...key, base64Challenge: 'first' }),
      refuse('EAPI-OTP-TOKEN-INVALID', { ...key, base64Challenge: 'second' }, 'Wrong code'),
      refuse('EAPI-OTP-EXPIRED', undefined, 'Too late'),
      DONE,
    );
    const call = await transfer();
    await enter('111111');
    await userEvent.click(await screen.findByRole('button', { name: 'OK' }));
    await enter('222222');
    expect(await screen.findByText('Too late')).toBeTruthy();
    await userEvent.click(screen.getByRole('button', { name: 'OK' }));
    await enter('333333');

    await waitFor(() => expect(call.outcome).toBe('done'));
    expect(isOpen()).toBe(false);
    const codes = sent.slice(1).map(({ headers }) => {
      const { smsOtp } = JSON.parse(String(headers.OTP));
      expect(smsOtp).toMatchObject({ otpSn: 'S1', purpose: '1', keyIndex: '' });
      return decryptPkcs1(privateKey, smsOtp.encOtp, 'base64');
    });
    expect(codes).toEqual(['111111_-_first', '222222_-_second', '333333_-_second']);
  });

  it('sends no code when it cannot be encrypted, and says that something is wrong', async () => {
    const sent = fakeBackEnd(refuse('EAPI-OTP-REQUIRED', { modulus: 'no key', exponent: '3' }));
    const call = await transfer();
    await enter('123456');
    expect(await screen.findByText(/unable to process your request/)).toBeTruthy();
    expect(sent).toHaveLength(1);
    expect(call.outcome).toBe('waiting');
  });

  it.each<[string, () => unknown, unknown]>([
    [
      'the client goes back',
      async () => userEvent.click(await screen.findByRole('button', { name: 'Back' })),
      undefined,
    ],
    ['the client presses Escape', () => userEvent.keyboard('{Escape}'), undefined],
    ["the client presses the browser's Back", pressBack, undefined],
    ['the client logs out', () => emit(AppEvent.LogoutAction), undefined],
    ['the session is refused', () => emit(AppEvent.SessionInvalidated), undefined],
    ['the session ends', endSession, expect.any(StaleSessionError)],
  ])('fails without a message when %s', async (_, end, value) => {
    const sent = fakeBackEnd(refuse('EAPI-OTP-REQUIRED'));
    const call = await transfer();
    await screen.findAllByRole('textbox');
    await end();
    await waitFor(() => expect(call).toEqual({ outcome: 'failed', value }));
    expect(isOpen()).toBe(false);
    expect(sent).toHaveLength(1);
  });

  it('ends as its repetition does', async () => {
    fakeBackEnd(refuse('EAPI-OTP-REQUIRED'), fail('E1', 'No funds'));
    const call = await transfer();
    await enter('123456');
    await waitFor(() => expect(call.outcome).toBe('failed'));
    expect(call.value).toMatchObject({ data: { error: { code: 'E1' } } });
    expect(isOpen()).toBe(false);
  });

  it('has a new code sent by being repeated without one, when the bank sends codes that way', async () => {
    vi.useFakeTimers({ shouldAdvanceTime: true });
    const sent = fakeBackEnd(
      refuse('EAPI-OTP-REQUIRED', { type: 'CSL' }),
      refuse('EAPI-OTP-REQUIRED', { type: 'CSL' }),
      DONE,
    );
    const call = await transfer();
    await screen.findByText('Resend code (30s)');
    for (let second = 0; second < 30; second++) act(() => vi.advanceTimersByTime(1000));
    vi.useRealTimers();
    await userEvent.click(screen.getByRole('button', { name: 'Resend' }));
    await waitForCode();
    expect(screen.queryByText(/Resend/)).toBeNull();
    await enter('123456');
    await waitFor(() => expect(call.outcome).toBe('done'));
    expect(sent.slice(1).map(({ headers }) => headers.OTP)).toEqual(['', '123456']);
  });
});

describe('two calls that need a second factor', () => {
  it('take turns: the second one cancels the first while that waits', async () => {
    const sent = fakeBackEnd(refuse('EAPI-OTP-REQUIRED'), refuse('EAPI-OTP-REQUIRED'), DONE);
    const first = await transfer();
    const second = await payBill();
    expect(first).toEqual({ outcome: 'failed', value: undefined });
    await enter('123456');
    await waitFor(() => expect(second.outcome).toBe('done'));
    expect(sent.map(({ url }) => url)).toEqual(['/exp/transfer', '/exp/bill', '/exp/bill']);
  });

  it('keep the form open for the second one when the first is done', async () => {
    let answerFirst = () => {};
    const late = () =>
      new Promise<typeof DONE>((resolve) => {
        answerFirst = () => resolve(DONE);
      });
    fakeBackEnd(refuse('EAPI-OTP-REQUIRED'), late, refuse('EAPI-OTP-REQUIRED'), DONE);
    const first = await transfer();
    await enter('111111');
    const second = await payBill();
    await act(async () => answerFirst());
    await waitFor(() => expect(first.outcome).toBe('done'));
    expect(isOpen()).toBe(true);
    await enter('222222');
    await waitFor(() => expect(second.outcome).toBe('done'));
    expect(isOpen()).toBe(false);
  });

  it('both end when the second is refused for a reason of its own', async () => {
    fakeBackEnd(refuse('EAPI-OTP-REQUIRED'), refuse('EAPI-LOCKED', undefined, 'Locked'));
    const first = await transfer();
    const second = await payBill();
    expect(first).toEqual({ outcome: 'failed', value: undefined });
    expect(second).toMatchObject({
      outcome: 'failed',
      value: { code: 'EAPI-LOCKED', description: 'Locked' },
    });
    expect(isOpen()).toBe(false);
  });
});

describe('a call that needs the soft token', () => {
  const installSoftToken = (multiFactorValidation: () => Promise<string>) => {
    window.zvBridge = { zvSoftToken: { multiFactorValidation } } as unknown as typeof window.zvBridge;
  };

  it('is repeated with its code, without a form', async () => {
    installSoftToken(async () => 'soft-code');
    const sent = fakeBackEnd(refuse('CSL-ST-REQUIRED'), DONE);
    const call = await transfer();
    await waitFor(() => expect(call.outcome).toBe('done'));
    expect(sent[1]?.headers).toMatchObject({ ST_HEADER: 'soft-code' });
  });

  it.each<[string, () => Promise<string>, unknown]>([
    ['gives no code', async () => '', ''],
    ['fails', () => Promise.reject({ code: 'ST-LOCKED' }), { code: 'ST-LOCKED' }],
    ['never answers before the session ends', () => new Promise(() => {}), expect.any(StaleSessionError)],
  ])('fails when the token %s', async (_, answer, value) => {
    installSoftToken(answer);
    const sent = fakeBackEnd(refuse('CSL-ST-REQUIRED'));
    const call = await transfer();
    endSession();
    await waitFor(() => expect(call).toEqual({ outcome: 'failed', value }));
    expect(sent).toHaveLength(1);
  });
});

describe('a prompt that a feature opens itself', () => {
  const askForPassword = () =>
    begin(() =>
      app.current.prompts.requestMultiFactorVerification({
        type: 'Common',
        additionalField: { pageCheckId: '1' },
      }),
    );

  it('has the code checked until it is right', async () => {
    const sent = fakeBackEnd(
      fail('ERR_SEC_INVALID_OTP_PIN', 'Two tries left'),
      refuse('EAPI-OTP-TOKEN-INVALID', undefined, 'One try left'),
      { body: { status: '1', data: { additionalField: { pageCheckId: '2' } } } },
    );
    const prompt = await askForPassword();
    await enter('111111');
    expect(await screen.findByText('Two tries left')).toBeTruthy();
    await enter('222222');
    expect(screen.queryByText('Two tries left')).toBeNull();
    expect(await screen.findByText('One try left')).toBeTruthy();
    await userEvent.click(screen.getByRole('button', { name: 'OK' }));
    await enter('333333');

    await waitFor(() => expect(prompt.outcome).toBe('done'));
    expect(prompt.value).toEqual({ field: '', value: '', additionalField: { pageCheckId: '2' } });
    expect(sent.map(({ headers }) => headers.OTP)).toEqual(['111111', '222222', '333333']);
    expect(sent[0]).toMatchObject({
      url: '/exp/security/otp/validate',
      body: '{"type":"Common","pageCheckId":"1"}',
    });
  });

  it.each<[string, 'requestMultiFactorVerification' | 'requestIdentityVerification', unknown]>([
    ['an empty answer', 'requestMultiFactorVerification', ''],
    ['an empty record', 'requestMultiFactorVerification', {}],
    ['a numeric status', 'requestMultiFactorVerification', { status: 0, data: {} }],
    ['an empty record', 'requestIdentityVerification', {}],
  ])('does not take %s for a right code (%s)', async (_, request, body) => {
    fakeBackEnd({ body }, { body: { status: '1', data: {} } });
    const prompt = await begin(() => app.current.prompts[request]({}));
    await enter('123456');
    expect(await screen.findByText(/unable to process your request/)).toBeTruthy();
    expect(prompt.outcome).toBe('waiting');
    await userEvent.click(screen.getByRole('button', { name: 'OK' }));
    await enter('123456');
    await waitFor(() => expect(prompt.outcome).toBe('done'));
  });

  it('ends as cancelled once no code is accepted any more', async () => {
    fakeBackEnd(fail('EAPI-OTP-COUNTER-EXCEEDED', 'Too many tries'));
    const prompt = await askForPassword();
    await enter('111111');
    expect(await screen.findByText('Too many tries')).toBeTruthy();
    expect(prompt.outcome).toBe('waiting');
    await userEvent.click(screen.getByRole('button', { name: 'OK' }));
    await waitFor(() => expect(prompt).toEqual({ outcome: 'failed', value: undefined }));
  });

  it('takes over what comes with a new code', async () => {
    vi.useFakeTimers({ shouldAdvanceTime: true });
    const meta = { otpPrefix: 'ABC', additionalField: { phoneNum: '****34' } };
    fakeBackEnd({ body: { status: '1', data: { additionalField: { meta } } } });
    await askForPassword();
    await screen.findByText('Resend code (30s)');
    for (let second = 0; second < 30; second++) act(() => vi.advanceTimersByTime(1000));
    vi.useRealTimers();
    await userEvent.click(screen.getByRole('button', { name: 'Resend' }));
    expect(await screen.findByText('ABC -')).toBeTruthy();
    expect(screen.getByText(/\*\*\*\*34/)).toBeTruthy();
    expect(useMultiFactorFormStore.getState().verificationConfig.additionalField).toEqual({
      pageCheckId: '1',
      phoneNum: '****34',
    });
  });

  it('raises the token with the encrypted code and the nonce that came with the key', async () => {
    const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
    const key = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
    const sent = fakeBackEnd(
      { body: { status: '1', data: { securityNonce: 'n1', publicKey: key } } },
      { body: { status: '1', data: {} } },
    );
    const meta = { otpPrefix: 'ZOO' };
    const prompt = await begin(() =>
      app.current.prompts.requestMultiFactorIDPVerification({ additionalField: { meta } }),
    );
    await enter('123456');
    await waitFor(() => expect(prompt).toEqual({ outcome: 'done', value: undefined }));
    const { password = '', ...form } = Object.fromEntries(new URLSearchParams(sent[1]?.body));
    expect(form).toEqual({ securityNonce: 'n1', auth_means: 'sms_otp', grant_type: 'password' });
    expect(decryptPkcs1(privateKey, password)).toBe('n1ZOO-123456');
  });

  it('logs a client out who fails to prove his identity', async () => {
    const loggedOut = vi.fn();
    EventBus.getInstance().once(AppEvent.LogoutAction, loggedOut);
    const sent = fakeBackEnd(fail('ERR_SEC_MAX_ID_VALIDATE_FAIL', 'Locked'));
    const prompt = await begin(() => app.current.prompts.requestIdentityVerification({}));
    await enter('12aB');
    expect(await screen.findByText('Wrong Input')).toBeTruthy();
    expect(sent[0]).toMatchObject({ url: '/exp/security/uniqueId/identify', body: '{"uniqueId":"12aB"}' });
    await userEvent.click(screen.getByRole('button', { name: 'OK' }));
    expect(loggedOut).toHaveBeenCalledOnce();
    await waitFor(() => expect(prompt).toEqual({ outcome: 'failed', value: undefined }));
  });
});
