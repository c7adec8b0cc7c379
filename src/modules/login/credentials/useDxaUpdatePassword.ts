import { DXA_API_PATHS, type UpdatePasswordRequest } from '../api';
import { useDxaCredentialErrorDialog } from '../common/useDxaCredentialErrorDialog';
import { useLoginCall } from '../log-in/useLoginCall';
import type { CredentialFormProps } from './credentialForm';

/** Codes of passwords that the bank does not take, each with texts of its own. */
export const REFUSED_PASSWORDS = [
  'ERR_DXO_TEMPPWD_NEWPWD_SAME',
  'ERR_DXO_OLD_PWD_FAIL',
  'ERR_DXO_PWD_RESTRICTED',
  'ERR_FORGOT_PWD_INVALID_INPUT',
];

/** Has a forgotten password replaced. Every failure is shown here. */
export function useDxaUpdatePassword({ loginForm }: CredentialFormProps) {
  const { showRefusal } = useDxaCredentialErrorDialog();
  const { mutateAsync, isLoading } = useLoginCall<unknown, UpdatePasswordRequest>(
    DXA_API_PATHS.UPDATE_PASSWORD,
    {
      loginForm: { resetFields: loginForm.resetForm },
      onRefused: (code) => showRefusal(code, REFUSED_PASSWORDS),
    },
  );
  return { executeCreatePassKey: mutateAsync, createPassKeyLoading: isLoading };
}
