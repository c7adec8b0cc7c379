/*
 * Chains preparation, parameters, log-in and the shared steps after it, each waiting for the one
 * before. Nothing is caught here, so a rejection from any of them skips the rest and reaches the
 * caller.
 */
import { useRedirectPrerequisite } from '../after-password/useRedirectPrerequisite';
import type { WithLoginForm } from '../form/useFormInstance';
import { LoginType } from '../log-in/records';
import { useLoginPreparation } from '../log-in/useLoginPreparation';
import { useManualLogin } from './useManualLogin';
import { useManualLoginParams } from './useManualLoginParams';

/** The phone's log-in by password or passcode, from the form to the landing. */
export function useHandleManualLogin({ loginForm }: Required<WithLoginForm>) {
  const prepare = useLoginPreparation({ loginForm });
  const { getManualLoginParams } = useManualLoginParams({ loginForm });
  const { executeManualLogin } = useManualLogin({ loginForm });
  const { handleRedirectPrerequisite } = useRedirectPrerequisite();

  const handleManualLogin = async (profiling: Promise<void>): Promise<void> => {
    // Copied before the first wait, so that changes to the form during the preparation do not
    // alter what is sent.
    const credentials = { ...loginForm.getValues() };
    await prepare(profiling);
    const response = await executeManualLogin(await getManualLoginParams(credentials));
    await handleRedirectPrerequisite(response, LoginType.USERNAME);
  };

  return { handleManualLogin };
}
