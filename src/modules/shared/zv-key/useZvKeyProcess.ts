import { useTranslation } from 'react-i18next';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useWebCommSdk } from '@/services/bridge/useWebCommSdk';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { useBiometricDisable } from '../biometrics/useBiometricDisable';
import { type ZvKeyConfig, ZvKeyRegisterStep, type ZvKeyRun } from './records';

const REGISTERED = '0000';

/** What the back end found out about the client; the registration needs both. */
export interface Verification {
  pageCheckId?: string;
  phoneNum?: string;
}

/** The two operations of a run: the back end verifies the client, then the phone registers its key. */
export function useZvKeyProcess({
  config,
  setIsLoading,
  showResult,
  changeStep,
  completeFlow,
  failFlow,
}: ZvKeyRun) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.zv-key.result' });
  const { getPath } = useApiPath();
  const { getExpBaseUrl } = useBaseUrl();
  const { zvKeyRegistration } = useWebCommSdk();
  const withdrawBiometrics = useBiometricWithdrawal(config);
  const { mutateAsync: verify } = useRestPost<Verification | undefined>({
    endpoint: getPath(BASE_PATH.REGISTRATION, SHARED_API_PATHS.ZV_KEY_VERIFY),
  });

  const showSuccess = () =>
    showResult({
      isSuccess: true,
      title: t('good-to-go-result.title'),
      content: t('good-to-go-result.content'),
      ctas: [{ label: t('good-to-go-result.action.done'), onClick: completeFlow }],
    });

  const showFailure = (content: string, canRetry = false) => {
    const tryAgain = {
      label: t('action.try-again'),
      onClick: () => changeStep(ZvKeyRegisterStep.WiFiReminder),
    };
    showResult({
      isSuccess: false,
      title: t('default-error-title'),
      content,
      ctas: [{ label: t('action.verify-later'), onClick: completeFlow }, ...(canRetry ? [tryAgain] : [])],
    });
  };

  /** Gives nothing after a failure, which ends the run. */
  const doZvKeyVerify = async ({
    isShowResult,
  }: {
    isShowResult: boolean;
  }): Promise<Verification | undefined> => {
    setIsLoading(true);
    try {
      const verification = (await verify()).data.data;
      if (!verification) throw new Error('The answer says nothing of the client');
      await withdrawBiometrics();
      if (isShowResult) showSuccess();
      return verification;
    } catch (error) {
      console.error('ZV key verify failed:', describeFailure(error));
      failFlow(error);
      return undefined;
    } finally {
      setIsLoading(false);
    }
  };

  const doZvKeyRegister = async (
    phoneNumber: string,
    pageCheckId: string,
    skipMID: boolean,
  ): Promise<void> => {
    setIsLoading(true);
    try {
      const { returnCode, returnMsg, enableReTry } = await untilSessionEnds(
        zvKeyRegistration({
          expBaseUrl: getExpBaseUrl(),
          expHeader: useRestRequestHeaderStore.getState().getRestRequestHeader(),
          phoneNumber,
          pageCheckId,
          userId: useUserContextStore.getState().getUserCommonContext().userId ?? '',
          skipMID,
        }),
      );
      if (returnCode === REGISTERED) showSuccess();
      else showFailure(returnMsg, enableReTry);
    } catch (error) {
      console.error('ZV key register failed:', describeFailure(error));
      failFlow(error);
    } finally {
      setIsLoading(false);
    }
  };

  /** Verifies, then registers when the answer has what that takes. False when it has not. */
  const verifyAndRegister = async (skipMID: boolean): Promise<boolean> => {
    const verification = await doZvKeyVerify({ isShowResult: false });
    if (!verification) return true;
    const { phoneNum, pageCheckId } = verification;
    if (!phoneNum || !pageCheckId) return false;
    await doZvKeyRegister(phoneNum, pageCheckId, skipMID);
    return true;
  };

  return { doZvKeyVerify, verifyAndRegister, showFailure };
}

/** A phone that is newly verified loses its biometric log-in, which was set up by whoever had it before. */
function useBiometricWithdrawal({ isZvKeyVerified }: ZvKeyConfig) {
  const { loadInfo } = useBiometricSdk();
  const { disable } = useBiometricDisable();

  return async (): Promise<void> => {
    if (isZvKeyVerified) return;
    try {
      const { registerStatus, userId, deviceIdentifier } = await untilSessionEnds(loadInfo());
      if (registerStatus) await disable({ userId: userId ?? '', identifier: deviceIdentifier });
    } catch (error) {
      console.error('Failed to disable biometric after ZV key verification:', describeFailure(error));
    }
  };
}
