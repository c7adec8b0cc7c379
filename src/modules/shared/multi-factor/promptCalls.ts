import { useApiPath } from '@/services/http/useApiPath';
import { useRestFormPost } from '@/services/http/useRestFormPost';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { MfaCodeField, MfaCodeType } from './records';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

/** The form shows the refusals of its own calls; none of them may start a further prompt in it. */
const options = { skipForbiddenErrorHandler: true, onError: () => {} };

function useSecurityPost<Data, Body>(operationPath: string, headers?: Record<string, string>) {
  const { getPath } = useApiPath();
  const endpoint = getPath(BASE_PATH.SECURITY, operationPath);
  return useRestPost<Data, Body>({ endpoint, headers }, options).mutateAsync;
}

/** Fails unless the back end says that the proof is right: an answer that says nothing is no proof. */
function useProofCheck<Data, Body>(operationPath: string, headers?: Record<string, string>) {
  const post = useSecurityPost<Data, Body>(operationPath, headers);
  return async (body: Body): Promise<Data> => {
    const response = await post(body);
    if (!response.data.isSuccess) throw response;
    return response.data.data;
  };
}

interface ValidatedOtp {
  additionalField?: Record<string, string>;
}

/** Has the back end check the code that stands in the form. */
export function useValidateOtp() {
  const code = useMultiFactorFormStore(({ pin }) => pin);
  const headers = { [MfaCodeField[MfaCodeType.EAPI_OTP_REQUIRED]]: code };
  return {
    executeValidateOtp: useProofCheck<ValidatedOtp | undefined, Record<string, unknown>>(
      SHARED_API_PATHS.VALIDATE_OTP,
      headers,
    ),
  };
}

export function useValidateIdentity() {
  return {
    executeValidateIdentity: useProofCheck<unknown, { uniqueId: string }>(
      SHARED_API_PATHS.IDENTITY_VALIDATION,
    ),
  };
}

interface ResentOtp {
  /** Holds new facts about the code in its `meta`, or is itself new additional fields. */
  additionalField?: Record<string, unknown>;
}

export function useResendOtp() {
  const post = useSecurityPost<ResentOtp | undefined, { type?: string }>(SHARED_API_PATHS.RESEND_OTP);
  return { executeResendOtp: async (body: { type?: string }) => (await post(body)).data.data };
}

/** Exchanges the proof of a second factor for a token of a higher level. */
export function useTokenElevation() {
  const { getPath } = useApiPath();
  const endpoint = getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.AUTH_TOKEN);
  const { mutateAsync } = useRestFormPost({ endpoint, skipDataStatusCheck: false }, options);
  return {
    executeTokenElevation: async (request: Record<string, string>) => (await mutateAsync(request)).data.data,
  };
}
