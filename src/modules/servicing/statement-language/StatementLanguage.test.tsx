import { accepted, refused } from '@kit/fakeBackEnd';
import {
  type Answers,
  expectAddress,
  isDisabled,
  openSettings,
  pressTwice,
  SYSTEM_ISSUES,
  stepBack,
} from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';

const CIFS = '/manage/getCifs';
const CHANGE = '/personalDetail/changePersonalDetail';
const RESEND = '/security/resendOtp';
const SEND = '/security/sendOtp';
const GENERAL = `${SYSTEM_ISSUES} Please try again later.`;

const cif = (investmentCentre: string, cifNumber: string) => ({
  investmentCentre,
  cifNumber,
  statementLanguage: 'E',
});
const withHeader = (responseHeader: object) => ({ body: { responseHeader, responseBody: {} } });
const asksForCode = (otpId?: string) =>
  withHeader({
    status: 0,
    errorCode: 'ERR_SEC_OTP_REQUIRED',
    otpId,
    nonce: `nonce-${otpId}`,
    maskedMobileNumber: '4321',
  });
const readHeader = () => useDxaRequestHeaderStore.getState().requestHeader;
const readBoxes = () =>
  screen
    .getAllByLabelText<HTMLInputElement>(/\d\/6/)
    .map(({ value }) => value)
    .join('');

const choose = async (language: RegExp) =>
  userEvent.click(
    within(await screen.findByRole('radiogroup', { name: '700000 (HK)' })).getByRole('radio', {
      name: language,
    }),
  );

async function submit(answers: Answers) {
  const cifList = [cif('SN', '41230'), cif('Je', '9'), cif('HK', '700000')];
  const sentTo = await openSettings('/statement-language', {
    answers: { [CIFS]: [accepted({ cifList })], ...answers },
  });
  await choose(/Simplified/);
  await pressTwice('Submit');
  return sentTo;
}

async function typeCode() {
  await userEvent.click(await screen.findByLabelText(/1\/6/));
  await userEvent.keyboard('123456');
}

async function waitForResend() {
  await screen.findByRole('heading', { name: 'Verification' });
  expect(isDisabled('Resend OTP')).toBe(true);
  await act(() => vi.advanceTimersByTimeAsync(20_000));
}

afterEach(() => vi.useRealTimers());

it('sends the choice again with the code, which leaves the header afterwards while the new nonce stays', async () => {
  const sentTo = await submit({ [CHANGE]: [asksForCode('a'), withHeader({ status: 1, nonce: 'newest' })] });
  await screen.findByText('**** 4321');
  await typeCode();
  await expectAddress('/statement-language/success');
  const lists = {
    stmtLanguageEN: ['SN41230'],
    stmtLanguageSC: ['HK700000'],
    stmtLanguageTC: [],
    email: null,
  };
  expect(sentTo(CHANGE)).toMatchObject([
    { requestBody: lists, requestHeader: { otpId: '', otpToken: '' } },
    { requestBody: lists, requestHeader: { otpId: 'a', otpToken: '123456', nonce: 'nonce-a' } },
  ]);
  expect(sentTo(SEND)).toEqual([]);
  expect(Object.keys(readHeader())).not.toContain('otpToken');
});

it.each([
  [refused('ERR_SEC_OTP_INVALID_TOKEN'), 'Please make sure the OTP is correct'],
  ['lost', 'No internet connection'],
] as const)(
  'after %j keeps no code in the header or the boxes, and the choice when the step is closed',
  async (failure, text) => {
    await submit({ [CHANGE]: [asksForCode('a'), failure] });
    await typeCode();
    await screen.findByText(text);
    if (failure === 'lost') await press('OK');
    expect(readBoxes()).toBe('');
    expect(Object.keys(readHeader()).filter((field) => field.startsWith('otp'))).toEqual([]);
    await press('Close');
    expect(isDisabled('Submit')).toBe(false);
    await choose(/English Only/);
    expect(isDisabled('Submit')).toBe(true);
  },
);

it('starts the step afresh at every demand for a code', async () => {
  const sentTo = await submit({ [CHANGE]: [asksForCode('a'), asksForCode('b'), accepted()] });
  await typeCode();
  await waitFor(() => expect(readBoxes()).toBe(''));
  await typeCode();
  await expectAddress('/statement-language/success');
  expect(sentTo(CHANGE).map(({ requestHeader }) => requestHeader.otpId)).toEqual(['', 'a', 'b']);
});

it.each([
  ['ERR_SEC_OTP_EXPIRED', /Please login again/],
  ['ERR_SEC_OTP_MAX_ATTEMPTS', /terminate your application/],
])('leads to the log-in after %s', async (code, text) => {
  await submit({ [CHANGE]: [asksForCode('a'), refused(code)] });
  await typeCode();
  await screen.findByText(text);
  await press('OK');
  await expectAddress('/login?action=logout');
});

it('has one new code sent, not counting an attempt that fails', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const sentTo = await submit({ [CHANGE]: [asksForCode('a')], [RESEND]: ['lost'] });
  await waitForResend();
  await press('Resend OTP');
  await screen.findByText(GENERAL);
  await pressTwice('Resend OTP');
  await act(() => vi.advanceTimersByTimeAsync(20_000));
  expect(screen.queryByText(GENERAL)).toBeNull();
  expect(isDisabled('Resend OTP')).toBe(true);
  const requestBody = { otpType: 'SEC', serviceId: 'changePersonalDetail', otpId: 'a' };
  expect(sentTo(RESEND)).toMatchObject([{ requestBody }, { requestBody }]);
});

it('sends a code itself when the demand names none, and anew when that failed', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const sentTo = await submit({
    [CHANGE]: [asksForCode(), accepted()],
    [SEND]: ['lost', accepted({ otpId: 'own', maskedMobileNumber: '8765' })],
  });
  await screen.findByText(GENERAL);
  await waitForResend();
  await press('Resend OTP');
  await screen.findByText('**** 8765');
  await typeCode();
  await expectAddress('/statement-language/success');
  expect(sentTo(CHANGE)[1].requestHeader.otpId).toBe('own');
});

it.each([refused('E1'), 'lost'] as const)(
  'tells of a change that failed before any code: %j',
  async (answer) => {
    await submit({ [CHANGE]: [answer] });
    await screen.findByText(SYSTEM_ISSUES);
  },
);

it('tells a failed load and an answer that it cannot read from CIFs that have no choice', async () => {
  const unreadable = accepted({ cifList: 'none' });
  await openSettings('/statement-language', {
    answers: {
      [CIFS]: [
        'lost',
        unreadable,
        accepted({ cifList: [cif('JE', '9'), { cifNumber: '8' }, { investmentCentre: 'HK' }] }),
      ],
    },
  });
  await press('Try again');
  await screen.findByRole('alert');
  expect(screen.queryByRole('dialog')).toBeNull();
  await press('Try again');
  await screen.findByText("CIF's not available for Language Preferences");
  await press('OK');
  await expectAddress('');
  // The page would show the same notice again.
  await stepBack();
  await expectAddress('');
});
