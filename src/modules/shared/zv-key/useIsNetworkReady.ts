import { useEffect, useEffectEvent, useState } from 'react';
import { NetworkStatus } from '@/services/bridge/records';
import { useNetworkSdk } from '@/services/bridge/useNetworkSdk';
import { describeFailure } from '@/services/logging/describeFailure';

const INTERVAL_MS = 1000;

/** Whether the phone is connected by its SIM card alone; asked every second. */
export function useIsNetworkReady(): boolean {
  const { getWiFiStatus, isCellularConnected } = useNetworkSdk();
  const [isReady, setIsReady] = useState(false);

  const check = useEffectEvent(async () => {
    try {
      const [wiFi, isCellular] = await Promise.all([getWiFiStatus(), isCellularConnected()]);
      setIsReady(wiFi !== NetworkStatus.CONNECTED && isCellular);
    } catch (error) {
      console.error('The state of the network is not known:', describeFailure(error));
    }
  });
  useEffect(() => {
    const timer = setInterval(() => void check(), INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);

  return isReady;
}
