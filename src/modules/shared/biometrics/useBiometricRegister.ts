import { useTranslation } from 'react-i18next';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { isFields } from '@/services/unknownValues';
import { bindToSession } from './bindToSession';
import { type ConfigureRequest, useConfigurePreLogin } from './biometricCalls';
import { savePhoneRegistration } from './phoneRegistration';
import {
  BIOMETRIC_API_ERROR_CODE,
  BiometricDisableType,
  BiometricError,
  BiometricRegisterStatus,
} from './records';
import { useAccessSeedStore } from './useAccessSeedStore';
import { useBiometricDisable } from './useBiometricDisable';
import { useBiometricError } from './useBiometricError';
import { useBiometricNotice } from './useBiometricNotice';
import { namesRegistration, useBiometricStatus } from './useBiometricStatus';
import { useBiometricTerms } from './useBiometricTerms';

/** Enrols this phone for biometric log-in. */
export function useBiometricRegister() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.biometric' });
  const { getType, getAccessSeed, loadInfo, clearLoginToken } = useBiometricSdk();
  const { get } = useBiometricStatus();
  const { acceptTerms } = useBiometricTerms();
  const { showUserAuthorizeNotice } = useBiometricNotice();
  const { disable } = useBiometricDisable();
  const { handleBiometricError } = useBiometricError();
  const configurePreLogin = useConfigurePreLogin();

  const configure = async (request: ConfigureRequest) => {
    try {
      return await configurePreLogin(request);
    } catch (failure) {
      const isLimit =
        isFields(failure) && failure.code === BIOMETRIC_API_ERROR_CODE.ERR_PRE_LOGIN_EXCEED_DEVICE_LIMIT;
      throw isLimit ? BiometricError.MAX_LIMIT : failure;
    }
  };

  const enrol = async (userId: string, identifier: string, securityNonce?: string): Promise<void> => {
    const within = bindToSession();

    const biometricType = await within(getType());
    if ((await within(get())) === BiometricRegisterStatus.ENABLE) throw BiometricError.UNKNOWN;
    await within(acceptTerms());
    const isAuthorized = await within(showUserAuthorizeNotice().catch(() => false));
    if (!isAuthorized) throw BiometricError.AUTHORIZE_CANCEL;

    await within(clearLoginToken());
    const seed = await within(
      getAccessSeed({ reasonText: t('localized-reason'), cancelText: t('localized-cancel') }),
    );
    useAccessSeedStore.getState().setAccessSeed(seed);

    const former = await within(loadInfo());
    const registered = namesRegistration(former)
      ? { userId: former.userId, identifier: former.deviceIdentifier }
      : undefined;
    if (registered) {
      await within(
        disable(registered).catch((failure) =>
          console.error('The former biometric registration may remain:', describeFailure(failure)),
        ),
      );
    }

    const request: ConfigureRequest = {
      userId,
      identifier,
      encryptFlag: 'Y',
      ...(securityNonce !== undefined && { securityNonce }),
      biometricType,
    };
    const answer = await within(configure(request)).catch(async (failure) => {
      if (failure !== BiometricError.MAX_LIMIT) throw failure;
      const detachesOthers = await within(handleBiometricError(failure));
      if (!detachesOthers) throw BiometricError.CANCEL_DETACH_ALL;
      await within(disable({ ...(registered ?? { userId, identifier }), type: BiometricDisableType.RESET }));
      return within(configure(request));
    });

    const { userId: registeredUserId = '', key: token = '' } = answer?.preLogin ?? {};
    try {
      await savePhoneRegistration({ userId: registeredUserId, deviceIdentifier: identifier, token }, seed);
    } catch (error) {
      console.error('The phone could not keep its biometric registration:', describeFailure(error));
      throw BiometricError.REGISTER_FAIL;
    }
  };

  /**
   * Fails with a `BiometricError`, the back end's error record or a failure of the bridge. A client who cancels the
   * second factor, or whose session ends, has withdrawn his authorisation.
   */
  const register = async (userId: string, identifier: string, securityNonce?: string): Promise<void> => {
    try {
      await enrol(userId, identifier, securityNonce);
    } catch (failure) {
      throw failure ?? BiometricError.AUTHORIZE_CANCEL;
    }
  };

  return { register };
}
