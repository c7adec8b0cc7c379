import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import type { WithLoginForm } from '../form/useFormInstance';
import { useInitLogin } from '../log-in/useInitLogin';
import { useMultiFactor } from '../second-factor/useMultiFactor';
import { useRedirect } from '../useRedirect';
import { useManualLogin } from './useManualLogin';
import { useManualLoginParams } from './useManualLoginParams';

/** The log-in of a wide browser window: of the phone's further steps it has only the one-time password. */
export function useHandleOnlineBankingLogin({ loginForm }: Required<WithLoginForm>) {
  const { executeInitLogin } = useInitLogin({ loginForm });
  const { getManualLoginParams } = useManualLoginParams({ loginForm });
  const { executeManualLogin } = useManualLogin({ loginForm });
  const { handleSMSMultiFactor } = useMultiFactor();
  const { handleMfaRedirect } = useRedirect();

  const handleOnlineBankingLogin = async (): Promise<void> => {
    const credentials = { ...loginForm.getValues() };
    await executeInitLogin();
    const response = await executeManualLogin(await getManualLoginParams(credentials));
    await bindToSession()(handleSMSMultiFactor(response));
    handleMfaRedirect(false);
  };

  return { handleOnlineBankingLogin };
}
