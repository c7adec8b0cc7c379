import { accepted, fakeBackEnd, lateAnswer, listCalls, refused } from '@kit/fakeBackEnd';
import { openInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Route, Routes } from 'react-router';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installBrowserVendors } from '@/platform/browserVendors';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { ForgotPassword } from './ForgotPassword';
import { Signup } from './Signup';
import { Unsubscribe } from './Unsubscribe';

const { REGISTER, FORGET_PASSKEY, FORGET_USERNAME, SEND_OTP } = DxaJourneyType;
const CODE_PAGE = 'The code page';
const OTP = accepted({ otpId: 'otp-1', maskedMobileNumber: '4321' });
const CHECKED = accepted({ tmxStatus: 'NEUTRAL' });

const PAGES = (
  <Routes>
    <Route path="/signup" element={<Signup />} />
    <Route path="/forget-username" element={<Signup />} />
    <Route path="/forget-password" element={<ForgotPassword />} />
    <Route path="/unsubscribe" element={<Unsubscribe />} />
    <Route path="/otp-entry" element={<p>{CODE_PAGE}</p>} />
    <Route path="/login" element={<p>The log-in page</p>} />
  </Routes>
);

function open(path: string, steps: Parameters<typeof fakeBackEnd> = [], stored?: DxaJourneyType) {
  const sent = fakeBackEnd(...steps);
  openInLogin(PAGES, path, () => useCredentialModeStore.setState({ credentialMode: stored }));
  return sent;
}

/** The frame draws one for phones and one for desktops, and the style sheet shows either. */
const getButton = () =>
  screen.getAllByRole<HTMLButtonElement>('button', { name: 'Continue' })[0] as HTMLButtonElement;

const enter = (field: string, value: string) =>
  fireEvent.change(screen.getByLabelText(field), { target: { value } });

const choose = async (field: string, option: string) => {
  await userEvent.click(screen.getByLabelText(field));
  await userEvent.click(await screen.findByText(option));
};

async function fillIdentity() {
  await choose('Investment Center (Booking Center)', 'Hong Kong');
  enter('CIF Number', '123456');
  enter('Document ID', 'S1234567');
  enter('Last Name', 'Li');
  enter('Day', '5');
  enter('Month', '1');
  enter('Year', '1990');
  await choose('Country of Birth', 'Singapore');
}

async function fillForgotPassword() {
  enter('Username', 'client');
  enter('CIF Number', '123456');
  await choose('Investment Center (Booking Center)', 'Jersey');
}

let onError: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  installBrowserVendors();
  onError = vi.spyOn(console, 'error').mockImplementation(() => {});
});

describe('who signs up or has forgotten his user name', () => {
  it.each([
    ['/signup', undefined, REGISTER, 'Let us set up your profile', 'SIGNUP'],
    ['/signup', FORGET_USERNAME, FORGET_USERNAME, 'Forgot Username?', 'FORGOT_USERNAME'],
    ['/forget-username', SEND_OTP, FORGET_USERNAME, 'Forgot Username?', 'FORGOT_USERNAME'],
  ])('at %s, having begun %s, is sent a code for %s', async (path, stored, journey, title, serviceId) => {
    const sent = open(path, [CHECKED, OTP], stored);
    expect(screen.getByRole('heading', { name: title })).toBeTruthy();
    await fillIdentity();
    expect(getButton().disabled).toBe(true);
    await userEvent.click(screen.getByRole('checkbox', { name: 'I accept the Terms and Conditions' }));
    await userEvent.click(getButton());

    expect(await screen.findByText(CODE_PAGE)).toBeTruthy();
    const identity = {
      investment: 'HK',
      cif: '123456',
      documentId: 'S1234567',
      lastName: 'Li',
      dateOfBirth: '05-Jan-1990',
      countryOfBirth: 'Singapore',
    };
    expect(listCalls(sent)).toEqual([
      [
        '/exp/register/registerCheck',
        { ...identity, tmxSessionId: expect.stringMatching(/.{30}/), registerType: 'RNC' },
      ],
      ['/exp/security/sendOtp', { otpType: 'RG', serviceId }],
    ]);
    await waitFor(() =>
      expect(useCredentialModeStore.getState()).toMatchObject({
        credentialMode: journey,
        tncAccepted: undefined,
      }),
    );
  });

  it.each<[string, Parameters<typeof fakeBackEnd>[0], string]>([
    ['the device is judged unsafe', accepted({ tmxStatus: 'High' }), 'Login failed due to security reason.'],
    ['it is unsafe for new names', refused('ERR_TMX_SEC_FAILED_FORGOT_USERNAME'), 'Username Reset failed'],
    ['he is not known', refused('ERR_OTHER'), 'Your instruction could not be processed'],
    ['the connection is lost', 'ERR_NETWORK', 'internet'],
  ])('is told when %s, and gets no code', async (_, step, title) => {
    const sent = open('/signup', [step]);
    await fillIdentity();
    await userEvent.click(screen.getByRole('checkbox'));
    await userEvent.click(getButton());
    await waitFor(() => expect(screen.getByRole('dialog').textContent).toContain(title));
    expect(sent).toHaveLength(1);
    expect(screen.getByLabelText<HTMLInputElement>('Last Name').value).toBe('Li');
    expect(JSON.stringify(onError.mock.calls)).not.toContain('S1234567');
  });

  it('reads the terms without accepting them, and is asked again after a reload', async () => {
    const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
    open('/signup');
    await press('Terms and Conditions');
    expect(openWindow.mock.calls[0]?.[0]).toMatch(/user-agreement\.pdf$/);
    const box = screen.getByRole<HTMLInputElement>('checkbox');
    expect(box.checked).toBe(false);
    await userEvent.click(box);
    expect(box.checked).toBe(true);
    act(() => void window.dispatchEvent(new Event('pagehide')));
    expect(box.checked).toBe(false);
  });

  it('who came by a link from outside finds the log-in behind the cross', async () => {
    open('/signup');
    await press('Close');
    expect(screen.getByText('The log-in page')).toBeTruthy();
  });
});

describe('who has forgotten his password', () => {
  const CHECK = {
    userId: 'client',
    userType: 'CUSTOMER',
    cifNumber: '123456',
    invCntrNm: 'JE',
    tmxSessionId: expect.stringMatching(/.{30}/),
  };
  const CALLS = [
    ['/exp/security/userNameCheck', CHECK],
    ['/exp/security/sendOtp', { otpType: 'RG', serviceId: 'FORGOT_PASSWORD' }],
  ];

  it('is sent a code once he has said who he is', async () => {
    const sent = open('/forget-password', [accepted(), OTP], REGISTER);
    expect(getButton().disabled).toBe(true);
    await fillForgotPassword();
    await userEvent.click(getButton());
    expect(await screen.findByText(CODE_PAGE)).toBeTruthy();
    expect(listCalls(sent)).toEqual(CALLS);
    expect(useCredentialModeStore.getState().credentialMode).toBe(FORGET_PASSKEY);
  });

  it('is checked once however often he presses Enter, and hears of no failure after he has left', async () => {
    const check = lateAnswer();
    const sent = open('/forget-password', [check.step, accepted()]);
    await fillForgotPassword();
    await userEvent.type(screen.getByLabelText('Username'), '{Enter}{Enter}');
    await waitFor(() => expect(sent).not.toHaveLength(0));
    await press('Close');
    await act(async () => check.arrive({ status: 1000 }));

    expect(sent).toHaveLength(1);
    expect(screen.getByText('The log-in page')).toBeTruthy();
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  it('need not type what another page knows', async () => {
    const sent = fakeBackEnd(accepted(), OTP);
    openInLogin(PAGES, '/forget-password', () =>
      useDxaLoginStore.getState().setForgotPasswordContext({
        autoSubmit: true,
        username: 'client',
        cif: '123456',
        investment: 'JE',
      }),
    );
    expect(await screen.findByText(CODE_PAGE)).toBeTruthy();
    expect(listCalls(sent)).toEqual(CALLS);
    expect(useDxaLoginStore.getState().getForgotPasswordContext()).toBeUndefined();
  });

  it('stays with what he entered when it is refused, or no code can be sent', async () => {
    const sent = open('/forget-password', [refused('ERR_FORGOT_PWD_INVALID_INPUT'), accepted(), refused()]);
    await fillForgotPassword();
    for (const calls of [1, 3]) {
      await userEvent.click(getButton());
      await waitFor(() => expect(sent).toHaveLength(calls));
      await press('OK');
      await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    }
    expect(screen.getByLabelText<HTMLInputElement>('Username').value).toBe('client');
    expect(getButton().disabled).toBe(false);
  });
});

describe('the link that stops e-mails', () => {
  const DONE = /successfully unsubscribed/;
  const FAILED = /could not be processed/;
  it.each<[string, string, Parameters<typeof fakeBackEnd>, RegExp]>([
    ['a good token', '?ref=token-1', [accepted({ status: 'success' })], DONE],
    ['an old token', '?ref=token-1', [accepted({ status: 'EXPIRED' })], FAILED],
    ['a lost connection', '?ref=token-1', ['ERR_NETWORK'], FAILED],
    ['no token', '', [], FAILED],
  ])('answers to %s, and takes the token out of the address', async (_, query, steps, message) => {
    window.history.replaceState(null, '', `#/unsubscribe${query}`);
    const sent = open(`/unsubscribe${query}`, steps);
    expect(await screen.findByRole('heading', { name: message })).toBeTruthy();
    expect(listCalls(sent)).toEqual(query ? [['/exp/mce/unsubscribeMce', { token: 'token-1' }]] : []);
    await waitFor(() => expect(window.location.hash).toBe('#/unsubscribe'));
    expect(JSON.stringify(onError.mock.calls)).not.toContain('token-1');
  });
});
