import { useEffect, useEffectEvent, useState } from 'react';
import type { FidoRequest } from '@/services/bridge/records';
import { useWebCommSdk } from '@/services/bridge/useWebCommSdk';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { describeFailure } from '@/services/logging/describeFailure';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useRestContext } from '@/services/session/useRestContext';

/** Whether biometrics stand in for the key's PIN. The phone knows better than the back end, and is asked at once. */
export function useFidoSwitch(isOnAtFirst: boolean) {
  const { getFidoStatus, fidoRegistration, fidoDeregistration } = useWebCommSdk();
  const { getExpBaseUrl } = useBaseUrl();
  const { getRestRequestHeader } = useRestContext();
  const { isRunning: isBusy, run } = useOneAtATime();
  const [isOn, setOn] = useState(isOnAtFirst);

  const askPhone = (failureLine: string, step: (request: FidoRequest) => Promise<boolean>) =>
    run(async () => {
      try {
        setOn(await step({ expBaseUrl: getExpBaseUrl(false), expHeader: getRestRequestHeader() }));
      } catch (error) {
        console.error(failureLine, describeFailure(error));
      }
    });

  const read = useEffectEvent(() => void askPhone('FIDO status sync error:', getFidoStatus));
  useEffect(() => read(), []);

  const toggle = () =>
    askPhone('FIDO switch error:', async (request) => {
      await (isOn ? fidoDeregistration : fidoRegistration)(request);
      return !isOn;
    });

  return { isOn, isBusy, toggle };
}
