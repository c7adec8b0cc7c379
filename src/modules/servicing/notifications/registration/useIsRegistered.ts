import { useEffect, useEffectEvent, useState } from 'react';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLatestRequest } from '@/services/session/latestRequest';

/** Whether this phone is registered for notices; undefined until it has answered. A failure keeps what is known. */
export function useIsRegistered() {
  const { getRegistrationInfo } = useNotificationServiceSdk();
  const request = useLatestRequest();
  const [isRegistered, setRegistered] = useState<boolean>();

  const readAgain = async (): Promise<void> => {
    const isWanted = request.begin();
    try {
      const record = await getRegistrationInfo();
      if (isWanted()) setRegistered(Boolean(record.isRegistered));
    } catch (error) {
      console.error('[SDK Error] NotificationService SDK Error', describeFailure(error));
      if (isWanted()) setRegistered((known) => known ?? false);
    }
  };

  const readFirst = useEffectEvent(() => void readAgain());
  useEffect(() => readFirst(), []);

  return { isRegistered, readAgain };
}
