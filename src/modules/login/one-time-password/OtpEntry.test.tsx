/*
 * Drives the one-time password page as a client does, by typing and pressing, while a fake back
 * end gives prepared answers in order and keeps the requests in `sent`. Journey, log-in status,
 * code details and password expiry live in global stores, through which the tests set the scene
 * and read the outcome. Stores outlive a test, so they are filled before it and reset after it.
 * The cases run from an accepted code through refusals and ended sessions to the resending of a
 * code.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { MemoryRouter, useLocation } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { DxaJourneyType, type OtpDetails, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { OtpEntry } from './OtpEntry';

const { i18n } = createI18n(dxaLoginTexts, Market.SG);
const { SEND_OTP, FORGET_PASSKEY, REGISTER } = DxaJourneyType;
const { UNAUTHENTICATED, PASSWORD_VERIFIED, MFA_VERIFIED } = AuthStatus;

/**
 * Takes the place of the routes around the page: any other path is shown as text, such as `At
 * /login`, which tells a test where the client was led.
 */
function Page() {
  const { pathname } = useLocation();
  return pathname === '/otp-entry' ? <OtpEntry /> : <p>At {pathname}</p>;
}

/**
 * The header alone decides the outcome here: status 1 accepts, status 0 refuses, with or without
 * an error code.
 */
const answer = (responseHeader: object) => ({ body: { responseHeader, responseBody: {} } });
const ACCEPTED = answer({ status: 1 });
const refuse = (errorCode?: string) => answer({ status: 0, errorCode });

/**
 * Both stores are filled before rendering, because `OtpEntry` decides only once, when it opens,
 * whether to ask for a code or to lead on.
 */
function open(journey: DxaJourneyType = SEND_OTP, status: AuthStatus = PASSWORD_VERIFIED) {
  useCredentialModeStore.getState().setCredentialMode(journey);
  useAuthStatusStore.getState().setAuthStatus(status);
  render(
    <TestProviders i18n={i18n}>
      <MemoryRouter initialEntries={['/otp-entry']}>
        <GlobalComponents />
        <Page />
      </MemoryRouter>
    </TestProviders>,
  );
}

const getBoxes = () => screen.getAllByRole<HTMLInputElement>('textbox');
/**
 * Empty boxes add nothing, so a half-typed code reads as `123` and a cleared one as an empty
 * string.
 */
const getCode = () =>
  getBoxes()
    .map(({ value }) => value)
    .join('');
/**
 * Only the first box is clicked; the digits after it rely on the page moving the focus along. No
 * button is pressed either, since the sixth digit sends the code.
 */
const type = async (code: string) => {
  await userEvent.click(getBoxes()[0] as HTMLElement);
  await userEvent.keyboard(code);
};
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
const getStatus = () => useAuthStatusStore.getState().status;
/**
 * Without a request this gives undefined, so a missing call fails in the comparison and not while
 * parsing.
 */
const readBody = ({ body }: { body?: string | undefined } = {}) => JSON.parse(body ?? '{}').requestBody;
/**
 * The days are a string: `'3'` still leaves the choice to keep the password, `'0'` means it has
 * ended.
 */
const expire = (daysRemToResetPword: string) =>
  useDxaLoginStore.getState().setPasswordExpiryInfo({
    showPwordResetWarning: true,
    daysRemToResetPword,
    userId: 'u',
    cifNumber: 'c',
    invCntrNm: 'SG',
  });

beforeEach(() => {
  useConfigStore.getState().setConfig(ModuleName.COMMON, defaultCommonConfig);
  useRouteRegistryStore.getState().registerRouteObjects([{ path: '/landing/holdings' }]);
  // `tmxValidation` is false here on purpose of contrast: the request is expected to carry true,
  // because the page overrides the stored value.
  useCredentialModeStore.getState().setOtpDetails({
    otpId: 'o1',
    keepSession: true,
    tmxValidation: false,
    maskedMobileNumber: '4321',
    maskedEmailId: 'j***@bank.example',
  });
});

afterEach(() => {
  vi.useRealTimers();
  act(() => {
    useGenericDialog().hideAll();
    useAuthStatusStore.getState().resetAuthStatus();
  });
  useDxaLoginStore.getState().clearPasswordExpiryInfo();
  useCredentialModeStore.getState().resetOtpDetails();
});

describe('the code of a log-in', () => {
  it('completes the log-in, also when the back end does not hear of it', async () => {
    // The first answer accepts the code; the second refuses the report of the log-in, which must
    // not hold the client back.
    const sent = fakeBackEnd(ACCEPTED, refuse('E1'));
    open();
    expect(screen.getByText('****4321')).toBeTruthy();
    expect(screen.getByText('j***@bank.example')).toBeTruthy();
    await type('12345');
    expect(sent).toHaveLength(0);
    const error = vi.spyOn(console, 'error').mockReturnValue();
    await userEvent.keyboard('6');

    expect(await screen.findByText('At /landing/holdings')).toBeTruthy();
    expect(getStatus()).toBe(MFA_VERIFIED);
    expect(readBody(sent[0])).toEqual({
      otpToken: '123456',
      otpId: 'o1',
      keepSession: true,
      tmxValidation: true,
      serviceId: 'sendOtp',
      otpType: 'SN',
    });
    expect(readBody(sent[1])).toEqual({ otpStatus: 'LOGIN_SUCCESS' });
    // The typed code must not reach the console, not even with the failed report.
    expect(JSON.stringify(error.mock.calls)).not.toContain('123456');
  });

  it('comes before the choice to keep a password that ends soon', async () => {
    fakeBackEnd(ACCEPTED, ACCEPTED);
    expire('3');
    open();
    await type('123456');
    expect(await screen.findByText('Your password will expire in 3 days.')).toBeTruthy();
    // While the choice is open the log-in is not complete yet; only `Later` raises the status and
    // clears the expiry.
    expect(getStatus()).toBe(PASSWORD_VERIFIED);

    await press('Later');
    expect(await screen.findByText('At /landing/holdings')).toBeTruthy();
    expect(getStatus()).toBe(MFA_VERIFIED);
    expect(useDxaLoginStore.getState().passwordExpiryInfo).toBeUndefined();
  });

  it('gives way to the code for a new password, when his old one has ended', async () => {
    // The fourth answer brings the id of a new code. As `o2` becomes the key of the code entry,
    // that part is mounted afresh, while the hook that leads on lives in `OtpEntry` and survives
    // the change.
    const sent = fakeBackEnd(ACCEPTED, ACCEPTED, ACCEPTED, {
      body: { responseHeader: { status: 1 }, responseBody: { otpId: 'o2', keepSession: true } },
    });
    useConfigStore.getState().setConfig(ModuleName.LOGIN, { enableResetPassCategory: { value: 'Y' } });
    open();
    // Set after the page has opened, and still taken into account once the code is accepted.
    expire('0');
    await type('123456');
    await press('Change password now');
    await waitFor(() => expect(sent).toHaveLength(4));
    await waitFor(() => expect(useCredentialModeStore.getState().credentialMode).toBe(FORGET_PASSKEY));
    expect(useCredentialModeStore.getState().otpDetails.otpId).toBe('o2');
  });

  it.each<[string, () => Promise<void>]>([
    ['closes the page', () => press('Close')],
    [
      'types a code that has expired',
      async () => {
        await type('123456');
        expect(await screen.findByText('Please login again.')).toBeTruthy();
        expect(getCode()).toBe('');
        await press('OK');
      },
    ],
  ])('is asked for again by a new log-in when the client %s', async (_, leave) => {
    fakeBackEnd(refuse('ERR_SEC_OTP_EXPIRED'));
    // A pending expiry warning must not keep the client from reaching the log-in page.
    expire('3');
    open();
    await leave();
    expect(await screen.findByText('At /login')).toBeTruthy();
    expect(getStatus()).toBe(UNAUTHENTICATED);
  });

  it('leads nowhere once the session has ended', async () => {
    // Replaced by the promise's own resolver when the request arrives, so the test decides when
    // the answer comes.
    let accept = (_: typeof ACCEPTED) => {};
    const sent = fakeBackEnd(() => new Promise((resolve) => (accept = resolve)));
    open();
    await type('123456');
    // The request has to be under way before the session ends, or the late answer would not be
    // tested.
    await waitFor(() => expect(sent).toHaveLength(1));
    act(() => useAuthStatusStore.getState().setAuthStatus(UNAUTHENTICATED));
    await act(async () => accept(ACCEPTED));
    // Still one request: the success of the log-in is not reported after the session has ended.
    expect(sent).toHaveLength(1);
    expect(getStatus()).toBe(UNAUTHENTICATED);
    expect(screen.queryByText(/^At/)).toBeNull();
  });
});

// A complete log-in is looked at first and leads to `/landing`. `SEND_OTP` then depends on an open
// session alone. For other journeys `passedAt` leads on to the new credentials, and without it a
// missing `otpId` leads to `/login`.
it.each<[string, DxaJourneyType, AuthStatus, OtpDetails, string]>([
  ['a log-in without its password', SEND_OTP, UNAUTHENTICATED, {}, '/login'],
  ['a log-in that is complete', SEND_OTP, MFA_VERIFIED, {}, '/landing'],
  [
    'a journey whose code was passed',
    FORGET_PASSKEY,
    UNAUTHENTICATED,
    { passedAt: 1 },
    '/create-credentials',
  ],
  ['a journey that has ended', REGISTER, UNAUTHENTICATED, { otpId: undefined }, '/login'],
])('is not asked for again: %s', async (_, journey, status, details, path) => {
  const sent = fakeBackEnd();
  useCredentialModeStore.getState().setOtpDetails(details);
  open(journey, status);
  expect(await screen.findByText(`At ${path}`)).toBeTruthy();
  expect(sent).toHaveLength(0);
});

it.each([
  [REGISTER, 'SIGNUP'],
  [FORGET_PASSKEY, 'FORGOT_PASSWORD'],
])('leads from the code of %s to the new credentials', async (journey, serviceId) => {
  const sent = fakeBackEnd(ACCEPTED);
  open(journey, UNAUTHENTICATED);
  await type('123456');
  expect(await screen.findByText('At /create-credentials')).toBeTruthy();
  expect(readBody(sent[0])).toMatchObject({ serviceId, otpType: 'RG' });
  // This mark keeps the page from asking for the same code again when it is reopened.
  expect(useCredentialModeStore.getState().otpDetails.passedAt).toBeTruthy();
  // Unlike a log-in, these journeys send no report after the code.
  expect(sent).toHaveLength(1);
});

it.each<[string, Parameters<typeof fakeBackEnd>[0], string]>([
  ['a wrong code', refuse('ERR_SEC_OTP_INVALID_TOKEN'), 'Please make sure the OTP is correct'],
  ['a code that is refused for another reason', refuse('E1'), 'Invalid Request'],
  ['a refusal without a reason', refuse(), 'Invalid Request'],
  ['a lost connection', 'ERR_NETWORK', 'No internet connection'],
])('says so after %s and takes another one', async (_, refusal, message) => {
  // The second answer accepts the next code, the third the report that follows it.
  fakeBackEnd(refusal, ACCEPTED, ACCEPTED);
  open();
  await type('111111');
  expect(await screen.findByText(message)).toBeTruthy();
  // The general text appears once where it is the expected message, and not at all beside a more
  // specific one.
  expect(screen.queryAllByText('Invalid Request')).toHaveLength(message === 'Invalid Request' ? 1 : 0);
  expect(getCode()).toBe('');
  expect(getStatus()).toBe(PASSWORD_VERIFIED);
  // The lost connection is told in a dialog, which has to be closed before typing goes on.
  if (refusal === 'ERR_NETWORK') await press('OK');

  // No box has to be pressed for it.
  await userEvent.keyboard('222222');
  expect(await screen.findByText('At /landing/holdings')).toBeTruthy();
});

it('takes no code when none was sent', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const sent = fakeBackEnd();
  // Takes away the details set before the test. The page opens all the same, since a log-in needs
  // only an open session for that, and the code is then turned down without a request.
  useCredentialModeStore.getState().resetOtpDetails();
  open();
  await type('123456');
  expect(await screen.findByText('Invalid Request')).toBeTruthy();
  expect(getCode()).toBe('');
  expect(sent).toHaveLength(0);
  expect(warn).toHaveBeenCalledWith('Missing OTP details; validation skipped');
});

it('sends one new code, 20 s after the last one at the earliest', async () => {
  // The fake clock also moves on with real time; otherwise the waiting inside `userEvent` and
  // `waitFor` could hang.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const sent = fakeBackEnd('ERR_NETWORK', ACCEPTED);
  open(REGISTER);
  const getResend = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Resend OTP' });
  const wait = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

  await wait(19_000);
  expect(getResend().disabled).toBe(true);
  await wait(1000);
  await type('123');
  await userEvent.click(getResend());
  expect(getCode()).toBe('');
  // Nothing was sent: the client may try again.
  await press('OK');
  await waitFor(() => expect(getResend().disabled).toBe(false));
  await userEvent.click(getResend());
  // Far more than 20 s pass and the button stays disabled, because the one new code has been sent.
  await wait(60_000);
  expect(getResend().disabled).toBe(true);
  expect(readBody(sent[1])).toEqual({ otpType: 'RG', serviceId: 'SIGNUP', otpId: 'o1' });

  await type('123');
  // A new id remounts the code entry, which empties the boxes and starts the 20 s and the single
  // resend anew.
  act(() => useCredentialModeStore.getState().setOtpDetails({ otpId: 'o2' }));
  expect(getCode()).toBe('');
  expect(getResend().disabled).toBe(true);
  await wait(20_000);
  expect(getResend().disabled).toBe(false);
});
