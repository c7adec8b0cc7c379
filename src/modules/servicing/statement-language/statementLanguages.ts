import { Market } from '@/services/environment/environment';
import type { ServicingOtpDetails } from '../one-time-password/otpRules';

const StatementLanguageCode = { SimplifiedChinese: 'S', TraditionalChinese: 'T', English: 'E' } as const;
export const statementLanguageCodes = Object.values(StatementLanguageCode);

export const StatementLanguageErrorCode = {
  SEC_OTP_REQUIRED: 'ERR_SEC_OTP_REQUIRED',
  SEC_OTP_INVALID: 'ERR_SEC_OTP_INVALID_REQUEST',
  SEC_INVALID_NONCE: 'ERR_SEC_INVALID_SECURITY_NONCE',
} as const;

export const StatementLanguageRoute = { success: '/statement-language/success' } as const;

export interface StatementLanguageCif {
  cifNumber: string;
  investmentCentre: string;
  statementLanguage?: string;
}

/** The language of each CIF, by its key. */
export type LanguageSelections = Readonly<Record<string, string | undefined>>;

export const toCifKey = ({ investmentCentre, cifNumber }: StatementLanguageCif) =>
  investmentCentre + cifNumber;

/** Jersey writes its statements in English only. A CIF without its centre or number can't be changed. */
export const hasChoiceOfLanguage = (cif: Partial<StatementLanguageCif>): cif is StatementLanguageCif =>
  Boolean(cif.cifNumber && cif.investmentCentre) && cif.investmentCentre?.toLowerCase() !== Market.JE;

/** The change of a client's details that changes nothing. */
export const emptyPersonalDetailUpdate = {
  advicePaperRegistrationList: [],
  advicePaperUnregistrationList: [],
  email: null,
  homeNumber: null,
  mailingAddress1: null,
  mailingAddress2: null,
  mailingAddress3: null,
  mobileNumber: null,
  paperRegistrationList: [],
  paperUnregistrationList: [],
  residentialAddress1: null,
  residentialAddress2: null,
  residentialAddress3: null,
  workNumber: null,
};

export function buildStatementLanguageRequest(
  selections: LanguageSelections,
  { otpToken, otpId, nonce }: ServicingOtpDetails,
) {
  const listKeys = (code: string) => Object.keys(selections).filter((key) => selections[key] === code);
  return {
    stmtLanguageSC: listKeys(StatementLanguageCode.SimplifiedChinese),
    stmtLanguageTC: listKeys(StatementLanguageCode.TraditionalChinese),
    stmtLanguageEN: listKeys(StatementLanguageCode.English),
    otpToken,
    otpId,
    ...(nonce ? { nonce } : {}),
  };
}

export type StatementLanguageRequest = ReturnType<typeof buildStatementLanguageRequest>;
