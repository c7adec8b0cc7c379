import { useTranslation } from 'react-i18next';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { ServiceError } from '@/services/http/records';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { DXA_API_PATHS, type DxaLoginResponse, type DxaRegistrationLoginRequest } from '../api';
import { useDxaBiometricLoginStore } from '../stores/useDxaBiometricLoginStore';
import { getRegistrationErrorMessages, LOGIN_ATTEMPT_FAILED } from './loginErrorTexts';
import { useDxaInitLogin } from './useDxaInitLogin';
import { useDxaInitRmLogin } from './useDxaInitRmLogin';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useOpeningCall } from './useOpeningCall';

const MAX_DEVICE_COUNT = 'ERR_SEC_MAX_DEVICE_COUNT_TOUCH_ID';

/** The log-in that registers a phone for biometric log-in: it asks for a device token and opens no session. */
export function useDxaRegistrationLogin({ loginForm }: { loginForm?: { reset: () => void } }) {
  const { t } = useTranslation();
  const { isAndroidNative } = useDeviceInfo();
  const { showGenericDialog } = useGenericDialog();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const { showLoginRefusal, showIncompleteAnswer } = useDxaLoginErrors();
  const form = loginForm && { resetFields: () => loginForm.reset() };
  const { executeInitLogin } = useDxaInitLogin({ loginForm: form });
  const { executeInitRMLogin } = useDxaInitRmLogin({ loginForm: form });

  /** Leaves the client on the page, where he may try again. */
  const showNotice = (title: string, content: string) =>
    showGenericDialog({
      icon: <DxaErrorIllustration width={240} height={240} />,
      title: t(title),
      content: t(content),
      parseTextAsHTML: true,
      actions: [{ label: t('error.common.error-modal.action.ok'), type: 'lightPrimary', onClick: () => {} }],
    });

  const showRefusal = (code?: string): void => {
    if (code === MAX_DEVICE_COUNT) {
      const method = isAndroidNative ? 'fingerprint' : 'face-id';
      showNotice('error.common.ERR_SEC_MAX_DEVICE_COUNT_TITLE', `biometric.error.max-device-count.${method}`);
    } else if (code === LOGIN_ATTEMPT_FAILED) {
      const key = 'error.common.ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED';
      showNotice(`${key}_TITLE`, `${key}_CONTENT`);
    } else {
      showLoginRefusal(code, getRegistrationErrorMessages(isRMUser));
    }
  };

  const open = useOpeningCall<DxaLoginResponse | undefined, DxaRegistrationLoginRequest>(
    isRMUser ? DXA_API_PATHS.RM_LOGIN : DXA_API_PATHS.LOGIN,
    { onRefused: showRefusal },
  );

  const executeRegistrationBiometricLogin = async (request: DxaRegistrationLoginRequest) => {
    const response = await open(request, request.userId);
    const { sessionNonce, deviceToken } = response.data.data.responseBody ?? {};
    if (!sessionNonce || !deviceToken) {
      showIncompleteAnswer();
      throw new ServiceError('LOGIN_ANSWER_INCOMPLETE');
    }
    const { userId, deviceId } = request;
    useDxaRequestHeaderStore.getState().setSessionNonce(sessionNonce);
    useDxaBiometricLoginStore.getState().setBiometricLoginInfo({ userId, deviceId, deviceToken });
    return response;
  };

  return { executeRegistrationBiometricLogin, executeInitLogin, executeInitRMLogin };
}
