/*
 * Turns the entered code into the proof for whichever prompt the form store holds. Three form
 * types make a back-end call of their own and answer only once it has succeeded; the others make
 * none here and pack the code into a header for the refused call. Nothing is caught, so a failed
 * call or encryption rejects the returned promise.
 */
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import type { SecondFactorProof } from '@/services/http/records';
import { useEncrypt } from '../change-credential/useEncrypt';
import { createCodeHeader, toHeaders } from './codeHeader';
import { useTokenElevation, useValidateIdentity, useValidateOtp } from './promptCalls';
import { MfaCodeField, MfaFormType, readText } from './records';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

const NO_HEADER = { field: '', value: '' };

/** Gives what answers the open prompt once the client has entered the code; fails when the code is refused. */
export function usePromptAnswer(): (code: string) => Promise<SecondFactorProof> {
  const { executeValidateOtp } = useValidateOtp();
  const { executeValidateIdentity } = useValidateIdentity();
  const { executeTokenElevation } = useTokenElevation();
  const { handleRsaEncryption } = useEncrypt();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();

  return async (code) => {
    // Read once, before the first await, so that the answer is built from one prompt even if
    // another takes its place meanwhile.
    const { formType, codeType, meta, verificationConfig } = useMultiFactorFormStore.getState();
    const { type, additionalField } = verificationConfig;

    switch (formType) {
      case MfaFormType.VERIFY_OTP: {
        const validated = await executeValidateOtp({ type, ...additionalField });
        return { ...NO_HEADER, additionalField: validated?.additionalField };
      }
      case MfaFormType.VERIFY_IDENTITY:
        await executeValidateIdentity({ uniqueId: code });
        return NO_HEADER;
      case MfaFormType.IDP_AUTH: {
        // Prefix and code are joined by a hyphen before encryption: AB and 123456 become
        // AB-123456. This must be awaited before the config is read, or the nonce sent would not
        // be the one fetched for this password.
        const password = await handleRsaEncryption(`${readText(meta?.otpPrefix)}-${code}`);
        // The encryption fetched this nonce.
        const { nonce: securityNonce } = getRsaEncryptionConfig();
        await executeTokenElevation({
          securityNonce,
          auth_means: 'sms_otp',
          grant_type: 'password',
          password,
        });
        return NO_HEADER;
      }
      // A step-up ends here, since verificationForbidden opens the form with GET_MFA_CODE. The
      // repeated call is what tests the code.
      default:
        return {
          field: MfaCodeField[codeType],
          value: await createCodeHeader(code, meta),
          additionalField: toHeaders(additionalField),
        };
    }
  };
}
