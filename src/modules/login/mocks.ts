import { SHARED_API_PATHS } from '@/modules/shared/api';
import { Envs } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import type { MockConfig } from '@/services/mock/records';
import type { DxaEnvelope } from '@/services/private-bank/envelope';
import { DXA_API_PATHS, DXA_BASE_PATH } from './api';
import { getRmSsoEndpoint } from './platform/rmSsoEndpoints';
import type { TesterEndpoint } from './testerAnswers';

/** The newest log-in of the client's history. */
const TIMESTAMP = '2026-11-30T01:12:00.000+0000';
const NONCE = '0a1b2c3d4e5f60718293a4b5c6d7';
const SECURITY_NONCE = '1f2e3d4c5b6a79880796a5b4c3d2';
const SESSION_NONCE = '7d6c5b4a39281706f5e4d3c2b1a0';
const SESSION_ID = '0123456789ABCDEF0123456789ABCDEF.node-1';
const USER_ID = 'samplepilot';
/** Only the mock environment has a chat. */
const CHAT_TOKEN = 'test-chat-token';
const DEVICE_TOKEN = 'test-device-token-00000000001';
const DEVICE_ID = '1741341780000';

/** A key pair made for tests; nobody holds its other half. */
const PUBLIC_KEY = {
  modulus:
    'd90e6d82bceb32c4442092a2891330b1a126dc98dae33c4245bf137ef92144a47985937ce7c27062fbc86c412b29258f' +
    'ddbc3f281cd436c5501250ab74875b27d1d0f8aa4ee13dffcea574e87ec492e44f7b135636198627c9f62fc79ac90b32' +
    '78887d1efd0a5c473dcbd8969d1999f02d8b18afe6b7322965711fe3eca3c3453c431d262c0007a0a70238694c7572c5' +
    '0cb545fea783cb7c2b896419470536e499bb7c7c842256795efdea5f9bea336751d2c0edc2409c9b49b751f8af11cc64' +
    '0dce461a67293ff477875b3bb57f9cb289a478120a61758cd0d4119ecf2505afe3d3b6ca0f8aabdfb70ec520e34d7390' +
    '4bac3923cd9a9d8ed9992fec7a171439',
  exponent: '10001',
  /** The same key, base64 of its DER form. */
  encoded:
    'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEA2Q5tgrzrMsREIJKiiRMwsaEm3Jja4zxCRb8TfvkhRKR5hZN858Jw' +
    'YvvIbEErKSWP3bw/KBzUNsVQElCrdIdbJ9HQ+KpO4T3/zqV06H7EkuRPexNWNhmGJ8n2L8eayQsyeIh9Hv0KXEc9y9iWnRmZ' +
    '8C2LGK/mtzIpZXEf4+yjw0U8Qx0mLAAHoKcCOGlMdXLFDLVF/qeDy3wriWQZRwU25Jm7fHyEIlZ5Xv3qX5vqM2dR0sDtwkCc' +
    'm0m3UfivEcxkDc5GGmcpP/R3h1s7tX+csomkeBIKYXWM0NQRns8lBa/j07bKD4qr37cOxSDjTXOQS6w5I82anY7ZmS/sehcU' +
    'OQIDAQAB',
};

/** An accepted call; the same answer each time. */
function accept(responseBody: object, nonce = NONCE): () => DxaEnvelope {
  const answer = { responseHeader: { status: 1, nonce, currentTimestamp: TIMESTAMP }, responseBody };
  return () => answer;
}

/** What the back end allows a client, all refused. */
const NO_FLAGS = {
  snUser: false,
  sorvikDisabled: false,
  rmTagged: false,
  newClient: false,
  wireTransferEnabled: false,
  mailEnabled: false,
  registrationFlag: false,
  touchIdRegisterFlag: false,
  touchIdChangeDetected: false,
  newUI: false,
  paperlessFlag: false,
  eligibleToNotifyEmail: false,
  enableAC: false,
  postMCEFlag: false,
  customerInterest: false,
  enablePerformance: false,
  enableIncomeExpense: false,
  showPwordResetWarning: false,
  enableCorporateAction: false,
  enableLctTransaction: false,
  enableEquityTrade: false,
  enableWhiteListUser: false,
  eadviceDisabled: false,
  accessAggregatorEnabled: false,
};

const session = { lastLoginTime: TIMESTAMP, sessionNonce: SESSION_NONCE, accessToken: '' };
const lowRisk = { tmxStatus: 'LOW', campaignCategory: '', daysRemToResetPword: '-1' };

const clientLogin = {
  ...NO_FLAGS,
  ...session,
  ...lowRisk,
  deviceToken: DEVICE_TOKEN,
  deviceId: DEVICE_ID,
  userType: 'CUSTOMER',
  invCntrNm: 'HK',
  snUser: true,
  rmTagged: true,
  mailEnabled: true,
  tmcFlag: true,
  postHighlightsFlag: true,
  postMCEFlag: true,
  enablePerformance: true,
  enableIncomeExpense: true,
  enableLctTransaction: true,
  enableEquityTrade: true,
  enableWhiteListUser: true,
};

const managerLogin = {
  ...NO_FLAGS,
  ...session,
  ...lowRisk,
  deviceToken: '',
  userType: 'RM',
  invCntrNm: 'SN',
  tmcFlag: false,
  postHighlightsFlag: false,
  newUI: true,
  enablePerformance: true,
  enableIncomeExpense: true,
};

const managerSsoLogin = {
  ...NO_FLAGS,
  ...session,
  userType: 'RM',
  mailEnabled: true,
  enableIncomeExpense: true,
  eadviceDisabled: true,
};

const registeredUser = {
  userId: USER_ID,
  password: null,
  securityNonce: null,
  userType: null,
  lastLoginTime: null,
  mobileNumber: null,
  emaillAddress: null,
  snUser: false,
  sorvikDisabled: false,
  sessionNonce: null,
  rmTagged: false,
  newClient: false,
  wireTransferEnabled: false,
  mailEnabled: false,
  invCntrNm: null,
  eAdviceDisabled: false,
  deviceToken: DEVICE_TOKEN,
  deviceId: DEVICE_ID,
  oldDeviceId: null,
  registrationFlag: false,
  touchIdRegisterFlag: false,
  touchIdDisabled: null,
  touchIdChangeDetected: false,
  ssCode: null,
  language: null,
  cifNumber: null,
  tmxSessionId: '0123456789abcdef'.repeat(4),
  tmxStatus: null,
  stickyBannerClosedFlag: null,
  otpStatus: null,
  isTouchIdEnabled: null,
  newUI: false,
  accessToken: null,
  tokenExpiresIn: null,
  paperlessFlag: false,
  eligibleToNotifyEmail: false,
  clientId: null,
  clientName: null,
  isAccessAggregatorEnabled: false,
  tmcFlag: null,
  eventType: null,
  eventStatus: null,
  errorCode: null,
  errorDesc: null,
  eventDetails: null,
  notificationDeviceToken: null,
  postHighlightsFlag: null,
  campaignCategory: null,
  enableAC: false,
  postMCEFlag: false,
  customerInterest: false,
  enablePerformance: false,
  enableIncomeExpense: false,
  showPwordResetWarning: false,
  daysRemToResetPword: null,
  enableCorporateAction: false,
  enableLctTransaction: false,
  enableEquityTrade: false,
  enableWhiteListUser: false,
};

const inEveryLanguage = <Text>(text: Text) => ({ en: text, cn: text, scn: text });

const commentary = (publicationHeading: string, ...bullets: string[]) => ({
  publicationHeading,
  summaries: bullets.map((bullet) => ({ bullet })),
});

const marketCommentary = {
  publicationDate: TIMESTAMP,
  publicationType: 'WMV',
  type: 'commentaries',
  language: {
    en: commentary(
      'Markets at a glance',
      'Shares rise as inflation slows.',
      'Central banks leave their rates where they are.',
      'Gold holds near its high.',
      'The dollar weakens against most currencies.',
    ),
    cn: commentary(
      '市場一覽',
      '通脹放緩，股市上揚。',
      '各央行維持利率不變。',
      '金價企穩高位。',
      '美元兌多數貨幣走弱。',
    ),
    scn: commentary(
      '市场一览',
      '通胀放缓，股市上扬。',
      '各央行维持利率不变。',
      '金价企稳高位。',
      '美元兑多数货币走弱。',
    ),
  },
};

const importantNotice = {
  importantNotice: {
    importantNotice: {
      type: 'template',
      language: inEveryLanguage({
        data: [
          {
            leftnote: 'Important Notice',
            rightnote: 'READ MORE',
            btnText: 'DONE',
            content: [
              'Beware of calls and messages that ask for your password or a one-time password.',
              'The bank never sends links that lead to a log-in page.',
              'Read how to stay safe at $$our security page##https://www.bank.example/security##',
              'If in doubt, call your Private Banker, or see $$our contacts##https://www.bank.example/contact##',
            ].map((head) => ({ head, date: '', content: [''] })),
          },
        ],
      }),
    },
  },
};

/** The private-bank back end as one demonstration client finds it. */
export const dxaLoginMocks: Readonly<Record<TesterEndpoint, () => DxaEnvelope>> = {
  [DXA_API_PATHS.MARKET_INSIGHTS]: accept(marketCommentary, ''),
  [DXA_API_PATHS.IMPORTANT_SYSTEM_NOTICE]: accept({ data: JSON.stringify(importantNotice) }, ''),
  [DXA_API_PATHS.INIT_LOGIN]: accept({
    e2eRsaExponent: PUBLIC_KEY.exponent,
    e2eRsaModulus: PUBLIC_KEY.modulus,
    securityNonce: SECURITY_NONCE,
  }),
  [DXA_API_PATHS.INIT_RM_LOGIN]: accept(
    {
      e2eRsaExponent: PUBLIC_KEY.exponent,
      e2eRsaModulus: PUBLIC_KEY.encoded,
      securityNonce: SECURITY_NONCE,
    },
    '',
  ),
  [DXA_API_PATHS.LOGIN]: accept(clientLogin),
  [DXA_API_PATHS.SSO_RESPONSE]: accept({
    ...clientLogin,
    invCntrNm: 'SN',
    userId: USER_ID,
    cifNumber: '0000118091',
    language: 'en',
  }),
  [DXA_API_PATHS.RM_LOGIN]: accept(managerLogin),
  [DXA_API_PATHS.RM_SSO_LOGIN]: accept(managerSsoLogin),
  [DXA_API_PATHS.SEND_OTP]: accept({
    otpId: '9e8d7c6b5a4938271605f4e3d2c1',
    maskedMobileNumber: '9999',
    keepSession: false,
    tmxValidation: false,
    maskedEmailId: 'cl***@example',
  }),
  [DXA_API_PATHS.VALIDATE_OTP]: accept({}),
  [DXA_API_PATHS.CREATE_CREDENTIAL]: accept({}),
  [DXA_API_PATHS.UPDATE_PASSWORD]: accept({ status: 'SUCCESS' }),
  [DXA_API_PATHS.USER_NAME_CHECK]: accept({ userId: USER_ID, userType: 'CUSTOMER' }),
  [DXA_API_PATHS.REGISTER_TOUCH_ID]: accept(registeredUser),
  [DXA_API_PATHS.LOGOUT]: accept({
    loginDate: TIMESTAMP,
    logoutDate: TIMESTAMP,
    sessionId: SESSION_ID,
    userId: USER_ID,
  }),
  [DXA_API_PATHS.UNSUBSCRIBE_MCE]: accept({
    status: 'SUCCESS',
    message: 'You have successfully unsubscribed.',
  }),
  [DXA_API_PATHS.RATING]: accept({ sessionId: SESSION_ID, rating: 4, userId: USER_ID, status: 'SUCCESS' }),
  [DXA_API_PATHS.REGISTER_CHECK]: accept({ status: 'A', maskedMobile: '9999', tmxStatus: 'NEUTRAL' }),
  [DXA_API_PATHS.CONNECT]: accept(NO_FLAGS, ''),
  [DXA_API_PATHS.NOTIFICATION_COUNT]: accept({ notificationCount: 10 }),
};

/** By the address parameter `mockEquities`. The mock trading service always rests; the usual client is on its white list. */
const EQUITIES_CLIENTS = new Map<string | undefined, object>([
  ['disabled', { enableEquityTrade: false, enableWhiteListUser: false }],
  ['maintenance', { enableWhiteListUser: false }],
]);

/** What the module's root gives the mock environment: also the answers of the other two systems that the log-in asks. */
export const dxaLoginMockConfig: MockConfig = {
  ...dxaLoginMocks,
  [DXA_API_PATHS.LOGIN]: () =>
    accept({
      ...clientLogin,
      ...EQUITIES_CLIENTS.get(getUrlParam('mockEquities')),
      accessToken: CHAT_TOKEN,
    })(),
  [DXA_API_PATHS.RM_LOGIN]: accept({ ...managerLogin, accessToken: CHAT_TOKEN }),
  [DXA_BASE_PATH.SECURITY + DXA_API_PATHS.CUSTOMER_PROFILE]: () => ({
    status: '1',
    data: { icmProfileId: '1000000000118091' },
  }),
  [DXA_BASE_PATH.SECURITY + SHARED_API_PATHS.MODULAR_MAINTENANCE]: () => ({
    status: '1',
    data: { modularMaintenanceList: [] },
  }),
  // A relationship manager already holds a sign-on.
  [getRmSsoEndpoint(Envs.MOCK).callLocalUrl]: () => ({}),
};
