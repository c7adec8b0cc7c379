/*
 * Supplies the mock answers of the log-in operations for each market. Small builders make the
 * keys, the client and the maintenance entries, the tables put them together by market and path,
 * and `chooseAnswers` turns the table of one business unit and market into the configuration of
 * the mock. Nothing is computed per request: an operation gives the same data each time, whatever
 * was posted.
 */
import { BASE_PATH, SHARED_API_PATHS } from '@/modules/shared/api';
import { succeed } from '@/modules/shared/mockSuccess';
import { getSharedModuleMockConfig } from '@/modules/shared/mocks';
import { BusinessUnit, type Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { LOGIN_API_PATHS, type LoginData } from './api';
import { CHINA_KEY, COMMON_KEY, VIETNAM_KEY } from './mockKeys';

/**
 * These paths serve as computed keys in the tables below.
 */
const { INIT_LOGIN, LOGIN, LOGOUT, DUPLICATE_LOGIN, CUSTOMER_PROFILE } = LOGIN_API_PATHS;

const SESSION_ID = '5F1C0A7E92B34D68A1E7C3B09D4F6E28';
/**
 * The offset has no colon here, whereas the times of the log-out answer are written with one, so
 * code that reads them meets both forms.
 */
const LAST_LOGIN = '2026-11-30T10:03:00.000+0800';

/**
 * Modulus and public key are taken from the same entry, so a client may encrypt with either.
 */
const rsaKeys = ({ modulus, publicKey }: typeof COMMON_KEY) => ({
  e2eFlag: 'Y',
  e2eRsaExponent: '10001',
  e2eRsaModulus: modulus,
  publicKey,
  securityNonce: '3b7e19c4a05d86f2e1b94c70d5a8',
  sessionId: SESSION_ID,
});

/**
 * Starts from the RSA answer and blanks the exponent, the modulus and the session id, which leaves
 * `publicKey` as the one form of the key. The overrides must follow the spread to win. The nonce
 * is 88 characters of Base64 here, made from 66, instead of 28 hex digits.
 */
const identityProviderKeys = (key: typeof COMMON_KEY) => ({
  ...rsaKeys(key),
  e2eRsaExponent: '',
  e2eRsaModulus: '',
  securityNonce: btoa('mock-nonce-'.repeat(6)),
  sessionId: '',
});

/**
 * Sent in the Taiwanese answer beside the ordinary keys. It pairs two different moduli, in upper
 * case and with two zeros in front; the signature is a filler of 512 hex digits.
 */
const wcE2EEInfo = {
  avkPubExp: '010001',
  avkPubMod: `00${CHINA_KEY.modulus.toUpperCase()}`,
  avkType: '100',
  keyEncMech: '250',
  pwdEncMech: '',
  srkIdent: 'mock-srk-1',
  srkPubExp: '010001',
  srkPubMod: `00${COMMON_KEY.modulus.toUpperCase()}`,
  srkSigByAvk: '5A3C'.repeat(128),
  srkType: '100',
};

/**
 * `more` is spread last, so a market can replace any default: the Taiwanese client has his own
 * `userId`, and another market empties the `sessionId`.
 */
const client = (customerName1: string, customerName2: string, more: LoginData): LoginData => ({
  customerName1,
  customerName2,
  userId: 'client01',
  customerId: '100200300',
  customerEBID: '7001002003',
  lastLoginDate: LAST_LOGIN,
  segmentType: '',
  segmentCode: '62',
  securityCode: '9d2f6b1e47c08a35f6d1b7e20c4a9835',
  sessionId: SESSION_ID,
  ...more,
});

/**
 * `bcpMode` is the text 'false' and not a boolean, so a plain truth test would take it as on.
 */
const normalService = { bcpMode: 'false', isRewardsEnable: true };
const withSoftToken = { ...normalService, preferredLogin: 'ST' };
const priorityClient = {
  ...normalService,
  communicationType: 'S|CHAT|CALL|MAIL|PRI|C2RM',
  securityConfig: btoa('mock-password-tbl'.repeat(6)),
};
const profile = { icmProfileId: '4100200300400500' };

/**
 * Gives the window in milliseconds and again in seconds. From 06:40Z to 07:30Z the first pair lies
 * 3,000,000 apart and the second 3,000. The times must be ones `Date.parse` can read, or all four
 * values become NaN.
 */
function closed(
  featureName: string,
  featureEndpoint: string,
  [from, to]: readonly [string, string],
  texts: object,
) {
  const [startDate, endDate] = [Date.parse(from), Date.parse(to)];
  return {
    featureName,
    featureEndpoint,
    startDate,
    endDate,
    startDateSecond: startDate / 1000,
    endDateSecond: endDate / 1000,
    responseType: 'EXCEPTION',
    language: 'EN',
    errorCode: '-1900',
    country: 'IN',
    channel: 'DARE',
    ...texts,
  };
}

const DOWN = 'This feature is currently down for scheduled maintenance.';
const downtime = {
  header: 'Scheduled Downtime',
  errorDesc: DOWN,
  footer: 'We regret the inconvenience caused',
};
const plainNotice = { header: DOWN, errorDesc: DOWN };

/**
 * Two of the windows span years and two last an hour or less, so that open and lapsed entries can
 * stand in one list.
 */
const modularMaintenanceList = [
  closed(
    'Investments',
    '/landing/holdings/sections/invest',
    ['2025-07-29T06:40Z', '2028-09-28T17:16:40Z'],
    downtime,
  ),
  closed('Payments', '/landing/payment', ['2025-07-29T06:40Z', '2025-07-29T07:30Z'], downtime),
  closed(
    'Credit card PIN change',
    '/landing/common/sso?targetSystem=cards&targetFunction=changePin',
    ['2025-07-29T06:30Z', '2025-07-29T07:30Z'],
    plainNotice,
  ),
  closed(
    'Relationship manager chat',
    '/landing/servicing/relvo',
    ['2025-07-29T06:30Z', '2028-09-28T17:16:40Z'],
    plainNotice,
  ),
];

/** The data of each operation's answer, by market. */
const ANSWERS: Partial<Record<Market, Record<string, object>>> = {
  in: {
    [INIT_LOGIN]: rsaKeys(COMMON_KEY),
    [LOGIN]: client('Asha', 'Menon', { ...withSoftToken, communicationType: 'D|CHAT' }),
    [CUSTOMER_PROFILE]: profile,
    [SHARED_API_PATHS.MODULAR_MAINTENANCE]: { modularMaintenanceList },
  },
  ae: {
    [INIT_LOGIN]: rsaKeys(COMMON_KEY),
    [LOGIN]: client('Omar', 'Haddad', priorityClient),
    [CUSTOMER_PROFILE]: profile,
  },
  cn: {
    [INIT_LOGIN]: rsaKeys(CHINA_KEY),
    [LOGIN]: client('李明华', '', {
      communicationType: 'S|CHAT|CALL|VIDEO',
      segmentCode: '07',
      identityHash: btoa('mock-identity-hash-of-32-bytes-0'),
    }),
    [LOGOUT]: {
      loginDate: '2026-11-30T10:03:00.000+08:00',
      logoutDate: '2026-11-30T11:04:01.000+08:00',
      duration: 3661,
      eventLogList: [],
    },
  },
  tw: {
    [INIT_LOGIN]: { ...rsaKeys(COMMON_KEY), wcE2EEInfo },
    [LOGIN]: client('林怡君', '', {
      ...withSoftToken,
      userId: 'A123456789',
      communicationType: 'D|C2RM',
      isOTPRequired: false,
      otpTitle: 'TMX Verification',
      pageCheckId: 'page-check-id',
      webId: '5566',
      phoneNum: '091234****',
      isDuplicateLogin: true,
    }),
    [CUSTOMER_PROFILE]: {
      icmProfileId: '',
      communicationType: 'D|C2RM',
      nickName: '怡君',
      lastLoginDate: LAST_LOGIN,
    },
    [DUPLICATE_LOGIN]: {},
  },
  vn: {
    [INIT_LOGIN]: identityProviderKeys(VIETNAM_KEY),
    [LOGIN]: client('Linh', ' Nguyen', { ...withSoftToken, communicationType: 'D|CHAT' }),
  },
  fk: {
    [INIT_LOGIN]: identityProviderKeys(COMMON_KEY),
    [LOGIN]: client('Morgan', 'Reid', {
      communicationType: '',
      customerEBID: '',
      securityCode: '',
      sessionId: '',
      segmentCode: '',
    }),
  },
};

/**
 * Only one market has answers for small businesses; the others come out as an empty table.
 */
const SMALL_BUSINESS_ANSWERS: typeof ANSWERS = {
  hk: {
    [INIT_LOGIN]: rsaKeys(COMMON_KEY),
    [LOGIN]: client('Harbour Trading', '', priorityClient),
    [CUSTOMER_PROFILE]: profile,
  },
};

/**
 * Puts the security base path before each key, so the tables hold bare paths, and wraps the data
 * as a success. A market without a table arrives as undefined and gives an empty object.
 */
const toTable = (answers: Record<string, object> = {}): MockConfig =>
  Object.fromEntries(
    Object.entries(answers).map(([path, data]) => [BASE_PATH.SECURITY + path, succeed(data)]),
  );

/** Retail markets also get the answers of the shared flows. */
export function chooseAnswers(unit: BusinessUnit, market: Market): MockConfig {
  if (unit === BusinessUnit.SME) return toTable(SMALL_BUSINESS_ANSWERS[market]);
  // The login's own table comes last and wins where a shared flow answers the same path.
  return { ...getSharedModuleMockConfig(market), ...toTable(ANSWERS[market]) };
}
