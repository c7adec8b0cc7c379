import { useTranslation } from 'react-i18next';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { DXA_API_PATHS, type RegisterCheckRequest, type RegisterCheckResponse } from '../api';
import { useDxaForgotCredentialErrorDialog } from './useDxaForgotCredentialErrorDialog';

const UNSAFE_DEVICE = 'ERR_TMX_SEC_FAILED_FORGOT_USERNAME';

/** Has the back end check who signs up or has forgotten his user name. Every failure is shown here. */
export function useDxaRegisterCheck() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showPoorInternetError } = usePoorInternetError();
  const { showTMXDetailsError, showGeneralExceptionError } = useDxaForgotCredentialErrorDialog();

  const { mutateAsync, isLoading } = useDxaMutation<RegisterCheckResponse | null, RegisterCheckRequest>(
    { endpoint: DXA_API_PATHS.REGISTER_CHECK },
    {
      onPoorInternet: showPoorInternetError,
      onError: (error) => {
        console.error(`[REST API Error]: ${DXA_API_PATHS.REGISTER_CHECK}`, describeFailure(error));
        if (error.code === UNSAFE_DEVICE) showTMXDetailsError(t(UNSAFE_DEVICE), t(`${UNSAFE_DEVICE}_TITLE`));
        else showGeneralExceptionError();
      },
    },
  );

  return { executeRegisterCheck: mutateAsync, registerCheckLoading: isLoading };
}
