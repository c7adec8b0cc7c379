import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';

const VALIDATE_PASSWORD = BASE_PATH.SECURITY + SHARED_API_PATHS.VALIDATE_PASSWORD;
const CHANGE_PASSWORD = BASE_PATH.SECURITY + SHARED_API_PATHS.CHANGE_PASSWORD;
const CHANGE_USERNAME = BASE_PATH.SECURITY + SHARED_API_PATHS.CHANGE_USERNAME;
const CHALLENGE_CODE = BASE_PATH.SECURITY + SHARED_API_PATHS.CHALLENGE_CODE;
const TIPS_FETCH = BASE_PATH.COMMON_PREFERENCE + SHARED_API_PATHS.TIPS_FETCH;

/** A success all the same: the status decides, not the error record beside it. */
const passwordAccepted = succeed(undefined, {
  code: 'EAPI-OTP-REQUIRED',
  title: 'OTP Required',
  description: 'Forbidden to access the resource',
});

const challenge = {
  securityNonce: '1732000493712083461',
  // Nobody has the other half of this pair.
  publicKey:
    'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEAvvnNYG3Q4gs/qA/m7F8ndqpABrXh7RZt5d8LQP74XywN0uz6m82XeWft1Xxb+xmXvb3UcJROlTEgI2mWGyYpLE7y4midfu5jrFps2x0Hd4m5+UgE1zJhlkPdKfEUjFn/ovtTdMXQYfSDLTxmGBI9a0QyOb8+YBBWzvZwL+MSZD13VPzjcqej3POylzKmwtiuB3SA97uq6vCqAwqq4MLL2t0vc1UWzAjZhTdWD9/+RLH922DBJnp4jEJXhy0B7N/daNiprhwqHP7u/YOM2MXotSen+CtzeMVhoL6yvd+BuH7oOdC19vXs+OmxMVSioBjySFarR5gyCxGNnnnKMVdk4QIDAQAB',
};

const PASSWORD_TIPS = [
  '1. 密碼長度須為6至12個字元。',
  '2. 須包含英文字母及數字，且至少一個大寫及一個小寫英文字母。',
  '3. 不得使用連續或相同的英文字母或數字。',
  '4. 不得與身分證字號或使用者名稱相同。',
];

/** What the mock environment answers when a password or user name is changed, and when a credential is encrypted. */
export const changeCredentialMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: { [VALIDATE_PASSWORD]: passwordAccepted, [CHANGE_PASSWORD]: passwordAccepted },
  [Market.TW]: {
    [VALIDATE_PASSWORD]: passwordAccepted,
    [CHANGE_PASSWORD]: succeed(undefined, {
      code: 'EAPI-100',
      title: 'Error Occurred',
      description: 'An error occurred. Please contact support with the error ID',
    }),
    [TIPS_FETCH]: succeed({ tips: PASSWORD_TIPS.join('<br/>') }),
    [CHANGE_USERNAME]: succeed({ reLoginRequired: true }),
  },
  [Market.VN]: { [CHALLENGE_CODE]: succeed(challenge) },
  [Market.FK]: { [CHALLENGE_CODE]: succeed({ ...challenge, e2eFlag: 'Y' }) },
};
