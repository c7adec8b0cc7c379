import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useNotificationConfigure } from '../notifications/useNotificationConfigure';
import { type ZvKeyConfig, ZvKeyRegisterStep, type ZvKeyResult, type ZvKeyRun } from './records';
import { useZvKeyProcess } from './useZvKeyProcess';
import { useZvKeyStore } from './useZvKeyStore';

const { Entry, WiFiReminder, SilentVerify, SilentRegister, RequestNotificationPermission, Result } =
  ZvKeyRegisterStep;

/** Where a run stands, and what its screens may do with it. */
export function useZvKeyRun(config: ZvKeyConfig) {
  const [step, setStep] = useState<ZvKeyRegisterStep>(config.requiredSteps[0] ?? ZvKeyRegisterStep.Entry);
  const [isLoading, setIsLoading] = useState(step === SilentVerify);
  const [result, setResult] = useState<ZvKeyResult>();
  const finish = useFinish(config, setIsLoading);

  const goBack = () => {
    if (isLoading) return;
    if (step === WiFiReminder && config.requiredSteps.includes(Entry)) setStep(Entry);
    else void finish(step === Result);
  };

  const run: ZvKeyRun = {
    config,
    setIsLoading,
    showResult: (shown) => {
      setResult(shown);
      setStep(Result);
    },
    changeStep: setStep,
    completeFlow: () => void finish(true),
    goBack,
    failFlow: (failure) => void finish(false, failure),
  };
  useSilentStart(run);

  return { run, step, isLoading, result };
}

/** Ends the run, unless that has happened already. */
function useFinish(config: ZvKeyConfig, setIsLoading: (isLoading: boolean) => void) {
  const { requestNotificationPermission } = useNotificationServiceSdk();
  const { enableNotification } = useNotificationConfigure();
  const [ownNumber] = useState(() => useZvKeyStore.getState().runNumber);
  const isFinishing = useRef(false);

  const askForPermission = async () => {
    try {
      await untilSessionEnds(requestNotificationPermission());
    } catch (error) {
      console.error('Failed to request notification permission', describeFailure(error));
    }
  };

  return async (isSuccess: boolean, failure?: unknown): Promise<void> => {
    if (isFinishing.current) return;
    isFinishing.current = true;
    if (config.requiredSteps.includes(RequestNotificationPermission)) {
      setIsLoading(true);
      await askForPermission();
    }

    const { runNumber, visible, complete, fail } = useZvKeyStore.getState();
    if (runNumber !== ownNumber || !visible) return;
    if (!isSuccess) {
      fail(failure);
      return;
    }
    complete();
    // The client goes on meanwhile.
    enableNotification().catch((error) =>
      console.error('Failed to enable notification', describeFailure(error)),
    );
  };
}

/** Begins by itself when the first step has no screen. */
function useSilentStart(run: ZvKeyRun): void {
  const { t } = useTranslation();
  const { doZvKeyVerify, verifyAndRegister, showFailure } = useZvKeyProcess(run);
  const hasStarted = useRef(false);

  const start = useEffectEvent(async () => {
    const { requiredSteps } = run.config;
    if (requiredSteps[0] !== SilentVerify || hasStarted.current) return;
    hasStarted.current = true;
    if (!requiredSteps.includes(SilentRegister)) {
      await doZvKeyVerify({ isShowResult: true });
    } else if (!(await verifyAndRegister(true))) {
      showFailure(t('shared-modules.error.common.GENERAL_EXCEPTION'));
    }
  });
  useEffect(() => {
    void start();
  }, []);
}
