import { type CreateCredentialRequest, DXA_API_PATHS } from '../api';
import { DxaRegistrationErrorCode, useDxaCredentialErrorDialog } from '../common/useDxaCredentialErrorDialog';
import { useDxaInitLogin } from '../log-in/useDxaInitLogin';
import { useLoginCall } from '../log-in/useLoginCall';
import type { CredentialFormProps } from './credentialForm';
import { REFUSED_PASSWORDS } from './useDxaUpdatePassword';

const TAKEN_USER_NAME = Object.values(DxaRegistrationErrorCode);

/** The same for a new user name with its password. */
export const REFUSED_CREDENTIALS = [...REFUSED_PASSWORDS, ...TAKEN_USER_NAME];

/** Fetches the key for a new password, and has a new user name and password stored. Every failure is shown here. */
export function useDxaCreateCredential({ loginForm }: CredentialFormProps) {
  const { showRefusal } = useDxaCredentialErrorDialog();
  const form = { resetFields: loginForm.resetForm };
  const { executeInitLogin, initLoginLoading } = useDxaInitLogin({
    loginForm: form,
    onRefused: (code) => showRefusal(code, TAKEN_USER_NAME),
  });
  const { mutateAsync, isLoading } = useLoginCall<unknown, CreateCredentialRequest>(
    DXA_API_PATHS.CREATE_CREDENTIAL,
    {
      loginForm: form,
      onRefused: (code) => showRefusal(code, REFUSED_CREDENTIALS),
    },
  );

  return {
    executeInitLogin,
    initLoginLoading,
    executeCreateCredential: mutateAsync,
    createCredentialLoading: isLoading,
  };
}
