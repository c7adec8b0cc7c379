import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';

const VALIDATE_OTP = BASE_PATH.SECURITY + SHARED_API_PATHS.VALIDATE_OTP;
const RESEND_OTP = BASE_PATH.SECURITY + SHARED_API_PATHS.RESEND_OTP;
const VALIDATE_IDENTITY = BASE_PATH.SECURITY + SHARED_API_PATHS.IDENTITY_VALIDATION;
const AUTH_TOKEN = BASE_PATH.SECURITY + SHARED_API_PATHS.AUTH_TOKEN;

const plainOtp: MockConfig = { [VALIDATE_OTP]: succeed({}), [RESEND_OTP]: succeed({}) };

const identityProvider: MockConfig = {
  [RESEND_OTP]: succeed({
    additionalField: { meta: { otpPrefix: 'ZOO', additionalField: { phoneNum: '+84 90 555 01 00' } } },
  }),
  [AUTH_TOKEN]: succeed({}),
};

/** What the mock environment answers to the calls of the second-factor form. */
export const multiFactorMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: plainOtp,
  [Market.AE]: plainOtp,
  [Market.CN]: { [VALIDATE_IDENTITY]: succeed({}) },
  [Market.TW]: {
    [VALIDATE_OTP]: succeed({
      additionalField: { cardHolderName: 'CARD HOLDER NAME', pageCheckId: '5566' },
    }),
    [RESEND_OTP]: succeed({
      additionalField: { pageCheckId: 'page-check-id', webId: '5566', phoneNum: '091234****' },
    }),
  },
  [Market.VN]: identityProvider,
  [Market.FK]: identityProvider,
};
