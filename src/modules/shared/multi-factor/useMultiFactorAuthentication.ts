import { useMemo } from 'react';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import type { RestError, SecondFactorProof } from '@/services/http/records';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { isFields } from '@/services/unknownValues';
import {
  MfaCodeField,
  MfaCodeType,
  MfaFormType,
  OtpType,
  readVerificationConfig,
  type VerificationConfig,
} from './records';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

const { open, close, verificationForbidden } = useMultiFactorFormStore.getState();

/** What the features ask of the client themselves. Each fails with no value when the client cancels. */
const directPrompts = {
  /** Asks for a one-time password that was already sent, and has the back end check it. */
  requestMultiFactorVerification: (verificationConfig: VerificationConfig): Promise<SecondFactorProof> =>
    new Promise((onSuccess, onError) => {
      open({ formType: MfaFormType.VERIFY_OTP, verificationConfig }, { onSuccess, onError });
    }),

  /** Asks for the last characters of an identity number, and has the back end check them. */
  requestIdentityVerification: (verificationConfig: VerificationConfig): Promise<SecondFactorProof> =>
    new Promise((onSuccess, onError) => {
      open({ formType: MfaFormType.VERIFY_IDENTITY, verificationConfig }, { onSuccess, onError });
    }),

  /** Asks for the one-time password of a log-in at the identity provider, and raises the token with it. */
  requestMultiFactorIDPVerification: ({ additionalField }: VerificationConfig): Promise<void> =>
    new Promise((resolve, onError) => {
      const meta = isFields(additionalField?.meta) ? additionalField.meta : undefined;
      const verificationConfig = { ...readVerificationConfig(meta), type: OtpType.IDP_SMS };
      open(
        { formType: MfaFormType.IDP_AUTH, meta, verificationConfig },
        { onSuccess: () => resolve(), onError },
      );
    }),
};

/** The prompts for a second factor. The operations are the same at every drawing. */
export function useMultiFactorAuthentication() {
  const { multiFactorValidation } = useSoftTokenSdk();

  return useMemo(() => {
    const askSoftToken = async (): Promise<SecondFactorProof> => {
      // Nobody tells the phone's own prompt that the session has ended.
      const value = await untilSessionEnds(multiFactorValidation());
      return value ? { field: MfaCodeField[MfaCodeType.CSL_ST_REQUIRED], value } : Promise.reject(value);
    };

    /** Gets what a call needs that the back end refused with this error; fails with the error when that is unknown. */
    const requestMultiFactorCode = (error: RestError): Promise<SecondFactorProof> => {
      switch (error.code) {
        case MfaCodeType.EAPI_OTP_REQUIRED:
        case MfaCodeType.EAPI_OTP_TOKEN_INVALID:
        case MfaCodeType.EAPI_OTP_EXPIRED:
          return new Promise((onSuccess, onError) => {
            verificationForbidden({ error }, { onSuccess, onError });
          });
        case MfaCodeType.CSL_ST_REQUIRED:
          return askSoftToken();
        default:
          close();
          return Promise.reject(error);
      }
    };

    return { ...directPrompts, requestMultiFactorCode };
  }, [multiFactorValidation]);
}
