/*
 * Drives the page for the code asked after log-in from arrival to departure, against a scripted
 * back end and an in-memory router. Each test queues the answers in the order the page will call
 * for them, opens the page, types or clicks, and then reads the resulting location, the requests
 * sent and the log-in store. The stores live outside the rendered tree and outlast a test, so the
 * hooks around each test put them back to a client who is logged in but has confirmed no code.
 */
import { fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { WithShellEvents } from '@kit/WithShellEvents';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { StrictMode } from 'react';
import { MemoryRouter, useLocation } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useCredentialModeStore } from '../stores/useCredentialModeStore';
import { PostOtpEntry } from './PostOtpEntry';

/**
 * Mounts the tested page at its own path alone; anywhere else the location is printed, so a test
 * sees a navigation as text such as "At /landing/activities".
 */
function Page() {
  const { pathname, search } = useLocation();
  return pathname === '/post-otp-entry' ? <PostOtpEntry /> : <p>At {pathname + search}</p>;
}

/**
 * The router starts at the last entry, so going back from the code page lands on
 * /landing/activities. StrictMode runs effects twice on mount, which would show up as a second
 * send if the page did not guard its arrival.
 */
function open() {
  render(
    <StrictMode>
      <TestProviders>
        <MemoryRouter initialEntries={['/start', '/landing/activities', '/post-otp-entry']}>
          <WithShellEvents>
            <Page />
          </WithShellEvents>
        </MemoryRouter>
      </TestProviders>
    </StrictMode>,
  );
}

const answer = (responseHeader: object, responseBody: object = {}) => ({
  body: { responseHeader, responseBody },
});
/**
 * The two flags are false rather than absent: the check refuses to run only when they are null or
 * undefined.
 */
const SENT = answer(
  { status: 1 },
  { otpId: 'o9', keepSession: false, tmxValidation: false, maskedMobileNumber: '99', maskedEmailId: 'e' },
);
const ACCEPTED = answer({ status: 1 });
const MAP = answer({ status: 1 }, { cifMap: {}, masked: true });

/**
 * The number comes with the answer to the send call, so its appearance tells that the page knows
 * its code.
 */
const waitForCode = () => screen.findByText('****99');
/**
 * The sixth digit starts the check by itself; there is no button to press.
 */
const type = async (code: string) => {
  await waitForCode();
  await userEvent.click(screen.getAllByRole('textbox')[0] as HTMLElement);
  await userEvent.keyboard(code);
};
const getContext = () => useDxaLoginStore.getState().commonJourneyContext;
const refreshProductData = vi.fn<() => Promise<unknown>>();

beforeEach(() => {
  // One test reads the hash to recognise a log-out, so a hash left by an earlier one must not
  // remain.
  window.location.hash = '';
  refreshProductData.mockReset().mockResolvedValue(undefined);
  useProductDataRefreshStore.getState().setRefreshProductData(refreshProductData);
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  // With otpValidated still true from an earlier test, the page would lead straight back and ask
  // for nothing.
  useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: false, showOtpScreen: true });
});

afterEach(() => {
  useConfigStore.getState().setEnv(Envs.MOCK);
  useDxaLoginStore.setState({ isRMUser: false });
  useCredentialModeStore.getState().resetOtpDetails();
});

// In the second row the holdings refresh rejects; confirmOtp catches that, so the client is led
// back just the same.
it.each([
  ['loads accounts and holdings anew', undefined],
  ['goes on without fresh holdings', new Error('No answer')],
])('%s after a right code and shows the asking page again', async (_, failure) => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  if (failure) refreshProductData.mockRejectedValue(failure);
  const sent = fakeBackEnd(
    SENT,
    answer({ status: 0, errorCode: 'ERR_SEC_OTP_INVALID_TOKEN' }),
    ACCEPTED,
    MAP,
  );
  open();
  await type('111111');
  expect(await screen.findByText('Please make sure the OTP is correct')).toBeTruthy();
  expect(getContext().otpValidated).toBe(false);
  // The refusal raised the attempt count, which remounts the input with empty boxes, so this code
  // is typed from the first box again.
  await type('222222');

  expect(await screen.findByText('At /landing/activities')).toBeTruthy();
  expect(getContext()).toMatchObject({ otpValidated: true, showOtpScreen: false });
  expect(useDxaLoginStore.getState().cifPortfolioAccountMap).toMatchObject({ masked: true });
  expect(refreshProductData).toHaveBeenCalledOnce();
  expect(sent.map(({ url }) => url.replace(/\?.*/, ''))).toEqual([
    '/exp/security/sendOtp',
    '/exp/security/validateOtp',
    '/exp/security/validateOtp',
    expect.stringMatching(/\/see.*\/cifPortfolioAccountMap$/),
  ]);
  expect(JSON.parse(sent[2]?.body ?? '').requestBody).toMatchObject({ otpId: 'o9', tmxValidation: false });
  // The failed refresh adds one logged error to the one that both rows have.
  expect(error).toHaveBeenCalledTimes(failure ? 2 : 1);
});

// The code itself is accepted; the session ends on the account map call that follows. The holdings
// refresh still runs because the map call never rejects, but the page must not go back over the
// log-out.
it('leaves a client whose session has run out to the log-out page', async () => {
  fakeBackEnd(SENT, ACCEPTED, answer({ status: 0, errorCode: 'ERR_SEC_SESSION_TIMEOUT' }));
  open();
  await type('123456');
  await waitFor(() => expect(refreshProductData).toHaveBeenCalled());
  // Lets pending promises settle, so that a wrong step back would have happened before the checks
  // below.
  await act(async () => {});
  expect(window.location.hash).toBe('#/logout?type=sessionInvalid');
  expect(screen.queryByText(/^At /)).toBeNull();
});

// The boxes are keyed by the attempt count, not by the code's id, so "1234" survives the arrival
// of the answer and "56" completes it to "123456".
it('keeps what is typed while the code is still being sent, and checks it then', async () => {
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step, ACCEPTED, MAP);
  open();
  await userEvent.keyboard('1234');
  late.arrive(SENT);
  await waitForCode();
  await userEvent.keyboard('56');
  expect(await screen.findByText('At /landing/activities')).toBeTruthy();
  expect(JSON.parse(sent[1]?.body ?? '').requestBody).toMatchObject({ otpId: 'o9', otpToken: '123456' });
});

it('checks no code before it knows which one was sent', async () => {
  // Complete details of an older code: without waiting for the send call, the page would check the
  // digits against o1.
  useCredentialModeStore.getState().setOtpDetails({ otpId: 'o1', keepSession: true, tmxValidation: true });
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step, ACCEPTED, MAP);
  open();
  await userEvent.keyboard('123456');
  // Only the send call has gone out, although all six digits are in.
  expect(sent).toHaveLength(1);
  late.arrive(SENT);
  expect(await screen.findByText('At /landing/activities')).toBeTruthy();
  expect(JSON.parse(sent[1]?.body ?? '').requestBody).toMatchObject({ otpId: 'o9', otpToken: '123456' });
});

it('asks a relationship manager for no code', async () => {
  const sent = fakeBackEnd(MAP);
  useDxaLoginStore.setState({ isRMUser: true });
  open();
  expect(await screen.findByText('At /landing/activities')).toBeTruthy();
  expect(getContext()).toMatchObject({ otpValidated: true, showOtpScreen: false });
  // The way back does not wait for the confirmation, so the refresh may come after the page has
  // changed.
  await waitFor(() => expect(refreshProductData).toHaveBeenCalledOnce());
  expect(sent).toHaveLength(1);
});

// Both rows have otpValidated set; the second shows that the log-in is judged before it.
it.each([
  ['a client who has typed it is led back to where he was', AuthStatus.MFA_VERIFIED, '/landing/activities'],
  ['nobody is logged in any more: the log-in comes first', AuthStatus.UNAUTHENTICATED, '/login'],
])('sends no code when %s', async (_, status, path) => {
  const sent = fakeBackEnd();
  // The mock environment opens the page to everybody.
  useConfigStore.getState().setEnv(Envs.SIT);
  useAuthStatusStore.getState().setAuthStatus(status);
  useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: true, showOtpScreen: false });
  open();
  expect(await screen.findByText(`At ${path}`)).toBeTruthy();
  expect(sent).toHaveLength(0);
});

// The first send is lost, the second succeeds and the third, on a new visit, is refused. The page
// then falls back on the details it noted from the second, which outlive the unmounted component.
it('has a first code sent when the one before was lost, and takes an earlier one when the bank sends no other', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Must precede opening, so that the page's 20-second wait before a resend runs on the faked
  // clock; shouldAdvanceTime keeps that clock moving with real time as well.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const sent = fakeBackEnd(
    'ERR_NETWORK',
    SENT,
    answer({ status: 0, errorCode: 'ERR_SEND_OTP_LIMIT_REACHED' }),
    ACCEPTED,
    MAP,
  );
  open();
  await act(() => vi.advanceTimersByTimeAsync(20_000));
  vi.useRealTimers();
  // No code id is known yet, so this button sends a first code instead of repeating one; hence
  // three calls to sendOtp below.
  await userEvent.click(screen.getByRole('button', { name: 'Resend OTP' }));
  await waitForCode();
  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  await screen.findByText('At /landing/holdings');

  cleanup();
  open();
  await type('123456');
  expect(await screen.findByText('At /landing/activities')).toBeTruthy();
  expect(sent.slice(0, 3).map(({ url }) => url.replace(/\?.*/, ''))).toEqual(
    Array.from({ length: 3 }, () => '/exp/security/sendOtp'),
  );
  expect(JSON.parse(sent[3]?.body ?? '').requestBody).toMatchObject({ otpId: 'o9', otpToken: '123456' });
});

it('ends the session of a client who has tried too often, and leaves his digits', async () => {
  fakeBackEnd(SENT, answer({ status: 0, errorCode: 'ERR_SEC_OTP_MAX_ATTEMPTS' }));
  open();
  await type('123456');
  const ok = await screen.findByRole('button', { name: 'OK' });
  // Six filled boxes: this refusal is shown with keepsDigits, so the input is not remounted.
  expect(document.querySelectorAll('.nalvo-ui__PinInput-module__circleSolid')).toHaveLength(6);
  // The page passes on only the dialog of this failure, without the message below the boxes.
  expect(screen.queryByText('Invalid Request')).toBeNull();
  await userEvent.click(ok);
  expect(await screen.findByText('At /login?action=logout')).toBeTruthy();
});

it('lets the client go without a code', async () => {
  fakeBackEnd(SENT);
  open();
  await waitForCode();
  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(await screen.findByText('At /landing/holdings')).toBeTruthy();
  // Closing drops the request for a code but does not count as having passed it.
  expect(getContext()).toMatchObject({ otpValidated: false, showOtpScreen: false });
});
