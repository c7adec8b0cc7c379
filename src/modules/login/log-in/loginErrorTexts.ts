/**
 * The texts of a refused log-in, by the back end's code: the stem of the keys "error.common.<stem>" and
 * "error.common.<stem>_TITLE". Codes without a row get the general texts.
 */
export type LoginErrorTexts = ReadonlyMap<string, string>;

export const GENERAL_EXCEPTION = 'GENERAL_EXCEPTION';
export const LOGIN_ATTEMPT_FAILED = 'ERR_QBT_LOGIN_ATTEMPT_FAILED';
export const NO_MANAGER_ACCESS = 'ERR_QBT_RM_PSID_NO_DXO_ACCESS';

/** The client may choose a new password at once. */
export const DXA_FORGOT_ACTION_ERRORS: ReadonlySet<string | undefined> = new Set([
  'ERR_SEC_USER_ROLE_NOT_FOUND',
  'ERR_SEC_INVALID_CREDENTIALS',
  'ERR_SEC_LOGIN_FAILED',
  'ERR_QBT_LOGIN_ACCOUNT_LOCKED',
]);

const underOwnName = (...codes: string[]) => codes.map((code) => [code, code] as const);

export const DXA_ACCOUNT_ERROR_MESSAGES: LoginErrorTexts = new Map(
  underOwnName(
    LOGIN_ATTEMPT_FAILED,
    'ERR_QBT_LOGIN_ACCOUNT_LOCKED',
    'ERR_QBT_LOGIN_INVALID_USER_ID',
    'ERR_QBT_LOGIN_USE_PSID',
    NO_MANAGER_ACCESS,
    'ERR_QBT_RM_LOGIN_INVALID_USER_ID',
    'ERR_QBT_RM_LOGIN_ATTEMPT_FAILED',
    'ERR_SEC_INVALID_USER_CONTEXT',
  ),
);

const BANK_ID_TEXTS = ['ERR_QBT_LOGIN_INVALID_USER_ID', 'RM.ERR_QBT_LOGIN_INVALID_USER_ID'] as const;

export const MANAGER_ERROR_MESSAGES: LoginErrorTexts = new Map([
  ...underOwnName(LOGIN_ATTEMPT_FAILED, 'ERR_QBT_LOGIN_ACCOUNT_LOCKED', NO_MANAGER_ACCESS),
  BANK_ID_TEXTS,
]);

export const MANAGER_SSO_ERROR_MESSAGES: LoginErrorTexts = new Map(underOwnName(NO_MANAGER_ACCESS));

/** For the log-in that registers a phone: it serves clients and managers alike. */
export const getRegistrationErrorMessages = (isManager: boolean): LoginErrorTexts =>
  isManager ? new Map([...DXA_ACCOUNT_ERROR_MESSAGES, BANK_ID_TEXTS]) : DXA_ACCOUNT_ERROR_MESSAGES;
