import { fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, expect, it } from 'vitest';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { useCredentialModeStore } from '../stores/useCredentialModeStore';
import { useDxaOtp } from './useDxaOtp';

const { i18n } = createI18n(dxaLoginTexts, Market.SG);
const wrapper = ({ children }: { children: ReactNode }) => (
  <TestProviders i18n={i18n}>{children}</TestProviders>
);
const send = () => {
  const { result } = renderHook(() => useDxaOtp(), { wrapper });
  return act(() => result.current.executeSendOtp({ otpType: 'SN', serviceId: 'sendOtp' }));
};
const answer = (responseHeader: object, responseBody: object | null = null) => ({
  body: { responseHeader, responseBody },
});

afterEach(() => {
  useGlobalComponentsStore.getState().clearDialogs();
  useCredentialModeStore.getState().resetOtpDetails();
});

it('keeps what is known of the last code, and nothing of the one before', async () => {
  useCredentialModeStore.getState().setOtpDetails({ otpId: 'o1', maskedEmailId: 'old' });
  fakeBackEnd(answer({ status: 1 }, { otpId: 'o2', keepSession: false, maskedMobileNumber: '77' }));
  await send();
  const { otpDetails, maskedMobile } = useCredentialModeStore.getState();
  expect(otpDetails).toEqual({ otpId: 'o2', keepSession: false, maskedMobileNumber: '77' });
  expect(maskedMobile).toBe('77');
});

it.each<[string, Parameters<typeof fakeBackEnd>[0], string]>([
  [
    'too many codes',
    answer({ status: 0, errorCode: 'ERR_SEND_OTP_LIMIT_REACHED' }),
    'You have reached the limit for resending the verification code',
  ],
  [
    'another refusal',
    answer({ status: 0, errorCode: 'E1' }),
    'Your instruction could not be processed at this time.',
  ],
  ['a lost connection', 'ERR_NETWORK', i18n.t('shared-modules.system-info.internet-error-modal.title')],
])('shows one dialog after %s, and leaves no earlier code to be typed', async (_, refusal, title) => {
  useCredentialModeStore.getState().setOtpDetails({ otpId: 'o1', keepSession: false, tmxValidation: true });
  fakeBackEnd(refusal);
  await expect(send()).rejects.toBeTruthy();
  const titles = useGlobalComponentsStore.getState().pendingActionDialogs.map((dialog) => dialog.title);
  expect(titles).toEqual([title]);
  expect(useCredentialModeStore.getState().otpDetails).toEqual({});
});

it.each([
  ['a refusal', answer({ status: 0, errorCode: 'E1' })],
  ['a lost connection', { status: 1000 }],
  ['a sent code', answer({ status: 1 }, { otpId: 'late', maskedMobileNumber: '66' })],
])('shows and stores nothing of %s that comes after the page was left', async (_, arrived) => {
  const late = lateAnswer();
  fakeBackEnd(late.step);
  const { result, unmount } = renderHook(() => useDxaOtp(), { wrapper });
  const sending = result.current.executeSendOtp({ otpType: 'SN', serviceId: 'sendOtp' });
  unmount();
  late.arrive(arrived);
  await Promise.allSettled([sending]);
  expect(useCredentialModeStore.getState().otpDetails).toEqual({});
  expect(useGlobalComponentsStore.getState().pendingActionDialogs).toEqual([]);
});
