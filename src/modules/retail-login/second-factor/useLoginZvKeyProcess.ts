import { useNotificationConfigure } from '@/modules/shared/notifications/useNotificationConfigure';
import type { ZvKeyConfig } from '@/modules/shared/zv-key/records';
import { useZvKey } from '@/modules/shared/zv-key/useZvKey';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { insistOnData, isAbandoned } from '../log-in/useLoginPost';
import { useStepFailure } from '../log-in/useStepFailure';
import { useLoginSettings } from '../useLoginSettings';

/** Binds the phone to the account, where the market asks for that and it is not bound yet. */
export function useLoginZvKeyProcess() {
  const { isOn } = useLoginSettings();
  const { getZvKeyStatus, doZvKeyRegister } = useZvKey();
  const { syncPushToken } = useNotificationConfigure();
  const stopWithDialog = useStepFailure();

  const fetchStatus = async () => {
    const status = await getZvKeyStatus();
    insistOnData(status);
    return status;
  };

  /** When the client himself has ended it, no cause needs to be told. */
  const register = (status: ZvKeyConfig) =>
    untilSessionEnds(doZvKeyRegister(status)).catch((error) => stopWithDialog(error?.cause));

  const handleZvKey = async (): Promise<void> => {
    if (!isOn('enableZvKey')) return;
    const status = await fetchStatus().catch(stopWithDialog);
    if (status.requiredSteps?.length) await register(status);
    await syncPushToken().catch((error) => {
      if (!isAbandoned(error)) console.error('Failed to sync push token:', describeFailure(error));
    });
  };

  return { handleZvKey };
}
