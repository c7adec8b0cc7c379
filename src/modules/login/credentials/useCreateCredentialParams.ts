import type { CreateCredentialRequest } from '../api';
import type { CredentialValues } from './credentialForm';
import { usePassKeyParams } from './usePassKeyParams';

/** Builds what stores a new user name with its password. */
export function useCreateCredentialParams() {
  const { getPassKeyParams } = usePassKeyParams();
  return {
    getCreateCredentialParams: async (
      values: CredentialValues,
      securityNonce: string,
    ): Promise<CreateCredentialRequest> => {
      const request = await getPassKeyParams(values, securityNonce);
      return { ...request, username: values.username ?? '', confirmPassword: request.password };
    },
  };
}
