import { RsaEncryptUtils } from '@/services/crypto/RsaEncryptUtils';
import { type MfaMeta, readText, type VerificationConfig } from './records';

/** The code as the header of the repeated call carries it: as typed, or encrypted when the back end sent a key. */
export async function createCodeHeader(code: string, meta: MfaMeta = {}): Promise<string> {
  const modulus = readText(meta.modulus);
  const exponent = readText(meta.exponent);
  if (!modulus || !exponent) return code;

  const text = `${code}_-_${readText(meta.base64Challenge)}`;
  const smsOtp = {
    otpSn: readText(meta.otpSn),
    encOtp: await RsaEncryptUtils.rsaEncryptWithModAndExp(text, modulus, exponent, '', true),
    purpose: readText(meta.purpose).trim() ? readText(meta.purpose) : '1',
    keyIndex: readText(meta.keyIndex),
  };
  return JSON.stringify({ smsOtp });
}

const HEADER_NAME = /^[\w!#$%&'*+.^`|~-]+$/;
/** What browsers send: Latin letters and signs on one line. */
const HEADER_TEXT = /^[\t\x20-\x7e\xa0-\xff]+$/;

/** The additional fields that can travel as headers; a title in Chinese, for example, can't. */
export function toHeaders(
  additionalField: VerificationConfig['additionalField'] = {},
): Record<string, string> {
  return Object.fromEntries(
    Object.entries(additionalField)
      .map(([name, value]) => [name, readText(value)] as const)
      .filter(([name, text]) => HEADER_NAME.test(name) && HEADER_TEXT.test(text)),
  );
}
