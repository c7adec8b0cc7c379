import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { useCredentialModeStore } from './useCredentialModeStore';
import { useDxaBiometricLoginStore } from './useDxaBiometricLoginStore';
import { useDxaClearLoginCache } from './useDxaClearLoginCache';

const OTP = { otpId: 'otp-1', maskedMobileNumber: '9999' };

it('forgets the client in memory and in storage; tester mode lasts until the log-in cache is cleared', () => {
  const { clearLoginCache, forgetClient } = renderHook(useDxaClearLoginCache).result.current;
  const login = useDxaLoginStore.getState();
  login.setMoxtraAccessToken('chat-token');
  login.setSelectedPortfolioId('1-118091');
  login.setUnreadNotificationCount({ notificationCount: 3 });
  login.setIsRMUser(true);
  login.setCommonJourneyContext({ otpValidated: true });
  useCredentialModeStore.getState().setMaskedMobileNumber('9999');
  useCredentialModeStore.getState().setOtpDetails(OTP);
  useCredentialModeStore.getState().setOtpDetails({ keepSession: true });
  useDxaBiometricLoginStore
    .getState()
    .setBiometricLoginInfo({ userId: 'u', deviceId: 'd', deviceToken: 'device-token' });
  useTesterModeStore.getState().setTesterMode(true);
  expect(useCredentialModeStore.getState().otpDetails).toEqual({ ...OTP, keepSession: true });
  expect(JSON.stringify({ ...sessionStorage })).toContain('otp-1');
  expect(JSON.stringify({ ...sessionStorage })).not.toContain('device-token');

  forgetClient();

  const everything = [useDxaLoginStore, useCredentialModeStore, useDxaBiometricLoginStore].map((store) =>
    store.getState(),
  );
  const left = JSON.stringify([everything, { ...sessionStorage }]);
  for (const trace of ['chat-token', '118091', 'notificationCount', '9999', 'otp-1', 'device-token']) {
    expect(left).not.toContain(`"${trace}`);
  }
  expect(useTesterModeStore.getState().isTesterMode).toBe(true);
  expect(login.getCommonJourneyContext().otpValidated).toBe(false);

  login.setCommonJourneyContext({ otpValidated: true });
  clearLoginCache();

  expect(useTesterModeStore.getState().isTesterMode).toBe(false);
  expect(useDxaLoginStore.getState()).toMatchObject({
    isRMUser: true,
    commonJourneyContext: { otpValidated: true, sorvikDisabled: true },
  });
});
