import type { CreateCredentialRequest } from '../api';
import type { CredentialFormProps } from './credentialForm';
import { usePassKeyParams } from './usePassKeyParams';

/** Builds what stores a new user name with its password. */
export function useCreateCredentialParams({ loginForm }: CredentialFormProps) {
  const { getPassKeyParams } = usePassKeyParams({ loginForm });
  return {
    getCreateCredentialParams: async (securityNonce: string): Promise<CreateCredentialRequest> => {
      const request = await getPassKeyParams(securityNonce);
      const username = loginForm.getValues('username') ?? '';
      return { ...request, username, confirmPassword: request.password };
    },
  };
}
