import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { openInShell } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type NavigateFunction, useLocation, useNavigate } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { MoxtraOtpEntry } from './MoxtraOtpEntry';
import { useRelvoMobile2FACheck } from './useRelvoMobile2FACheck';

let ask: (payload: unknown) => Promise<void>;
let host: HostControls;
let navigate: NavigateFunction;

/** The application around the phone's chat. */
function Application() {
  const { pathname, search } = useLocation();
  navigate = useNavigate();
  ask = useRelvoMobile2FACheck().checkRelvo2FAStatus;
  // As the shell does, which in the phone app would also answer the chat.
  useSubscribeEvent({
    eventType: AppEvent.ForceRedirectLogin,
    listener: () => navigate('/login?action=logout'),
  });
  return pathname === '/moxtra-otp-entry' ? <MoxtraOtpEntry /> : <p>At {pathname + search}</p>;
}

const order = (id: string) => ({ event_type: 'confirm_transaction', binder_id: 'b1', request_id: id });
const codeNeeded = (otpId: string) => ({
  body: {
    responseHeader: { status: 0, errorCode: 'ERR_SEC_OTP_REQUIRED', otpId, maskedMobileNumber: otpId },
  },
});
const noCodeNeeded = accepted({ type: 'success' });

const confirm = (id = 'r1') => act(() => ask(order(id)));
const type = async (code: string) => {
  await userEvent.click(screen.getAllByRole('textbox')[0] as HTMLElement);
  await userEvent.keyboard(code);
};
const getChatCalls = () =>
  host.calls.filter(({ service }) => service === 'zvMoxtra').map(({ method }) => method);
const hasErrorDialog = () => screen.queryByRole('dialog', { name: 'Invalid Request' }) !== null;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  host = installHost('ios');
  openInShell(<Application />, '/landing/invest', () =>
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED),
  );
});

afterEach(() => {
  Object.assign(window, {
    zvBridge: undefined,
    hostControls: undefined,
    device: undefined,
    appInfo: undefined,
  });
});

it('approves a transaction after the right code, forgets the code and does not ask for it again', async () => {
  const sent = fakeBackEnd(
    codeNeeded('o1'),
    refused('ERR_SEC_OTP_INVALID_TOKEN'),
    'ERR_NETWORK',
    noCodeNeeded,
  );
  await confirm();
  await screen.findByText('****o1');
  await type('111111');
  await screen.findByText('Please make sure the OTP is correct');
  await type('222222');
  await press('OK');
  expect(screen.queryByText('Invalid Request')).toBeNull();
  expect(getChatCalls()).toEqual(['hide']);
  await type('333333');

  await screen.findByText('At /landing/holdings');
  await waitFor(() => expect(getChatCalls()).toEqual(['hide', 'set2FAStatus', 'showChat']));
  const codes = sent.map(({ body = '' }) => JSON.parse(body).requestHeader);
  expect(codes.map(({ otpId, otpToken }) => otpId + otpToken)).toEqual([
    '',
    'o1111111',
    'o1222222',
    'o1333333',
  ]);
  expect(Object.keys(useDxaRequestHeaderStore.getState().requestHeader).join()).not.toContain('otp');

  await act(async () => navigate(-1));
  await screen.findByText('At /landing/holdings');
});

it.each([
  ['approves at once what needs no code', noCodeNeeded, ['set2FAStatus'], false],
  ['refuses when the back end does', refused('ERR_SEC_OTHER'), [], true],
  ['refuses when a code has no id', codeNeeded(''), [], true],
  ['refuses without a connection', 'ERR_NETWORK', [], true],
])('%s', async (_, answer, calls, isRefused) => {
  fakeBackEnd(answer);
  await confirm();
  await waitFor(() => expect(hasErrorDialog()).toBe(isRefused));
  expect(getChatCalls()).toEqual(calls);
});

it('tells the client when the chat cannot be answered', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  host.rejections['zvMoxtra.set2FAStatus'] = 'gone';
  await act(() => ask({ event_type: 'page_action' }));
  await waitFor(() => expect(hasErrorDialog()).toBe(true));
});

it('never approves for the answer to an earlier question, or once the client has closed the page', async () => {
  const first = lateAnswer();
  const third = lateAnswer();
  fakeBackEnd(first.step, codeNeeded('o2'), third.step);
  const waiting = ask(order('r1'));
  await confirm('r2');
  await screen.findByText('****o2');
  first.arrive(noCodeNeeded);
  await act(() => waiting);
  expect(getChatCalls()).toEqual(['hide']);

  await type('123456');
  await press('Close');
  third.arrive(noCodeNeeded);
  await screen.findByText('At /landing/holdings');
  expect(getChatCalls()).toEqual(['hide', 'showChat']);
});

it('drops the answer of a session that has ended', async () => {
  const late = lateAnswer();
  fakeBackEnd(late.step);
  const waiting = ask(order('r1'));
  useAuthStatusStore.getState().resetAuthStatus();
  late.arrive(codeNeeded('o1'));
  await act(() => waiting);
  expect(getChatCalls()).toEqual([]);
  expect(hasErrorDialog()).toBe(false);
});

it('opens no page for the code when the session ends before the phone has hidden the chat', async () => {
  let finish = () => {};
  host.answers['zvMoxtra.hide'] = new Promise<void>((resolve) => {
    finish = resolve;
  });
  fakeBackEnd(codeNeeded('o1'));
  const waiting = ask(order('r1'));
  await waitFor(() => expect(getChatCalls()).toEqual(['hide']));
  useAuthStatusStore.getState().resetAuthStatus();
  finish();
  await act(() => waiting);
  expect(screen.getByText('At /landing/invest')).toBeTruthy();
});

it('sends one new code, which starts the page afresh', async () => {
  fakeBackEnd(codeNeeded('o1'), refused(), codeNeeded('o2'));
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await confirm();
  await screen.findByText('****o1');
  const resend = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Resend OTP' });
  expect(resend().disabled).toBe(true);
  act(() => void vi.advanceTimersByTime(20_000));
  await press('Resend OTP');
  await screen.findByText('Invalid Request');
  await press('Resend OTP');
  await screen.findByText('****o2');
  expect(resend().disabled).toBe(true);
  expect(screen.queryByText('Invalid Request')).toBeNull();
  vi.useRealTimers();
});

it('ends the session when no other attempt can save the code', async () => {
  fakeBackEnd(codeNeeded('o1'), refused('ERR_SEC_OTP_EXPIRED'));
  await confirm();
  await screen.findByText('****o1');
  await type('123456');
  await press('OK');
  await screen.findByText('At /login?action=logout');
});
